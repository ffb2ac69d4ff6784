/**
 * A dated notice that carries its action as a function, which JSON would drop.
 */
export interface AppNotification {
  readonly id: string;
  readonly type: 'subscription' | 'email-validation' | 'pending-payment';
  readonly title: string;
  readonly date: Date;
  readonly description: string;
  readonly actionTitle: string;
  readonly action: () => void;
}
