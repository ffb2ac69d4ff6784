const CONNECTIVES = ['de', 'da', 'do', 'des', 'das', 'dos'];

/** Names and addresses as they are written in Portuguese: "João da Silva e Souza". */
export function toTitleCase(value: unknown): string {
  if (typeof value !== 'string') return '';
  const capitalized = value
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase())
    .join(' ');
  return capitalized.replace(/[\p{L}\p{N}_]+/gu, (word, at: number) => {
    const lower = word.toLowerCase();
    const connects = CONNECTIVES.includes(lower) || (lower === 'e' && capitalized[at - 1] === ' ');
    return connects ? lower : word;
  });
}
