/** Whether the digit after the weighted ones is their check digit, by the rule that CPF and CNPJ share. */
export function hasCheckDigit(digits: string, weights: readonly number[]): boolean {
  const sum = weights.reduce((total, weight, index) => total + weight * Number(digits[index]), 0);
  const remainder = sum % 11;
  return Number(digits[weights.length]) === (remainder < 2 ? 0 : 11 - remainder);
}
