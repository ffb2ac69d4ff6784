import { MaskitoElementPredicate } from '@maskito/core';

/** Leads the mask engine from the kit's control to the native input inside it. */
export const findNativeInput: MaskitoElementPredicate = (control) =>
  (control as HTMLIonInputElement).getInputElement();

/** What is about to be typed. Empty for a deletion, and for a pasted text, which is cleaned once it is in. */
export function typedData(event: InputEvent): string {
  return event.inputType.startsWith('insertFrom') ? '' : (event.data ?? '');
}

/** Writes a text into the kit's input while it is typed in, and leaves the caret before the same characters. */
export function rewriteInput(native: HTMLInputElement, text: string): void {
  const caret = native.selectionEnd; // null where the input's type has none, such as "email"
  const fromEnd = native.value.length - (caret ?? 0);
  native.value = text;
  native.closest('ion-input')!.value = text; // else its next redraw brings the old text back
  if (caret === null) return;
  const place = Math.max(0, text.length - fromEnd);
  native.setSelectionRange(place, place);
}
