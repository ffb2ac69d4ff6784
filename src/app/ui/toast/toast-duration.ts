/** Half a second for each word, and never too short to be noticed. */
export function toastDurationInMs(message: string): number {
  return Math.max(2500, message.split(' ').length * 500);
}
