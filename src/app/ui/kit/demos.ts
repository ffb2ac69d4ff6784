/*
 * Maps the name of each demo to a function that imports its module. Nothing is loaded until such a
 * function is called, so opening one demo does not fetch the others. The promise gives the module
 * itself, which is why the interface describes a module's exports and the compiler can check each
 * demo file against it.
 */
import { Type } from '@angular/core';

/** What a part's `*.demo.ts` exports: a component that shows the part in its states, and a title. */
export interface Demo {
  /**
   * Filled by the demo file's default export, which a dynamic import exposes under this name.
   */
  readonly default: Type<unknown>;
  readonly title: string;
  /** "screen" gives the demo the whole page, for parts that bring their own scrolling content. */
  readonly frame?: 'screen';
}

/** One line per part, in alphabetical order; the name is its address: "kit/type". */
export const demos: Record<string, () => Promise<Demo>> = {
  // The paths are written out as literals because a bundler has to see them to split each demo
  // into a chunk of its own. A name that is not in the table gives undefined, so a lookup needs a
  // check before the call.
  animation: () => import('../animation/animation.demo'),
  'app-bar-with-menu': () => import('../shell/app-bars/app-bar-with-menu.demo'),
  'bottom-sheet': () => import('../bottom-sheet/bottom-sheet.demo'),
  // The plain button and ds-button are separate demos from the same folder, as are the two
  // checkboxes further down.
  button: () => import('../button/button.demo'),
  calendar: () => import('../calendar/calendar.demo'),
  'car-plate': () => import('../../accounts/components/car-plate/car-plate.demo'),
  'card-highlight-home': () => import('../card-highlight-home/card-highlight-home.demo'),
  checkbox: () => import('../checkbox/checkbox.demo'),
  chips: () => import('../chips/chips.demo'),
  coachmark: () => import('../coachmark/coachmark.demo'),
  'code-field': () => import('../code-field/code-field.demo'),
  // The name need not match a folder: colors and type both come from the tokens folder.
  colors: () => import('../tokens/colors.demo'),
  'content-blocks': () => import('../section-lead/content-blocks.demo'),
  dialog: () => import('../dialog/dialog.demo'),
  'ds-button': () => import('../button/ds-button.demo'),
  'ds-checkbox': () => import('../checkbox/ds-checkbox.demo'),
  'ds-page': () => import('../shell/ds-page/ds-page.demo'),
  'header-home': () => import('../shell/header-home/header-home.demo'),
  'heart-fav-park': () => import('../../parks/components/heart-fav-park/heart-fav-park.demo'),
  icon: () => import('../icon/icon.demo'),
  input: () => import('../input/input.demo'),
  'list-item-radio': () => import('../list-item-radio/list-item-radio.demo'),
  loading: () => import('../loading/loading.demo'),
  // Parts that live outside the ui folder are listed here as well, by a path that climbs two
  // levels.
  map: () => import('../../core/device/map/map.demo'),
  modal: () => import('../modal/vantro-modal.demo'),
  // Separate from ds-page above, which shows another page frame from the same shell folder.
  page: () => import('../shell/page/page.demo'),
  'parking-details': () => import('../../parks/components/parking-details/parking-details.demo'),
  'pop-up': () => import('../pop-up/pop-up.demo'),
  popover: () => import('../popover/popover.demo'),
  'price-table': () => import('../../parks/components/price-table/price-table.demo'),
  select: () => import('../select/select.demo'),
  'selectable-card': () => import('../selectable-card/selectable-card.demo'),
  'success-page-ds': () => import('../success-page-ds/success-page-ds.demo'),
  'text-field': () => import('../text-field/text-field.demo'),
  toast: () => import('../toast/toast.demo'),
  type: () => import('../tokens/type.demo'),
  upload: () => import('../upload/upload.demo'),
  'warning-page': () => import('../shell/warning-page/warning-page.demo'),
};
