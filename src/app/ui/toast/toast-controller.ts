/** Short feedback at the top of the screen, with a close button. */
export abstract class ToastController {
  abstract showSuccessMessage(message: string): Promise<void>;
  /** Ends the message with the code of the last failed call, such as [A404]. */
  abstract showErrorMessage(message: string): Promise<void>;
  abstract showWarningMessage(message: string): Promise<void>;
  /** Closes the topmost toast on screen, if there is one. */
  abstract dismissToast(): Promise<void>;
}
