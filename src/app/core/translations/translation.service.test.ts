/*
 * Looks keys up in the app's real texts: a plain one, one with a placeholder, and two that must
 * come back as the key itself.
 */
import { TestBed } from '@angular/core/testing';
import { TranslationService } from './translation.service';

describe('TranslationService', () => {
  it.each([
    ['page.help.principal.slides.card.action.text', {}, 'Solicitar ajuda'],
    ['page.help.requestDefault.errors.ticketBodyHtml2', { extractId: 7 }, '<li>Id: 7</li>'],
    ['page.help.success.text', {}, 'page.help.success.text'],
    ['page.none.at.all', {}, 'page.none.at.all'],
  ])('finds %s', (key, parameters, text) => {
    expect(TestBed.inject(TranslationService).instant(key, parameters)).toContain(text);
  });
});
