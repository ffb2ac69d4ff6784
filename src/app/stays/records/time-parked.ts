/**
 * Puts the time since a check-in into a Portuguese sentence of whole days, hours and minutes.
 */
const MINUTE_MS = 60_000;
const HOUR_MS = 60 * MINUTE_MS;
const DAY_MS = 24 * HOUR_MS;

/** "Estacionado há 1 dias, 3 horas e 20 minutos" */
export function formatTimeElapsed(checkinTimestamp: number, now = Date.now()): string {
  const elapsed = now - checkinTimestamp;
  const days = Math.floor(elapsed / DAY_MS);
  // What the whole days leave over: of 27 hours and 20 minutes, 3 hours and 20 minutes remain,
  // which gives 3.
  const hours = Math.floor((elapsed % DAY_MS) / HOUR_MS);
  const minutes = Math.floor((elapsed % HOUR_MS) / MINUTE_MS);
  return `Estacionado há ${days} dias, ${hours} horas e ${minutes} minutos`;
}
