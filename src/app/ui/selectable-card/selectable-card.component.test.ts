/*
 * Checks that the title size given to the card decides the class of its title paragraph. Each row
 * renders a fresh card and finds the paragraph by its text.
 */
import { TestBed } from '@angular/core/testing';
import { SelectableCardComponent } from './selectable-card.component';

describe('SelectableCardComponent', () => {
  it.each([
    ['extraSmall', 'body-3-semibold'],
    ['small', 'body-2-semibold'],
    ['normal', 'body-1-semibold'],
    ['huge', undefined],
  ])('writes a title of the size "%s" in the type class %s', async (fontSizeTitle, type) => {
    const fixture = TestBed.createComponent(SelectableCardComponent);
    fixture.componentRef.setInput('title', 'Receber por SMS');
    fixture.componentRef.setInput('fontSizeTitle', fontSizeTitle);
    await fixture.whenStable();
    const title = [...fixture.nativeElement.querySelectorAll('p')].find(({ textContent }) =>
      textContent.includes('Receber por SMS'),
    );
    // An element's className is a string, so the "huge" row passes only when no paragraph holds
    // the title.
    expect(title?.className).toBe(type);
  });
});
