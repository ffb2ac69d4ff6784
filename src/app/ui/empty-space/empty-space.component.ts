import { Component, input, numberAttribute } from '@angular/core';

/** A blank strip between two parts of a page. */
@Component({
  selector: 'app-empty-space',
  template: '',
  styles: ':host { display: block; width: 100%; }',
  host: { '[style.height.px]': 'size()' },
})
export class EmptySpaceComponent {
  readonly size = input(12, { transform: numberAttribute });
}
