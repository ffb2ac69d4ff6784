/*
 * Keeps a list of cards for each caller and answers with it. Opening a wallet stores a list,
 * possibly empty, and adding a card needs that entry to exist. Changes never touch a stored list:
 * they build a new one and pass it to `keep`.
 */
import { randomUUID } from 'node:crypto';
import type { Answers, Call } from '../answers.ts';
import { Refusal, callerOf } from '../answers.ts';

interface WalletCard {
  readonly id: string;
  readonly holderName?: string;
  readonly type: 'credit';
  readonly favorite: boolean;
  readonly lastFourdigits: string;
  readonly validity: string;
  readonly flag: string;
}

interface NewCard {
  readonly number: string;
  readonly expMonth: number;
  readonly expYear: number;
  readonly holderName?: string;
}

const NO_WALLET = 8;
const CARD_NOT_FOUND = 25;
const ALREADY_REGISTERED = 36;

/** The cards of each driver; a new one has no wallet until it is asked for. */
export const wallet = (): Answers => {
  // A missing entry means no wallet, an empty list a wallet without cards.
  const wallets = new Map<string, readonly WalletCard[]>();
  // Gives an empty list in both cases, so opening a wallet twice keeps the cards already in it.
  const cardsOf = (call: Call): readonly WalletCard[] => wallets.get(callerOf(call).id) ?? [];
  const keep = (call: Call, cards: readonly WalletCard[]): void => {
    wallets.set(callerOf(call).id, cards);
  };

  return {
    'GET /wallet': (call) => ({ cards: cardsOf(call) }),
    'POST /wallet': (call) => keep(call, cardsOf(call)),
    'POST /wallet/card': (call) => {
      const { number, expMonth, expYear, holderName } = (call.body as { card: NewCard }).card;
      // Asks the map itself, because `cardsOf` would hide that the wallet is missing.
      if (!wallets.has(callerOf(call).id)) throw new Refusal(400, NO_WALLET, 'Carteira não encontrada');

      const cards = cardsOf(call);
      const lastFourdigits = number.slice(-4);
      // The last four digits decide what counts as the same card, as the full number is not
      // stored.
      if (cards.some((card) => card.lastFourdigits === lastFourdigits)) {
        throw new Refusal(400, ALREADY_REGISTERED, 'Cartão já cadastrado');
      }
      // The first card becomes the favourite. Month 3 of 2030 gives the validity "03/2030", and a
      // card without a holder's name gets the flag TICKETLOG.
      const card: WalletCard = {
        id: randomUUID(),
        holderName,
        type: 'credit',
        favorite: cards.length === 0,
        lastFourdigits,
        validity: `${String(expMonth).padStart(2, '0')}/${expYear}`,
        flag: holderName ? 'VISA' : 'TICKETLOG',
      };
      keep(call, [...cards, card]);
      return card;
    },
    'PATCH /wallet/card/favorite': (call) => {
      const { id } = call.body as { id: string };
      // Sets the flag anew on every card, so at most one is the favourite; an id that none has
      // leaves no favourite.
      keep(
        call,
        cardsOf(call).map((card) => ({ ...card, favorite: card.id === id })),
      );
    },
    'DELETE /wallet/card/:id': (call) => {
      const cards = cardsOf(call);
      const others = cards.filter(({ id }) => id !== call.params['id']);
      // Equal lengths mean that the filter removed nothing, so the id was unknown.
      if (others.length === cards.length) throw new Refusal(404, CARD_NOT_FOUND, 'Cartão não encontrado');
      keep(call, others);
    },
    'GET /charges/allowed-payment-methods': () => ['credit-card', 'pix'],
    'GET /charges/3ds-token': () => ({ accessToken: 'token', orderNumber: randomUUID() }),
  };
};
