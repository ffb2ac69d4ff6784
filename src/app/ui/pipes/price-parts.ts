const WHOLE = new Intl.NumberFormat('pt-BR');

export interface PriceParts {
  readonly sign: '-' | '';
  readonly reais: string;
  readonly cents: string;
}

/** An amount in cents, cut where a page changes the size of its digits; nothing when it holds no number. */
export function priceParts(cents: number | string | null | undefined): PriceParts | undefined {
  const amount = typeof cents === 'number' ? cents : parseInt(cents ?? '', 10);
  if (!Number.isFinite(amount)) return undefined;
  const absolute = Math.trunc(Math.abs(amount));
  return {
    sign: amount < 0 ? '-' : '',
    reais: WHOLE.format(Math.trunc(absolute / 100)),
    cents: String(absolute % 100).padStart(2, '0'),
  };
}
