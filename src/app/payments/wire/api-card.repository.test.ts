/*
 * Runs the card repository against a fake HTTP client and the injected device storage, to show how
 * the two stay in step. By default the fake backend lists two cards and the device has none, so a
 * test that needs a stored copy must first make the repository read one. Later cases replace
 * single answers with refusals to follow the retry and the choice of error message.
 */
import { TestBed } from '@angular/core/testing';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { StorageRepository } from '../../core/storage/storage.repository';
import { Card, CardProps } from '../records/card';
import { CardCvv } from '../records/card-cvv';
import { CardHolderName } from '../records/card-holder-name';
import { CardMonth } from '../records/card-month';
import { CardNumber } from '../records/card-number';
import { CardYear } from '../records/card-year';
import { ApiCardRepository } from './api-card.repository';
import { CardApiRecord } from './card-api-record';

/**
 * Written as the backend sends it: '03/2029' must become month 3 and year 2029, and 'MasterCard'
 * the flag 'mastercard'.
 */
const inWallet: CardApiRecord = {
  id: 'old',
  holderName: 'ANA SOUZA',
  type: 'credit',
  favorite: true,
  lastFourdigits: '1111',
  validity: '03/2029',
  flag: 'MasterCard',
};
/**
 * The awkward record: a missing holder name is read as '', and the flag 'elo' as 'generic'.
 */
const added: CardApiRecord = { ...inWallet, id: 'new', holderName: undefined, favorite: false, flag: 'elo' };

/**
 * Values as a user types them; the body sent has the number without its spaces and the month '03'
 * as 3.
 */
const props: CardProps = {
  cardNumber: new CardNumber('4111 1111 1111 1111'),
  code: new CardCvv('123'),
  holder: new CardHolderName('Ana Souza'),
  month: new CardMonth('03'),
  year: new CardYear('2090'),
};

/**
 * Used as a rejection of the fake client; the repository's error handling finds the code inside
 * the answer's body.
 */
const refusal = (internalCode: number): object => ({ status: 400, data: { error: { internalCode } } });
const answer = (data: unknown): object => ({ status: 200, data: { data } });

describe('ApiCardRepository', () => {
  const http = { get: vi.fn(), post: vi.fn(), patch: vi.fn(), delete: vi.fn() };
  let repository: ApiCardRepository;
  let storage: StorageRepository;

  const storedCards = async (): Promise<readonly Card[] | undefined> =>
    (await storage.getStorage('cards')).caseOf({ Left: () => undefined, Right: (cards) => cards });
  // The paths of the posts in the order they were sent, so a test can check the sequence and the
  // count at once.
  const postedTo = (): string[] =>
    http.post.mock.calls.map(([{ url }]) => new URL((url as string) ?? '').pathname);

  // The fakes are shared by the whole block, so they are reset to keep calls and answers from
  // leaking into the next test. The list of cards is set after the loop, which would otherwise
  // replace it with an empty answer.
  beforeEach(() => {
    Object.values(http).forEach((method) => method.mockReset().mockResolvedValue(answer(undefined)));
    http.get.mockResolvedValue(answer({ cards: [inWallet, added] }));
    TestBed.configureTestingModule({ providers: [{ provide: CustomHttpClient, useValue: http }] });
    repository = TestBed.inject(ApiCardRepository);
    storage = TestBed.inject(StorageRepository);
  });

  // One test below runs on fake timers; left on, they would stall any later test that waits for
  // real time.
  afterEach(() => vi.useRealTimers());

  it('asks the backend once and then reads the device', async () => {
    const cards = (await repository.getCards()).extract();
    expect(cards).toEqual([
      {
        id: 'old',
        holderName: 'ANA SOUZA',
        type: 'credit',
        favorite: true,
        lastFourDigits: '1111',
        expiryMonth: 3,
        expiryYear: 2029,
        flag: 'mastercard',
      },
      expect.objectContaining({ id: 'new', holderName: '', flag: 'generic' }),
    ]);

    // From here on a request would fail, so equal cards can only have come from the device.
    http.get.mockRejectedValue(new Error('no network'));
    expect((await repository.getCards()).extract()).toEqual(cards);
    expect(http.get).toHaveBeenCalledOnce();
  });

  it('marks the new favourite on the device too', async () => {
    // Fills the device first; with nothing stored, setting a favourite leaves the device as it is.
    await repository.getCards();
    await repository.setFavoriteCard((await repository.getCardById('new')).extract() as Card);
    expect((await repository.getFavoriteCard()).extract()).toMatchObject({ id: 'new' });
    // 'old' was the favourite before, so its mark must go when 'new' gets one.
    expect((await storedCards())?.map(({ favorite }) => favorite)).toEqual([false, true]);
  });

  it('keeps the other cards when the first thing read is a new one', async () => {
    // Nothing has been read yet, so storing the new card alone would hide 'old'. The repository
    // fetches the list instead, which already has both.
    http.post.mockResolvedValue(answer(added));
    expect((await repository.createCard(props)).isRight()).toBe(true);
    expect((await storedCards())?.map(({ id }) => id)).toEqual(['old', 'new']);
    expect(http.post.mock.lastCall?.[0].data).toEqual({
      card: {
        number: '4111111111111111',
        expMonth: 3,
        expYear: 2090,
        cvv: '123',
        holderName: 'Ana Souza',
      },
    });
  });

  it('reports a card as added though the device can’t store it', async () => {
    http.post.mockResolvedValue(answer(added));
    // The backend has taken the card by then; a Left here would invite the user to add it a second
    // time.
    vi.spyOn(storage, 'setStorage').mockRejectedValue(new Error('full'));
    expect((await repository.createCard(props)).isRight()).toBe(true);
  });

  it('makes the missing wallet once and tries the card again', async () => {
    vi.useFakeTimers();
    // Refuses each post, the one that makes the wallet included, so the test also shows that a
    // failed creation doesn't stop the second try.
    http.post.mockRejectedValue(refusal(8));
    // Not awaited yet: the method pauses on the fake clock, which moves only with the next line.
    const creation = repository.createCard(props);
    await vi.advanceTimersByTimeAsync(2000);

    expect((await creation).extract()).toMatchObject({
      errorMessage: expect.stringContaining('O cartão não pôde ser adicionado'),
    });
    // Card, wallet, card: the second refusal is final and doesn't start another round.
    expect(postedTo()).toEqual(['/wallet/card', '/wallet', '/wallet/card']);
  });

  it('sends nothing of an invalid card', async () => {
    const refused = await repository.createCard({ ...props, code: new CardCvv('') });
    expect(refused.extract()).toMatchObject({ errorMessage: 'Dados inválidos, por favor verifique' });
    expect(http.post).not.toHaveBeenCalled();
  });

  // The first two codes have their own entry in the table of removal failures; 999 has none and
  // gets the general message.
  it.each([
    [10, 'pois seu zibPass está vinculado a ele'],
    [487, 'pois há uma estadia aberta'],
    [999, 'contate o suporte'],
  ])('explains refusal %i of a removal', async (code, reason) => {
    http.delete.mockRejectedValue(refusal(code));
    const refused = await repository.deleteCard('../user');
    expect(refused.extract()).toMatchObject({ errorMessage: expect.stringContaining(reason) });
    // The slash in the id must arrive encoded, or the request would go to another path.
    expect(http.delete.mock.lastCall?.[0].url).toMatch(/\/wallet\/card\/\.\.%2Fuser$/);
  });
});
