/** Eleven digits as "(11) 98765-4321". */
export function formatPhone(digits: string | null | undefined): string {
  if (!digits) return '';
  // Only the last group varies in length: ten digits leave three for it.
  return `(${digits.slice(0, 2)}) ${digits.slice(2, 7)}-${digits.slice(7)}`;
}
