/** The help-desk messenger, as far as a sign-out concerns it. */
export abstract class HelpDesk {
  abstract logout(): void;
}
