/*
 * Covers a page that changes the text from within the form's callback, while the field is still
 * handling the keystroke.
 */
import { TestBed } from '@angular/core/testing';
import { InputV2Component } from './input-v2.component';

describe('InputV2Component', () => {
  it('shows the text with which a page answers the typed one', async () => {
    const fixture = TestBed.createComponent(InputV2Component);
    await fixture.whenStable();
    const field = fixture.componentInstance;
    const native = await fixture.nativeElement.querySelector('ion-input').getInputElement();
    // The field reports last, after storing "sp" itself, so the "SP" written back here is what
    // remains.
    field.registerOnChange((text) => {
      field.writeValue(text.toUpperCase());
    });

    native.value = 'sp';
    native.dispatchEvent(new InputEvent('input', { bubbles: true }));
    await fixture.whenStable();

    expect(native.value).toBe('SP');
  });
});
