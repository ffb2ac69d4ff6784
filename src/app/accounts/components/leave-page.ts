import { ElementRef, inject } from '@angular/core';
import { BackNavigation } from '../../ui/shell/back/back-navigation.service';

/**
 * An overlay that also has an address of its own would leave an empty page behind when it closes: there, what this
 * gives leads back. To be called while the component is created.
 */
export function leavePageOnClose(): () => void {
  const host = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  const back = inject(BackNavigation);
  return () => {
    if (host.classList.contains('ion-page')) void back.goBack();
  };
}
