/*
 * Manages the cards of one run in StubState and mirrors them to storage. Changes to the list go
 * through keep, which updates both places, and reading the cards writes the copy again. Creating a
 * card by form and selecting one are left to CardSheetsService, while the token and IP address are
 * constants.
 */
import { Injectable, inject } from '@angular/core';
import { Either, Left, Right } from '../../core/either/either';
import { StorageRepository } from '../../core/storage/storage.repository';
import { Card, CardFlag, CardProps } from '../../payments/records/card';
import { CardFailure, refusalOfNewCard } from '../../payments/records/card.failure';
import { TdsAuthToken } from '../../payments/records/tds-auth-token';
import { CardRepository } from '../../payments/repositories/card.repository';
import { CardSheetsService } from '../../payments/services/card-sheets.service';
import { StubState } from '../stub-state';

/**
 * Object keys are strings in JavaScript, so the character '4' from a card number finds the entry
 * written as 4.
 */
const FLAG_BY_FIRST_DIGIT: Readonly<Record<string, CardFlag>> = { 3: 'amex', 4: 'visa', 5: 'mastercard' };

/** The wallet for one run; the device gets its copy, as it does with a backend. */
@Injectable({ providedIn: 'root' })
export class FakeCardRepository extends CardRepository {
  private readonly sheets = inject(CardSheetsService);
  private readonly state = inject(StubState);
  private readonly storage = inject(StorageRepository);

  override async getCards(): Promise<Either<CardFailure, readonly Card[]>> {
    // Storage may not hold the cards yet, since StubState can have some before any change is made.
    // Writing on each read brings the copy up to date.
    await this.keep(this.state.cards);
    return Right(this.state.cards);
  }

  override async setFavoriteCard({ id }: Card): Promise<Either<CardFailure, void>> {
    if (!id) return Left(CardFailure.failToCommunicateWithTheServer());
    // The flag is set anew on every card, which keeps one favourite at most: choosing b among a, b
    // and c gives false, true, false.
    await this.keep(this.state.cards.map((card) => ({ ...card, favorite: card.id === id })));
    return Right();
  }

  override async createCard(props: CardProps): Promise<Either<CardFailure, Card>> {
    // Must come before the card is built: the getOrCrash calls below then run only on values that
    // were not refused.
    const refusal = refusalOfNewCard(props);
    if (refusal) return Left(refusal);

    const number = props.cardNumber.getOrCrash();
    // With a holder, a number starting with 5 becomes mastercard and one starting with 6 generic.
    // Without a holder the flag is ticketlog, whatever the digit. The first card of an empty
    // wallet becomes the favourite.
    const card: Card = {
      id: String(Date.now()),
      type: 'credit',
      holderName: props.holder?.getOrCrash() ?? '',
      lastFourDigits: number.slice(-4),
      expiryMonth: props.month.getOrCrash(),
      expiryYear: props.year.getOrCrash(),
      favorite: this.state.cards.length === 0,
      // Only the form for fuel cards asks for no holder.
      flag: props.holder ? (FLAG_BY_FIRST_DIGIT[number.charAt(0)] ?? 'generic') : 'ticketlog',
    };
    await this.keep([...this.state.cards, card]);
    return Right(card);
  }

  override createCardUsingForm(): Promise<Either<CardFailure, void>> {
    return this.sheets.createCardUsingForm();
  }

  override async deleteCard(id: string): Promise<Either<CardFailure, void>> {
    // An unknown id removes nothing and still succeeds.
    await this.keep(this.state.cards.filter((card) => card.id !== id));
    return Right();
  }

  override selectCard(): Promise<Either<CardFailure, Card>> {
    return this.sheets.selectCard();
  }

  override async fetch3dsAuthToken(): Promise<Either<CardFailure, TdsAuthToken>> {
    return Right({ accessToken: 'token-de-exemplo', orderNumber: 'pedido-de-exemplo' });
  }

  override async fetchIPAddress(): Promise<string> {
    return '192.168.0.10';
  }

  private async keep(cards: readonly Card[]): Promise<void> {
    // The state changes before the wait for storage, so a read made meanwhile already sees the new
    // cards.
    this.state.cards = cards;
    await this.storage.setStorage('cards', cards);
  }
}
