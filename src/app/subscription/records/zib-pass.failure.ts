/*
 * Gives each refusal a numeric type and a message in Portuguese for the user. Most refusals are
 * static fields that hold a function, so callers write noActiveStay() and get a new failure at
 * each call. Two refusals need text from the caller and are ordinary static methods instead.
 * Wording shared with other kinds of stay is taken from STAY_REFUSALS.
 */
import { Failure } from '../../core/errors/failure';
import { STAY_REFUSALS } from '../../stays/records/stay-refusals';

/**
 * The numbers are written out so that adding or moving a member leaves the others' values alone.
 * The factory finds members by name, and a renamed member has to be renamed in its factory call as
 * well.
 */
export enum ZibPassFailureType {
  /**
   * Being 0, this type is falsy: compare it with the member, since a test for truth would take it
   * for no type at all.
   */
  failToCommunicateWithTheServer = 0,
  noProductsFound = 1,
  noSubscriptionsFound = 2,
  cardNotSelected = 3,
  noActiveStay = 4,
  activeStayNotFound = 5,
  failToUnsubscribe = 6,
  subscriptionIsAlreadyCanceled = 7,
  subscriptionAlreadyCanceled = 8,
  failToGetStayHistory = 9,
  failToAcceptTerms = 10,
  failToGetStaysSummary = 11,
  veryShortStay = 12,
  wrongParkCheckout = 13,
  userHasAlreadyUsedParkTodayError = 14,
  attemptedCheckInWithFailedOrPendingPayment = 15,
  cardAlreadyBeingUsedError = 16,
  cardNotFoundError = 17,
  userAlreadyHasOpenStay = 18,
  noCardsFoundOnWallet = 19,
  noSubscriptionServiceOnPark = 20,
  ticketAlreadyBinded = 21,
  userHasOverduePendingPayment = 22,
  pausedSubscriptionUpgradePlanError = 23,
  discountNotValidForPlanError = 24,
  pendingPayment = 25,
}

/** What an operation of the plan or of a stay under it refused. */
export class ZibPassFailure extends Failure<ZibPassFailureType> {
  /**
   * These initialisers run while the class is being set up. They can already call factory, though
   * it stands further down, because static methods exist before static fields are filled.
   */
  static readonly noProductsFound = this.factory('noProductsFound', 'Nenhum produto encontrado');
  static readonly noSubscriptionsFound = this.factory(
    'noSubscriptionsFound',
    'Nenhuma assinatura zibPass encontrada',
  );
  static readonly cardNotSelected = this.factory('cardNotSelected', 'Meio de pagamento não selecionado');
  static readonly noActiveStay = this.factory('noActiveStay', 'Nenhuma estadia ativa encontrada');
  static readonly failToUnsubscribe = this.factory(
    'failToUnsubscribe',
    'Falha ao cancelar a assinatura zibPass',
  );
  /**
   * For a plan whose cancellation is complete; the next one is for a cancellation that was only
   * asked for. The names differ by a single word, so check the message before choosing.
   */
  static readonly subscriptionIsAlreadyCanceled = this.factory(
    'subscriptionIsAlreadyCanceled',
    'A assinatura zibPass já está cancelada',
  );
  static readonly subscriptionAlreadyCanceled = this.factory(
    'subscriptionAlreadyCanceled',
    'O cancelamento já foi solicitado',
  );
  static readonly failToGetStayHistory = this.factory(
    'failToGetStayHistory',
    'Falha ao buscar histórico de estadias do zibPass',
  );
  static readonly failToAcceptTerms = this.factory(
    'failToAcceptTerms',
    'Por favor, aceite os termos e condições.',
  );
  static readonly failToGetStaysSummary = this.factory(
    'failToGetStaysSummary',
    'Falha ao buscar resumo das estadias',
  );
  /**
   * The shared text is read once, when the class is set up, and the function keeps it from then
   * on.
   */
  static readonly veryShortStay = this.factory('veryShortStay', STAY_REFUSALS.veryShortStay);
  /**
   * The line break and the spaces after it are part of the message; HTML shows them as a single
   * space unless the styles preserve white space.
   */
  static readonly wrongParkCheckout = this.factory(
    'wrongParkCheckout',
    'Você está tentando fazer check-out em uma garagem diferente de onde fez check-in.\n      Confira o QR Code ou entre em contato com a garagem.',
  );
  static readonly userHasAlreadyUsedParkTodayError = this.factory(
    'userHasAlreadyUsedParkTodayError',
    'Você está tentando fazer check-in em uma garagem já utilizada hoje. Por favor, acesse o menu e pague pelo ticket avulso.',
  );
  static readonly attemptedCheckInWithFailedOrPendingPayment = this.factory(
    'attemptedCheckInWithFailedOrPendingPayment',
    'O pagamento de sua assinatura zibPass ainda está em processamento. Aguarde a conclusão para abrir uma estadia.',
  );
  static readonly cardAlreadyBeingUsedError = this.factory(
    'cardAlreadyBeingUsedError',
    'Esse cartão já está sendo usado como um meio de pagamento.',
  );
  static readonly cardNotFoundError = this.factory('cardNotFoundError', 'Cartão não encontrado.');
  static readonly userAlreadyHasOpenStay = this.factory(
    'userAlreadyHasOpenStay',
    STAY_REFUSALS.userAlreadyHasOpenStay,
  );
  static readonly noCardsFoundOnWallet = this.factory(
    'noCardsFoundOnWallet',
    STAY_REFUSALS.noCardsFoundOnWallet,
  );
  static readonly noSubscriptionServiceOnPark = this.factory(
    'noSubscriptionServiceOnPark',
    'Esse estacionamento não aceita assinantes zibPass.',
  );
  static readonly ticketAlreadyBinded = this.factory(
    'ticketAlreadyBinded',
    STAY_REFUSALS.ticketAlreadyBinded,
  );
  /**
   * The shared text goes by another name than the type, so searching for one does not find the
   * other.
   */
  static readonly userHasOverduePendingPayment = this.factory(
    'userHasOverduePendingPayment',
    STAY_REFUSALS.userHasPendingStays,
  );
  static readonly pausedSubscriptionUpgradePlanError = this.factory(
    'pausedSubscriptionUpgradePlanError',
    'Sua assinatura está pausada. Para alterar seu plano, é preciso primeiro reativá-la.',
  );
  static readonly discountNotValidForPlanError = this.factory(
    'discountNotValidForPlanError',
    'Desconto selecionado não é compatível com o plano informado.',
  );
  /**
   * The field and its type differ in name: pendingPaymentError() gives a failure of type
   * pendingPayment, 25.
   */
  static readonly pendingPaymentError = this.factory(
    'pendingPayment',
    'Sua assinatura zibPass está com pagamentos pendentes. Regularize suas pendências antes de realizar esta operação.',
  );

  /**
   * The name is handed on as text, so renaming the class would not change it.
   */
  constructor(message: string, type: ZibPassFailureType) {
    super(message, type, undefined, 'ZibPassFailure');
  }

  static failToCommunicateWithTheServer(message: string): ZibPassFailure {
    return new ZibPassFailure(message, ZibPassFailureType.failToCommunicateWithTheServer);
  }

  /**
   * The code ends up in the message: activeStayNotFound('A1') ends in "(code: A1)". Use
   * noActiveStay where there is no code to show.
   */
  static activeStayNotFound(code: string): ZibPassFailure {
    return new ZibPassFailure(
      `${STAY_REFUSALS.noStayInThisPark} (code: ${code})`,
      ZibPassFailureType.activeStayNotFound,
    );
  }

  /**
   * Takes the member's name and looks its number up: 'noActiveStay' gives 4. A misspelt name does
   * not compile. It returns a function so that each refusal is an object of its own, made when it
   * happens.
   */
  private static factory(type: keyof typeof ZibPassFailureType, message: string): () => ZibPassFailure {
    return () => new ZibPassFailure(message, ZibPassFailureType[type]);
  }
}
