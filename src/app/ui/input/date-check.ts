import { MaskitoPostprocessor } from '@maskito/core';
import { isValid } from 'date-fns/isValid';
import { parse } from 'date-fns/parse';

const PART_NAMES: Readonly<Record<string, string>> = { dd: 'Dia', MM: 'Mês', yyyy: 'Ano' };

/** Stands in for the parts not typed yet: a leap year, and a month of 31 days. */
const ROOMIEST_MONTH = new Date(2000, 0, 1);

/** The name of the first completed part that makes the date impossible, or undefined. */
function findWrongPart(date: string, format: string): string | undefined {
  const typed = date.split('/');
  const parts = format.split('/');
  for (const [index, part] of parts.entries()) {
    if ((typed[index] ?? '').length < part.length) return undefined;
    const soFar = typed.slice(0, index + 1).join('/');
    const formatSoFar = parts.slice(0, index + 1).join('/');
    if (!isValid(parse(soFar, formatSoFar, ROOMIEST_MONTH))) return PART_NAMES[part] ?? 'Valor';
  }
  return undefined;
}

/**
 * Checks a date while it is typed: the character that makes it impossible is taken back and the message tells
 * why; an empty message means that all is well so far.
 */
export function checkDate(format: string, report: (message: string) => void): MaskitoPostprocessor {
  let cutText: string | undefined;

  return ({ value, selection }) => {
    // The mask engine runs over its own result once more; the message of the cut must outlive that.
    if (value === cutText) return { value, selection };
    cutText = undefined;
    try {
      const wrongPart = findWrongPart(value, format);
      report(wrongPart ? `${wrongPart} inválido.` : '');
      if (!wrongPart) return { value, selection };
      cutText = value.slice(0, -1);
      return { value: cutText, selection: [cutText.length, cutText.length] };
    } catch {
      report(`Erro inesperado. Use o formato: ${format}`);
      return { value, selection };
    }
  };
}
