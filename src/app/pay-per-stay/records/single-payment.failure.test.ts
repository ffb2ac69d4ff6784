/*
 * Checks the wording of the pay-per-stay failures, above all how the code is put at the end, and
 * which type they carry.
 */
import { SinglePaymentFailure, SinglePaymentFailureType } from './single-payment.failure';

describe('SinglePaymentFailure', () => {
  it('ends its message with the code, in the form of its kind', () => {
    // Taking the factories off the class works because the functions don't use `this`.
    const { noActiveStay, failToChargeStayTicket, ticketNotPayableInAppGarageBlocked } = SinglePaymentFailure;

    expect(
      [
        noActiveStay('p-4'),
        failToChargeStayTicket('p-2'),
        failToChargeStayTicket('unmapped-server-error'),
        ticketNotPayableInAppGarageBlocked('403'),
      ].map((failure) => failure.errorMessage),
    ).toEqual([
      'Nenhuma estadia ativa encontrada (code: p-4)',
      'Falha ao realizar pagamento da estadia. (código: p-2)',
      'Falha ao realizar pagamento da estadia. (erro desconhecido)',
      'A garagem selecionada não está habilitada para pagamento de avulsos pelo aplicativo.\n      Dirija-se ao caixa para realizar seu pagamento. (403)',
    ]);
  });

  // The texts differ, but code that branches on the type treats both tickets alike.
  it('shares a type between the two tickets that are not paid in the app', () => {
    expect(SinglePaymentFailure.ticketNotPayableInApp('3').type).toBe(
      SinglePaymentFailureType.ticketNotPayableInAppGarageBlocked,
    );
  });
});
