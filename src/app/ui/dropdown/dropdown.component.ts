/*
 * Shows a header row and a list of options, and tells the page which value was picked. The items,
 * the chosen index and the two styles flow into one computed header; picking an option closes the
 * list, moves the index and then emits. The index belongs to the current items array, so handing
 * in a new array brings the placeholder back.
 */
import { Component, computed, input, linkedSignal, output, signal } from '@angular/core';
import { SelectOption } from '../select/select-option';

export interface DropdownTextStyle {
  /** A type class. */
  readonly textStyle: string;
  /** A CSS colour. */
  readonly textColor: string;
}

const OWN_STYLE: DropdownTextStyle = { textStyle: '', textColor: '' };

/** A list that unfolds over the page below its header row. */
@Component({
  selector: 'app-dropdown',
  templateUrl: './dropdown.component.html',
  styleUrl: './dropdown.component.scss',
})
export class DropdownComponent {
  readonly placeHolder = input('');
  readonly items = input<readonly SelectOption[]>([]);
  readonly customPlaceHolderStyle = input(OWN_STYLE);
  readonly customItemsStyle = input(OWN_STYLE);

  readonly selectedValue = output<unknown>();

  protected readonly isOpen = signal(false);
  /** A new list starts with nothing chosen. */
  protected readonly chosenIndex = linkedSignal({ source: this.items, computation: () => -1 });

  /**
   * Index -1 finds no item, so the placeholder appears with its own style; index 0 shows the first
   * item's label in the items' style.
   */
  protected readonly header = computed(() => {
    const chosen = this.items()[this.chosenIndex()];
    return chosen
      ? { text: chosen.label, style: this.customItemsStyle() }
      : { text: this.placeHolder(), style: this.customPlaceHolderStyle() };
  });

  protected toggleList(): void {
    this.isOpen.update((isOpen) => !isOpen);
  }

  protected choose(index: number): void {
    this.isOpen.set(false);
    this.chosenIndex.set(index);
    // An index outside the list emits undefined instead of throwing.
    this.selectedValue.emit(this.items()[index]?.value);
  }
}
