/** By the phone's own clock. */
export function greetingAt(time: Date): string {
  const hour = time.getHours();
  if (hour >= 1 && hour < 12) return 'bom dia';
  return hour >= 12 && hour < 18 ? 'boa tarde' : 'boa noite';
}
