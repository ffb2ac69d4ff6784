/*
 * Makes the failures of pay-per-stay operations. The static members are functions that take a code
 * and return a failure with a fixed type and a Portuguese message ending in that code. They come
 * from the private `factory`, which joins the text to one of three endings. Callers branch on the
 * type, while the message is what tells equal texts apart.
 */
import { Failure } from '../../core/errors/failure';
import { UNMAPPED_SERVER_ERROR } from '../../core/errors/server-error';
import { STAY_REFUSALS } from '../../stays/records/stay-refusals';

/**
 * The first member is 0, which is falsy, so compare a type with `===` and don't test it for truth.
 */
export enum SinglePaymentFailureType {
  failToCommunicateWithTheServer = 0,
  cardNotSelected = 1,
  noActiveStay = 2,
  failToGetValueTicket = 3,
  failToFindPark = 4,
  emptyTicketCode = 5,
  emptyParkInput = 6,
  failToChargeStayTicket = 7,
  veryShortStay = 8,
  ticketAlreadyPaidInApp = 9,
  ticketAlreadyPaid = 10,
  ticketAlreadyPaidInGarage = 11,
  ticketNotPayableInAppGarageBlocked = 12,
  noActiveParkStay = 13,
  activeStayNotFound = 14,
  ticketAlreadyBinded = 15,
  userAlreadyHasOpenStay = 16,
  noCardsFoundOnWallet = 17,
  noSingleStayServiceOnPark = 18,
  userHasSingleStayPendingPayment = 19,
  thereIsNotPixQrCode = 20,
  ticketCantBeFound = 21,
  subscriberAsSingleStayError = 22,
  prepaidCardWithoutCredit = 23,
  couponNotValidForGarage = 24,
}

/**
 * Shared by two failures, which therefore differ just in their type and code.
 */
const NO_CONNECTION =
  'Não foi possível realizar a consulta neste momento. Tente novamente ou entre em contato através da opção Ajuda no menu.';

type CodeEnding = (code: string) => string;

/**
 * The bare code, so "403" gives "(403)".
 */
const plainCode: CodeEnding = (code) => `(${code})`;
/**
 * An error without a known code carries a placeholder, which would mean nothing to the user, so
 * words replace it. "p-2" gives "(código: p-2)".
 */
const chargeCode: CodeEnding = (code) =>
  code === UNMAPPED_SERVER_ERROR ? '(erro desconhecido)' : `(código: ${code})`;

/**
 * What a pay-per-stay operation refused. Every message ends with the code it came from, so that support can tell
 * equal messages apart: the backend's, or "p-" and a number for the app's own refusals.
 */
export class SinglePaymentFailure extends Failure<SinglePaymentFailureType> {
  /**
   * A class gets its static methods before its static fields are evaluated, so `this.factory` can
   * be called here although it is written at the end.
   */
  static readonly failToCommunicateWithTheServer = this.factory(
    'failToCommunicateWithTheServer',
    NO_CONNECTION,
  );
  static readonly cardNotSelected = this.factory('cardNotSelected', 'Meio de pagamento não selecionado');
  static readonly noActiveStay = this.factory('noActiveStay', 'Nenhuma estadia ativa encontrada');
  static readonly failToGetValueTicket = this.factory(
    'failToGetValueTicket',
    'Falha ao solicitar informações do Ticket',
  );
  static readonly failToFindPark = this.factory('failToFindPark', 'Estacionamento não encontrado');
  /**
   * The member's name and its type differ here and in the next one: compare the type with
   * `emptyTicketCode` and `emptyParkInput`.
   */
  static readonly invalidTicketCode = this.factory('emptyTicketCode', 'Número do ticket inválido');
  static readonly invalidParkInput = this.factory('emptyParkInput', 'Código da garagem inválido');
  static readonly failToChargeStayTicket = this.factory(
    'failToChargeStayTicket',
    'Falha ao realizar pagamento da estadia.',
    chargeCode,
  );
  static readonly veryShortStay = this.factory('veryShortStay', STAY_REFUSALS.veryShortStay);
  static readonly ticketAlreadyPaidInApp = this.factory(
    'ticketAlreadyPaidInApp',
    'Esse ticket já foi pago através do aplicativo.',
  );
  static readonly ticketAlreadyPaid = this.factory('ticketAlreadyPaid', 'Esse ticket já foi pago.');
  static readonly ticketAlreadyPaidInGarage = this.factory(
    'ticketAlreadyPaidInGarage',
    'Esse ticket já foi pago na garagem.',
  );
  /**
   * The line break and the six spaces after it are part of the text, and the test compares them
   * exactly.
   */
  static readonly ticketNotPayableInAppGarageBlocked = this.factory(
    'ticketNotPayableInAppGarageBlocked',
    'A garagem selecionada não está habilitada para pagamento de avulsos pelo aplicativo.\n      Dirija-se ao caixa para realizar seu pagamento.',
    plainCode,
  );
  /**
   * Borrows the type of the blocked garage but keeps its own text and the default ending: "3" ends
   * the message with "(code: 3)".
   */
  static readonly ticketNotPayableInApp = this.factory(
    'ticketNotPayableInAppGarageBlocked',
    'Este ticket não pode ser pago pelo aplicativo. Por favor, dirija-se à garagem.',
  );
  /**
   * Same text as the next one; the type and the code tell them apart.
   */
  static readonly noActiveParkStay = this.factory('noActiveParkStay', STAY_REFUSALS.noStayInThisPark);
  static readonly activeStayNotFound = this.factory('activeStayNotFound', STAY_REFUSALS.noStayInThisPark);
  static readonly ticketAlreadyBinded = this.factory(
    'ticketAlreadyBinded',
    STAY_REFUSALS.ticketAlreadyBinded,
  );
  static readonly userAlreadyHasOpenStay = this.factory(
    'userAlreadyHasOpenStay',
    STAY_REFUSALS.userAlreadyHasOpenStay,
  );
  static readonly noCardsFoundOnWallet = this.factory(
    'noCardsFoundOnWallet',
    STAY_REFUSALS.noCardsFoundOnWallet,
  );
  static readonly noSingleStayServiceOnPark = this.factory(
    'noSingleStayServiceOnPark',
    'Esse estacionamento não aceita estadias avulsas.',
  );
  static readonly userHasSingleStayPendingPayment = this.factory(
    'userHasSingleStayPendingPayment',
    STAY_REFUSALS.userHasPendingStays,
  );
  static readonly thereIsNotPixQrCode = this.factory(
    'thereIsNotPixQrCode',
    'Não há qrCode pix para esse usuário.',
  );
  static readonly ticketCantBeFound = this.factory(
    'ticketCantBeFound',
    'Este número de ticket não foi localizado. Verifique o número ou contate o manobrista.',
  );
  /** Shows the general message; check-in tells it by its type and goes on as a subscriber. */
  static readonly subscriberAsSingleStayError = this.factory('subscriberAsSingleStayError', NO_CONNECTION);
  static readonly prepaidCardWithoutCredit = this.factory(
    'prepaidCardWithoutCredit',
    'Verifique o saldo disponível no cartão ou escolha outro meio de pagamento.',
  );
  static readonly couponNotValidForGarage = this.factory(
    'couponNotValidForGarage',
    'Este cupom não é válido para esta garagem. O cupom foi removido e você pode tentar realizar o pagamento novamente.',
  );

  /**
   * `type` must be a key of the enum, so a misspelt name fails to compile. Without a third
   * argument the ending is "(code: …)".
   */
  private static factory(
    type: keyof typeof SinglePaymentFailureType,
    message: string,
    endingOf: CodeEnding = (code) => `(code: ${code})`,
  ): (code: string) => SinglePaymentFailure {
    // The returned function holds what it needs in its closure, so it can be stored uncalled in a
    // table of refusals. A new failure is made at every call.
    return (code) =>
      new SinglePaymentFailure(
        `${message} ${endingOf(code)}`,
        SinglePaymentFailureType[type],
        undefined,
        'SinglePaymentFailure',
      );
  }
}
