/** What the stay flow does when the network comes or goes. */
export abstract class OfflineStay {
  /** Sends the backend what was done without a network. */
  abstract replay(): Promise<void>;
  /** The notification that reminds of a check-in still waiting for a network. */
  abstract cancelReminder(): Promise<void>;
}
