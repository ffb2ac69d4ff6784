/*
 * Tests the decorator on a real component: it wraps ngOnInit, so the check runs when Angular first
 * detects changes, not when the component is created.
 */
import { Component, OnInit, input } from '@angular/core';
import { TestBed } from '@angular/core/testing';
import { Required } from './required';

@Component({ selector: 'app-needy', template: '{{ started }}' })
class NeedyComponent implements OnInit {
  @Required readonly icon = input<string | null>();
  started = false;

  ngOnInit(): void {
    this.started = true;
  }
}

describe('Required', () => {
  const start = (icon: string | null | undefined): NeedyComponent => {
    const fixture = TestBed.createComponent(NeedyComponent);
    fixture.componentRef.setInput('icon', icon);
    fixture.detectChanges();
    return fixture.componentInstance;
  };

  it('keeps a component without the value from starting', () => {
    expect(() => start(undefined)).toThrow('Property icon is required');
  });

  it('takes an explicit null, and runs what the component does at its start', () => {
    // The flag is set by the component's own ngOnInit, which proves that the wrapper still calls
    // it.
    expect(start(null).started).toBe(true);
  });
});
