import { Injectable } from '@angular/core';
import ptBr from '../../../assets/i18n/pt-br.json';

/** Named groups down to their texts; a text is looked up by the names on the way to it, joined by dots. */
export type TranslationJSON = typeof ptBr;

/** The app has one language so far: "en" waits for its texts and holds the Portuguese ones. */
const en: TranslationJSON = ptBr;

/** Texts by key. Pages carry their own texts; this is for those that are needed in several languages. */
@Injectable({ providedIn: 'root' })
export class TranslationService {
  private active = ptBr;

  setLanguage(language: string): void {
    this.active = language === 'en' ? en : ptBr;
  }

  /** The text with its {{placeholders}} filled in; the key itself where there is no such text. */
  instant(key: string, parameters: Readonly<Record<string, unknown>> = {}): string {
    const text = key
      .split('.')
      .reduce<unknown>((group, name) => (group as Record<string, unknown> | undefined)?.[name], this.active);
    if (typeof text !== 'string') return key;
    return text.replace(/{{\s*(\w+)\s*}}/g, (placeholder, name: string) =>
      String(parameters[name] ?? placeholder),
    );
  }

  getTranslationJson(language: string): TranslationJSON {
    return language === 'ptBr' ? ptBr : en;
  }
}
