/** The notifications that the app itself puts on the phone. */
export enum LocalNotificationId {
  /** A check-in made without a network waits to be sent. */
  OFFLINE_CHECKIN = 1000,
}
