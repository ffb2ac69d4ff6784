/*
 * Checks the pipe through a real innerHTML binding: a host component renders the markup, and the
 * tests compare what the DOM gives back, so both the cleaning and the framework's handling of its
 * result are covered.
 */
import { Component, input } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { SafeHtmlPipe } from './safe-html.pipe';

@Component({
  selector: 'app-host',
  imports: [SafeHtmlPipe],
  template: `<div [innerHTML]="markup() | safeHtml"></div>`,
})
class Host {
  readonly markup = input<string>();
}

function shown(markup?: string): string {
  const fixture = TestBed.createComponent(Host);
  // Set before the first change detection, so that the first render already has the markup.
  fixture.componentRef.setInput('markup', markup);
  fixture.detectChanges();
  return fixture.nativeElement.querySelector('div').innerHTML;
}

describe('safeHtml', () => {
  it.each([
    '<p class="align-left" style="color: red">Olá, <strong>você</strong></p>',
    '<div data-animation="gift" data-width="120px" loading-text="Carregando"></div>',
    '<a href="https://vantro.example">Saiba mais</a>',
  ])('shows %s as it stands', (markup) => {
    expect(shown(markup)).toBe(markup);
  });

  // In the link case a line break splits the scheme, which browsers ignore when they read a URL;
  // the href goes, while the element and its text stay. Undefined stands for markup that has not
  // arrived and renders as nothing.
  it.each([
    ['<p onclick="steal()">Oi</p>', '<p>Oi</p>'],
    ['<script>steal()</script>Oi', 'Oi'],
    ['<iframe src="https://evil.example"></iframe>', ''],
    ['<a href="java\nscript:steal()">Oi</a>', '<a>Oi</a>'],
    ['<img src="x" onerror="steal()">', '<img src="x">'],
    ['<svg><style><img src="x" onerror="steal()"></style></svg>', '<img src="x">'],
    [undefined, ''],
  ])('takes what could run out of %j', (markup, expected) => {
    expect(shown(markup)).toBe(expected);
  });
});
