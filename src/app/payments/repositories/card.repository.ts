import { Either, Left, Right } from '../../core/either/either';
import { CardFailure } from '../records/card.failure';
import { Card, CardProps } from '../records/card';
import { TdsAuthToken } from '../records/tds-auth-token';

type Answer<Value> = Promise<Either<CardFailure, Value>>;

/** The cards in the user's wallet. */
export abstract class CardRepository {
  /** From the device where they were read before, so that they are there without a network. */
  abstract getCards(): Answer<readonly Card[]>;
  abstract setFavoriteCard(card: Card): Answer<void>;
  abstract createCard(props: CardProps): Answer<Card>;
  /** Lets the user add a credit card in a form of its own. */
  abstract createCardUsingForm(): Answer<void>;
  abstract deleteCard(id: string): Answer<void>;
  /** Lets the user choose one of the cards. */
  abstract selectCard(): Answer<Card>;
  /** Throws when the backend gives none: without it there is nothing to check. */
  abstract fetch3dsAuthToken(): Promise<Either<CardFailure, TdsAuthToken>>;
  /** The phone's public address, or "FAIL". */
  abstract fetchIPAddress(): Promise<string>;

  async userHasCardRegistered(): Promise<boolean> {
    return (await this.getCards()).caseOf({ Left: () => false, Right: (cards) => cards.length > 0 });
  }

  getFavoriteCard(): Answer<Card> {
    return this.findCard(({ favorite }) => favorite);
  }

  getCardById(id: string): Answer<Card> {
    return this.findCard((card) => card.id === id);
  }

  private async findCard(isWanted: (card: Card) => boolean): Answer<Card> {
    const cards = await this.getCards();
    const card = cards.isRight() ? cards.extract().find(isWanted) : undefined;
    return card ? Right(card) : Left(CardFailure.cardNotFound());
  }
}
