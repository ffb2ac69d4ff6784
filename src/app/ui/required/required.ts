import { isSignal } from '@angular/core';

/** Marks a property without which its component must not start; an explicit null counts as a value. */
export function Required(component: object, property: string): void {
  const prototype = component as { ngOnInit?: () => void };
  const initialise = prototype.ngOnInit;

  prototype.ngOnInit = function (this: Record<string, unknown>): void {
    const marked = this[property];
    const value: unknown = isSignal(marked) ? marked() : marked;
    if (value === undefined) throw new Error(`Property ${property} is required`);
    initialise?.call(this);
  };
}
