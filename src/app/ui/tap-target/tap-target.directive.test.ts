/*
 * Sends key presses to a row that carries the directive and counts the clicks that its host hears.
 */
import { Component } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { TapTargetDirective } from './tap-target.directive';

@Component({ selector: 'app-row', hostDirectives: [TapTargetDirective], template: '<input />' })
class Row {}

@Component({ selector: 'app-host', imports: [Row], template: '<app-row (click)="taps = taps + 1" />' })
class Host {
  taps = 0;
}

// In the last row Enter comes from the input inside the row. The event bubbles up to the
// directive, but its target isn't the row itself, so no tap is counted.
it.each([
  ['Enter', 'app-row', 1],
  [' ', 'app-row', 1],
  ['a', 'app-row', 0],
  ['Enter', 'input', 0],
])('counts the key %j on %s as %i taps', (key, selector, taps) => {
  const fixture = TestBed.createComponent(Host);
  fixture.detectChanges();
  const target: HTMLElement = fixture.nativeElement.querySelector(selector);
  target.dispatchEvent(new KeyboardEvent('keydown', { key, bubbles: true }));
  expect(fixture.componentInstance.taps).toBe(taps);
});
