/*
 * Checks the wallet store against the real injector, with single repository methods replaced by
 * spies. The first cases cover which card is paid with and what a failed load leaves behind. The
 * last ones follow the savings dialog, where the date kept in storage decides whether the store
 * asks the backend again.
 */
import { TestBed } from '@angular/core/testing';
import { Left, Right } from '../../core/either/either';
import { StorageRepository } from '../../core/storage/storage.repository';
import { ZibPassFailure } from '../../subscription/records/zib-pass.failure';
import { ZibPassRepository } from '../../subscription/repositories/zib-pass.repository';
import { DialogService } from '../../ui/dialog/dialog.service';
import { Card } from '../records/card';
import { CardFailure } from '../records/card.failure';
import { CardRepository } from '../repositories/card.repository';
import { WalletSignalsStateService } from './wallet-signals-state.service';

const aCard = (id: string, flag: Card['flag']): Card => ({
  id,
  flag,
  holderName: 'ANA SOUZA',
  type: 'credit',
  favorite: false,
  lastFourDigits: '1111',
  expiryMonth: 1,
  expiryYear: 2030,
});
const visa = aCard('visa-1', 'visa');
const fuel = aCard('fuel-1', 'ticketlog');

describe('The wallet', () => {
  let wallet: WalletSignalsStateService;

  beforeEach(() => {
    wallet = TestBed.inject(WalletSignalsStateService);
  });

  it('pays with the card of the chosen method', () => {
    wallet.selectPaymentMethod('credit-card', visa);
    // The fuel card goes to its own slot although the method says credit card, so the credit card
    // chosen before it isn't overwritten.
    wallet.selectPaymentMethod('credit-card', fuel);
    expect(wallet.cardSelected()).toBe(visa);

    // No card is given here: the method alone switches to the fuel card stored by the call above.
    wallet.selectPaymentMethod('ticketlog');
    expect(wallet.cardSelected()).toBe(fuel);

    // The id of another card must leave the chosen fuel card alone.
    wallet.removeFuelCardSelected(visa.id);
    expect(wallet.cardSelected()).toBe(fuel);
    wallet.removeFuelCardSelected(fuel.id);
    expect(wallet.cardSelected()).toBeUndefined();
  });

  it('knows a credit card from a fuel card, and keeps its cards when they can’t be read', async () => {
    const getCards = vi.spyOn(TestBed.inject(CardRepository), 'getCards');
    getCards.mockResolvedValue(Right([fuel]));
    await wallet.loadCards();
    expect(wallet.hasCreditCard()).toBe(false);

    getCards.mockResolvedValue(Right([fuel, visa]));
    await wallet.loadCards();
    getCards.mockResolvedValue(Left(CardFailure.failToCommunicateWithTheServer()));

    // The caller gets an empty list, while the store still has both cards from the second load.
    expect(await wallet.loadCards()).toEqual([]);
    expect([wallet.cards(), wallet.hasCreditCard()]).toEqual([[fuel, visa], true]);
  });

  describe('shows what the user saved', () => {
    const summary = { hoursSpent: 0, hoursSpentFormatted: '', totalStaysQty: 1, firstUseDate: new Date() };
    // A Right means that some date has been stored under this key, so the dialog counts as shown.
    const lastShown = async (): Promise<boolean> =>
      (await TestBed.inject(StorageRepository).getStorage('lastShowEconomyBanner')).isRight();

    it('once in a cycle', async () => {
      const ask = vi.spyOn(TestBed.inject(ZibPassRepository), 'getStaysSummary');
      ask.mockResolvedValue(Right({ ...summary, value: 15794 }));

      expect(await wallet.verifyOpenEconomyBanner()).toBe(true);
      // Without a pass the summary is asked for single stays alone.
      expect(ask).toHaveBeenCalledExactlyOnceWith('single-stay');
      expect(TestBed.inject(DialogService).config()?.componentInputs).toEqual({ value: 15794 });
      // The first call stored the present moment as the date last shown, so the second stops
      // before it asks for a summary.
      expect(await wallet.verifyOpenEconomyBanner()).toBe(false);
    });

    it.each([
      ['nothing was saved', Right({ ...summary, value: 0 })],
      ['it can’t be read', Left(ZibPassFailure.failToCommunicateWithTheServer(''))],
    ])('not when %s, and asks again next time', async (_, answer) => {
      vi.spyOn(TestBed.inject(ZibPassRepository), 'getStaysSummary').mockResolvedValue(answer);
      expect(await wallet.verifyOpenEconomyBanner()).toBe(false);
      // An amount of 0 and a failed request both end before the date is written, which leaves the
      // dialog due for the next attempt.
      expect(await lastShown()).toBe(false);
    });
  });
});
