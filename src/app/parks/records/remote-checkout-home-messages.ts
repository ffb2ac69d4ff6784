/*
 * Maps each check-out status to the title and description shown for it. The table is a full
 * `Record` over the status enum, so a status added there fails to compile until it has a message
 * here, and a lookup by a valid status needs no fallback.
 */
import { RemoteCheckoutStatus } from '../../checkout/records/remote-checkout-status';

/**
 * Both texts are finished Portuguese sentences without placeholders, so nothing has to be filled
 * in before they are shown.
 */
export interface RemoteCheckoutHomeMessage {
  readonly title: string;
  /**
   * Tells `pending` and `helpRequested` apart, whose titles are the same. Those two only ask for
   * patience; the other four invite a tap.
   */
  readonly description: string;
}

/** What the home page says about a check-out asked for from afar. */
export const REMOTE_CHECKOUT_HOME_MESSAGES: Readonly<
  Record<RemoteCheckoutStatus, RemoteCheckoutHomeMessage>
> = {
  [RemoteCheckoutStatus.pending]: {
    title: 'Aguardando confirmação de check-out',
    description: 'Assim que o estacionamento confirmar sua saída, você será notificado. Fique atento!',
  },
  [RemoteCheckoutStatus.finishedWithPayment]: {
    title: 'Solicitação de check-out confirmada',
    description: 'Toque aqui para pagar sua estadia e finalizar seu check-out',
  },
  [RemoteCheckoutStatus.notConfirmed]: {
    title: 'Sua solicitação de check-out não pôde ser confirmada',
    description: 'Toque aqui para ver mais detalhes',
  },
  [RemoteCheckoutStatus.confirmCsCheckout]: {
    title: 'Confirme se você já saiu do estacionamento',
    description:
      'Percebemos que talvez você já tenha saído do estacionamento sem ter feito seu check-out. ' +
      'Toque aqui para fazê-lo agora',
  },
  [RemoteCheckoutStatus.helpRequested]: {
    title: 'Aguardando confirmação de check-out',
    description: 'Estamos finalizando sua estadia. Caso necessário, entraremos em contato.',
  },
  [RemoteCheckoutStatus.prolongedStay]: {
    title: 'Seu carro não está mais estacionado em nossa garagem?',
    description: 'Se você já foi embora e esqueceu de fazer o checkout e pagar o estacionamento, toque aqui.',
  },
};
