/*
 * Reads and changes the user's cards at the backend and keeps a copy of them on the device. Reads
 * prefer the copy and go to the network when there is none; a new card or favourite goes to the
 * backend first and is then carried over to the copy. Refusals are turned into card failures
 * through two tables keyed by error type, with a general failure for types they don't list.
 * Choosing a card and filling in the form for one are left to the sheets service.
 */
import { Injectable, inject } from '@angular/core';
import { AnalyticsRepository } from '../../core/analytics/analytics.repository';
import { Either, Left, Right } from '../../core/either/either';
import { environment } from '../../core/environment/environment';
import { attempt } from '../../core/errors/attempt';
import { ServerError } from '../../core/errors/server-error';
import { ServerErrorCode } from '../../core/errors/server-error-code';
import { CustomHttpClient } from '../../core/http/custom-http-client';
import { answeredData } from '../../core/http/json-body';
import { pathSegment } from '../../core/http/path-segment';
import { sendRequest } from '../../core/http/send-request';
import { StorageRepository } from '../../core/storage/storage.repository';
import { sleep } from '../../core/time/sleep';
import { Card, CardProps } from '../records/card';
import { CardFailure, refusalOfNewCard } from '../records/card.failure';
import { TdsAuthToken } from '../records/tds-auth-token';
import { CardRepository } from '../repositories/card.repository';
import { CardSheetsService } from '../services/card-sheets.service';
import { CardApiRecord, cardFromApi } from './card-api-record';
import { NewCardBody, newCardBody } from './new-card-body';

const WALLET_URL = `${environment.apiBaseURL}/wallet`;

/** The backend answers that a wallet exists some time before it takes cards. */
const NEW_WALLET_MS = 2000;

/**
 * Holds functions and not failures, so a failure is made only when one is needed; a type without
 * an entry falls back where the table is read.
 */
const FAILURES_OF_CREATION: Readonly<Record<string, () => CardFailure>> = {
  [ServerErrorCode.cantAddCardToUnvalidatedAccount]: CardFailure.cantAddCardToUnvalidatedAccount,
  [ServerErrorCode.cardAlreadyRegisteredError]: CardFailure.cardAlreadyRegisteredError,
};

const FAILURES_OF_REMOVAL: Readonly<Record<string, () => CardFailure>> = {
  [ServerErrorCode.cardRemovalWithBilledItemsError]: CardFailure.failToDeleteCardVantroPass,
  [ServerErrorCode.userHasOpenStayError]: CardFailure.userHasOpenStay,
};

@Injectable({ providedIn: 'root' })
export class ApiCardRepository extends CardRepository {
  private readonly analytics = inject(AnalyticsRepository);
  private readonly http = inject(CustomHttpClient);
  private readonly sheets = inject(CardSheetsService);
  private readonly storage = inject(StorageRepository);

  /**
   * The device comes first, so once a list is stored no request is made. A failed request is
   * followed by a second look at the device before the method gives up.
   */
  override async getCards(): Promise<Either<CardFailure, readonly Card[]>> {
    const stored = await this.storedCards();
    if (stored) return Right(stored);

    const fetched = await attempt(
      () => this.fetchCards(),
      () => undefined,
    );
    if (fetched.isRight()) {
      // Not awaited: the caller gets the cards at once, and `store` swallows its own errors, so
      // nothing is left unhandled.
      void this.store(fetched.extract());
      return Right(fetched.extract());
    }
    // They may have been stored while this request was on its way.
    const storedMeanwhile = await this.storedCards();
    return storedMeanwhile ? Right(storedMeanwhile) : Left(CardFailure.failToCommunicateWithTheServer());
  }

  override setFavoriteCard({ id }: Card): Promise<Either<CardFailure, void>> {
    return attempt(async () => {
      await this.http.patch({ url: `${WALLET_URL}/card/favorite`, data: { id } });
      const cards = await this.storedCards();
      // Rewrites the mark on each card, so the old favourite loses it: with 'old' marked and 'new'
      // chosen, the marks go from true, false to false, true. With nothing stored there is nothing
      // to correct, and the next read fetches the list.
      if (cards) await this.store(cards.map((card) => ({ ...card, favorite: card.id === id })));
    }, CardFailure.failToCommunicateWithTheServer);
  }

  /**
   * Checks the card before anything is sent, then posts it. If the backend says that the user has
   * no wallet, one is made and the same body is posted once more; the second answer counts,
   * whatever it is.
   */
  override async createCard(props: CardProps): Promise<Either<CardFailure, Card>> {
    const refusal = refusalOfNewCard(props);
    if (refusal) return Left(refusal);

    const body = newCardBody(props);
    let answer = await this.postCard(body);
    if (answer.isLeft() && answer.extract().errorType === ServerErrorCode.noWalletForThisUser) {
      await this.createWallet();
      answer = await this.postCard(body);
    }
    return answer.caseOf({
      // Sees the error of the last try, so a second "no wallet" ends in the general failure.
      Left: ({ errorType }) => Left((FAILURES_OF_CREATION[errorType] ?? CardFailure.failToAddCard)()),
      Right: (card) => Right(card),
    });
  }

  override createCardUsingForm(): Promise<Either<CardFailure, void>> {
    return this.sheets.createCardUsingForm();
  }

  /** The page that lists the cards reads them anew afterwards. */
  override deleteCard(id: string): Promise<Either<CardFailure, void>> {
    return attempt(
      async () => {
        // The id is encoded to stay a single path segment: '../user' is sent as '..%2Fuser'.
        await this.http.delete({ url: `${WALLET_URL}/card/${pathSegment(id)}` });
        void this.analytics.trackEvent('[wallet]_remove_card');
      },
      ({ errorType }) => (FAILURES_OF_REMOVAL[errorType] ?? CardFailure.failToDeleteCard)(),
    );
  }

  override selectCard(): Promise<Either<CardFailure, Card>> {
    return this.sheets.selectCard();
  }

  override async fetch3dsAuthToken(): Promise<Either<CardFailure, TdsAuthToken>> {
    const url = `${environment.apiBaseURL}/charges/3ds-token`;
    const { accessToken, orderNumber } = answeredData(await this.http.get<{ data: TdsAuthToken }>({ url }));
    return Right({ accessToken, orderNumber });
  }

  /**
   * Doesn't reject: a failed request, a status outside 200 to 299 and an answer without an address
   * all give the text 'FAIL', which callers must tell from an address.
   */
  override async fetchIPAddress(): Promise<string> {
    try {
      // Another's service: it gets neither the user's token nor the app's version.
      const answer = await sendRequest({ url: `${environment.ipAddressURL}?format=json`, method: 'GET' });
      const { ip } = answer.data as { ip?: string };
      return answer.status >= 200 && answer.status <= 299 && ip ? ip : 'FAIL';
    } catch {
      return 'FAIL';
    }
  }

  /**
   * Rejects when the request fails; both callers deal with that, one through `attempt` and the
   * other through the catch in `postCard`.
   */
  private async fetchCards(): Promise<readonly Card[]> {
    const answer = await this.http.get<{ data: { cards: readonly CardApiRecord[] } }>({ url: WALLET_URL });
    return answeredData(answer).cards.map(cardFromApi);
  }

  /**
   * Passes the server's error on unchanged, because `createCard` needs its type to decide on the
   * second try before it picks a failure for the user.
   */
  private postCard(body: NewCardBody): Promise<Either<ServerError, Card>> {
    return attempt(
      async () => {
        const answer = await this.http.post<{ data: CardApiRecord }>({
          url: `${WALLET_URL}/card`,
          data: body,
        });
        const card = cardFromApi(answeredData(answer));
        void this.analytics.trackEvent('[wallet]_add_card');
        // Awaited, so the copy is up to date before the caller goes on. The catch is needed
        // because this step may fetch the list: without it, a network error there would report an
        // added card as refused.
        await this.addToStored(card).catch(() => undefined);
        return card;
      },
      (error) => error,
    );
  }

  /**
   * A failure isn't reported here; the second post of the card shows whether the wallet exists.
   * The pause follows in either case.
   */
  private async createWallet(): Promise<void> {
    await this.http.post({ url: WALLET_URL }).catch(() => undefined);
    await sleep(NEW_WALLET_MS);
  }

  /**
   * Undefined means that no list is stored. An empty list is a valid copy, and `getCards` gives it
   * back without asking the backend.
   */
  private async storedCards(): Promise<readonly Card[] | undefined> {
    const cards = await this.storage.read('cards');
    return Array.isArray(cards) ? cards : undefined;
  }

  /** The device holds a copy: when it can't be written, what the backend has done still counts. */
  private async store(cards: readonly Card[]): Promise<void> {
    await this.storage.setStorage('cards', cards).catch(() => undefined);
  }

  /**
   * With a copy, the card is put at its end; without one, the fetched list is stored as it comes.
   * If that fetch fails, the device stays without a copy and the next read asks the backend.
   */
  private async addToStored(card: Card): Promise<void> {
    const stored = await this.storedCards();
    // Nothing stored doesn't mean no other cards, and what is stored is never read anew.
    const cards = stored ? [...stored, card] : await this.fetchCards();
    await this.store(cards);
  }
}
