const reais = new Intl.NumberFormat('pt-BR', { style: 'currency', currency: 'BRL' });

/** Reads the digits of a text as cents: "123" is "R$ 1,23" (with a no-break space), no digit "R$ 0,00". */
export function formatReais(text: string): string {
  const cents = text.replace(/\D/g, '').padStart(3, '0');
  // Given as a text, the amount keeps every digit, however many are typed.
  return reais.format(`${cents.slice(0, -2)}.${cents.slice(-2)}` as Intl.StringNumericLiteral);
}
