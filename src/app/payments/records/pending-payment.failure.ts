/*
 * Names the reasons why reading or paying what the user owes can fail, each with a Portuguese
 * message that mostly tells the user what to do next. PendingPaymentsRepository returns them in
 * the Left of all its answers, so one failure type serves the query and the three kinds of
 * payment.
 */
import { Failure } from '../../core/errors/failure';

export enum PendingPaymentFailureType {
  failToCommunicateWithTheServer = 0,
  paymentAlreadyDoneOrStillPending = 1,
  noCardAssociatedWithAccount = 2,
  noCardSelected = 3,
  paymentFailure = 4,
  prepaidCardWithoutCredit = 5,
}

export class PendingPaymentFailure extends Failure<PendingPaymentFailureType> {
  /**
   * Private, so a type and its message are paired only in the static methods below. No refused
   * value is kept.
   */
  private constructor(message: string, type: PendingPaymentFailureType) {
    super(message, type, undefined, 'PendingPaymentFailure');
  }

  static failToCommunicateWithTheServer(): PendingPaymentFailure {
    return new PendingPaymentFailure(
      'Não foi possível realizar a consulta neste momento. Tente novamente ou entre em contato através da opção Ajuda no menu.',
      PendingPaymentFailureType.failToCommunicateWithTheServer,
    );
  }

  static paymentAlreadyDoneOrStillPending(): PendingPaymentFailure {
    return new PendingPaymentFailure(
      'Esta pendência já foi paga ou ainda está pendente de processamento. Aguarde alguns minutos e tente novamente.',
      PendingPaymentFailureType.paymentAlreadyDoneOrStillPending,
    );
  }

  /**
   * Differs from noCardSelected in its remedy: here the user has to register a card, there to
   * choose one.
   */
  static noCardAssociatedWithAccount(): PendingPaymentFailure {
    return new PendingPaymentFailure(
      'Não há cartão de crédito cadastrado em sua conta. Cadastre um cartão e tente novamente.',
      PendingPaymentFailureType.noCardAssociatedWithAccount,
    );
  }

  static noCardSelected(): PendingPaymentFailure {
    return new PendingPaymentFailure(
      'Não foi selecionado um cartão para pagamento. Selecione um cartão e tente novamente.',
      PendingPaymentFailureType.noCardSelected,
    );
  }

  /**
   * The message holds a line break followed by spaces, so how it looks depends on how the place
   * that shows it treats white space.
   */
  static paymentFailure(): PendingPaymentFailure {
    return new PendingPaymentFailure(
      'O pagamento não pôde ser realizado com sucesso.\n      Verifique os dados e tente novamente ou verifique a transação com o banco emissor de seu cartão.',
      PendingPaymentFailureType.paymentFailure,
    );
  }

  /**
   * Kept apart from paymentFailure because the advice differs: check the balance or pay another
   * way, instead of checking the data with the issuing bank.
   */
  static prepaidCardWithoutCredit(): PendingPaymentFailure {
    return new PendingPaymentFailure(
      'Verifique o saldo disponível no cartão ou escolha outro meio de pagamento.',
      PendingPaymentFailureType.prepaidCardWithoutCredit,
    );
  }
}
