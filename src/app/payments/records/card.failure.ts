/*
 * Gathers the reasons why work on the wallet's cards can fail, each pairing a type for the code
 * with a Portuguese message for the user. CardRepository returns these failures in the Left of its
 * answers. A separate check looks at the value objects of a card form and picks the failure to
 * report before a card is created.
 */
import { Failure } from '../../core/errors/failure';
import { CardProps } from './card';

/**
 * The written-out numbers keep each member's value when a line is moved or inserted.
 */
export enum CardFailureType {
  failToCommunicateWithTheServer = 0,
  cardInUseWithSomeProduct = 1,
  failToDeleteCard = 2,
  invalidParametersToCreateACard = 3,
  failToDeleteCardVantroPass = 4,
  failToAddCard = 5,
  cardNotFound = 6,
  cantAddCardToUnvalidatedAccount = 7,
  userHasOpenStay = 8,
  cardAlreadyRegisteredError = 9,
}

/** Reading, adding, choosing or removing a card of the wallet. */
export class CardFailure extends Failure<CardFailureType, undefined> {
  /**
   * Private, so the static methods are the way to get an instance and each type keeps its own
   * message. The refused value is undefined: these failures concern an operation, not one input.
   */
  private constructor(type: CardFailureType, message: string) {
    super(message, type, undefined, 'CardFailure');
  }

  static failToCommunicateWithTheServer(): CardFailure {
    return new CardFailure(CardFailureType.failToCommunicateWithTheServer, 'Falha ao acessar dados');
  }

  static cardInUseWithSomeProduct(): CardFailure {
    return new CardFailure(
      CardFailureType.cardInUseWithSomeProduct,
      'Cartão em uso em uma assinatura zibPass. Cancele o zibPass antes de apagar este cartão',
    );
  }

  static failToDeleteCard(): CardFailure {
    return new CardFailure(
      CardFailureType.failToDeleteCard,
      'Falha ao remover este cartão. Por favor, contate o suporte',
    );
  }

  static invalidParametersToCreateACard(): CardFailure {
    return new CardFailure(
      CardFailureType.invalidParametersToCreateACard,
      'Dados inválidos, por favor verifique',
    );
  }

  /**
   * The template literal spans two lines, so the line break and the indentation of the second line
   * are part of the message.
   */
  static failToDeleteCardVantroPass(): CardFailure {
    return new CardFailure(
      CardFailureType.failToDeleteCardVantroPass,
      `Falha ao remover este cartão, pois seu zibPass está vinculado a ele.
      Por favor, troque o cartão de pagamento do zibPass e tente removê-lo novamente.`,
    );
  }

  static failToAddCard(): CardFailure {
    return new CardFailure(
      CardFailureType.failToAddCard,
      'O cartão não pôde ser adicionado. Verifique os dados ou entre contato com o banco emissor do cartão.',
    );
  }

  /**
   * CardRepository's findCard gives this both when no card matches and when reading the cards
   * failed, so its callers can't tell the two apart.
   */
  static cardNotFound(): CardFailure {
    return new CardFailure(CardFailureType.cardNotFound, 'Cartão não encontrado');
  }

  static cantAddCardToUnvalidatedAccount(): CardFailure {
    return new CardFailure(
      CardFailureType.cantAddCardToUnvalidatedAccount,
      'Não é possível adicionar um cartão de crédito a uma conta não validada. Valide sua conta e tente novamente.',
    );
  }

  static userHasOpenStay(): CardFailure {
    return new CardFailure(
      CardFailureType.userHasOpenStay,
      'Falha ao remover este cartão, pois há uma estadia aberta. Por favor, finalize a estadia e tente removê-lo novamente.',
    );
  }

  static cardAlreadyRegisteredError(): CardFailure {
    return new CardFailure(
      CardFailureType.cardAlreadyRegisteredError,
      'Esse cartão já está cadastrado em sua conta ',
    );
  }
}

/** Why a card can't be made of these inputs, if it can't. */
export function refusalOfNewCard({
  cardNumber,
  code,
  holder,
  month,
  year,
}: CardProps): CardFailure | undefined {
  // These four are required and checked first, so a bad month together with a blank holder reports
  // the invalid parameters.
  if (![cardNumber, code, month, year].every(({ isValid }) => isValid)) {
    return CardFailure.invalidParametersToCreateACard();
  }
  // An absent holder is accepted, as with a fuel card; one that is present must be valid.
  // Undefined means that nothing stands against creating the card.
  return holder && !holder.isValid ? CardFailure.failToAddCard() : undefined;
}
