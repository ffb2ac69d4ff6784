/** What the stay flow does when the network comes or goes. */
export abstract class OfflineStay {
  /** Sends the backend what was done without a network; the two stores of running stays follow by `refreshStays`. */
  abstract replay(): Promise<void>;
  abstract refreshStays(): Promise<void>;
  /** The notification that reminds of a check-in still waiting for a network. */
  abstract cancelReminder(): Promise<void>;
}
