/*
 * Decides which ZibPassFailure a server error becomes. Each operation has its own table from
 * backend code to failure, and refusedBy looks the code up there, falling back to noConnection or
 * to the failure it was given. A missing or non-numeric code matches no entry and takes the
 * fallback too. Most entries are bare references called without arguments and apart from their
 * class, so a factory that needs an argument or relies on `this` must be wrapped in a function.
 */
import { ServerError } from '../../core/errors/server-error';
import { ServerErrorCode } from '../../core/errors/server-error-code';
import { ZibPassFailure } from '../records/zib-pass.failure';

/** What a backend's code means to one operation. */
type Refusals = Readonly<Record<number, () => ZibPassFailure>>;

/** Not in the table of codes: only this area meets it. */
const PENDING_PAYMENT = 717;

/**
 * Shown to the user as it stands, in place of the server's message.
 */
const CHECKOUT_FAILED =
  'Não foi possível completar essa operação. Tente novamente ou entre em contato com a garagem.';

export const SIGN_REFUSALS: Refusals = {
  [ServerErrorCode.discountNotValidForPlanError]: ZibPassFailure.discountNotValidForPlanError,
};

export const CHANGE_REFUSALS: Refusals = {
  [ServerErrorCode.pausedSubscriptionUpgradePlanError]: ZibPassFailure.pausedSubscriptionUpgradePlanError,
};

/**
 * The key is the local constant, as ServerErrorCode has no entry for it.
 */
export const REACTIVATE_REFUSALS: Refusals = { [PENDING_PAYMENT]: ZibPassFailure.pendingPaymentError };

export const CANCEL_REFUSALS: Refusals = {
  [ServerErrorCode.subscriptionIsAlreadyCanceled]: ZibPassFailure.subscriptionIsAlreadyCanceled,
  [ServerErrorCode.subscriptionNotFound]: ZibPassFailure.noSubscriptionsFound,
};

export const CARD_REFUSALS: Refusals = {
  // Wrapped because this failure takes the code as text, while refusedBy calls entries without
  // arguments.
  [ServerErrorCode.activeStayNotFound]: () =>
    ZibPassFailure.activeStayNotFound(String(ServerErrorCode.activeStayNotFound)),
  [ServerErrorCode.subscriptionNotFound]: ZibPassFailure.noSubscriptionsFound,
  [ServerErrorCode.cardAlreadyBeingUsedError]: ZibPassFailure.cardAlreadyBeingUsedError,
  [ServerErrorCode.cardNotFoundError]: ZibPassFailure.cardNotFoundError,
};

/**
 * noActiveSubscriptionError leads to the same failure as subscriptionNotFound does in the card and
 * cancel tables, so callers handle one case.
 */
export const CHECKIN_REFUSALS: Refusals = {
  [ServerErrorCode.alreadyExistsTicketError]: ZibPassFailure.ticketAlreadyBinded,
  [ServerErrorCode.userHasAlreadyUsedParkTodayError]: ZibPassFailure.userHasAlreadyUsedParkTodayError,
  [ServerErrorCode.attemptedCheckInWithFailedOrPendingPayment]:
    ZibPassFailure.attemptedCheckInWithFailedOrPendingPayment,
  [ServerErrorCode.noActiveSubscriptionError]: ZibPassFailure.noSubscriptionsFound,
  [ServerErrorCode.userAlreadyHasOpenStayError]: ZibPassFailure.userAlreadyHasOpenStay,
  [ServerErrorCode.noCardsFoundOnWalletError]: ZibPassFailure.noCardsFoundOnWallet,
  [ServerErrorCode.noSubscriptionServiceOnParkError]: ZibPassFailure.noSubscriptionServiceOnPark,
  [ServerErrorCode.userHasOverduePendingPaymentError]: ZibPassFailure.userHasOverduePendingPayment,
};

export const CHECKOUT_REFUSALS: Refusals = { [ServerErrorCode.veryShortStay]: ZibPassFailure.veryShortStay };

/**
 * Takes no error, so whatever the server said about the check-out is dropped.
 */
export const checkoutFailed = (): ZibPassFailure =>
  ZibPassFailure.failToCommunicateWithTheServer(CHECKOUT_FAILED);

/**
 * The general fallback: it keeps the server's message, whatever the cause of the error was.
 */
export const noConnection = ({ message }: ServerError): ZibPassFailure =>
  ZibPassFailure.failToCommunicateWithTheServer(message);

/** The refusal that the backend's code stands for, or else the given failure. */
export const refusedBy =
  (refusals: Refusals, otherwise = noConnection) =>
  (error: ServerError): ZibPassFailure =>
    refusals[Number(error.code)]?.() ?? otherwise(error);
