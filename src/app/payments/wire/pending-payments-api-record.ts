/*
 * Describes the backend's answer about open payments and reshapes it into the app's own records.
 * The data enters through pendingPaymentsFromApi, which treats the subscription as a single
 * optional item and sends the three lists through groupFromApi, each with its own item mapper. The
 * mappers copy field by field, so whatever else the backend sends is not carried along, and nested
 * objects are filled in even when their source is absent.
 */
import {
  CorvaneOverdueTicket,
  OverdueStayCharge,
  PendingPaymentPark,
  PendingPayments,
  SubscriptionCharge,
  UnpaidStayCharge,
} from '../records/pending-payments';

interface GroupApiRecord<Data> {
  readonly status: string;
  readonly data?: Data | null;
}

interface StayApiRecord {
  readonly _id?: string;
  readonly externalReferences?: { readonly ticket?: string };
  readonly usedZibId?: boolean;
  readonly parkId?: string;
  readonly checkinTimestamp?: number;
  readonly checkoutTimestamp?: number;
  readonly cardId?: string;
  readonly plate?: { readonly plate?: string };
  readonly park?: PendingPaymentPark;
}

interface UnpaidStayApiRecord {
  readonly _id: string;
  readonly value: number;
  readonly stay?: StayApiRecord;
  readonly chargeData?: {
    readonly ticket?: { readonly number?: string };
    readonly card?: UnpaidStayCharge['chargeData']['card'];
  };
}

interface OverdueStayApiRecord {
  readonly _id: string;
  readonly value: number;
  readonly type?: string;
  readonly stay?: StayApiRecord;
}

/**
 * Carries a bare parkId where the app's record has a whole park, hence the Omit.
 */
type CorvaneTicketApiRecord = Omit<CorvaneOverdueTicket, 'park'> & { readonly parkId?: string };

type SubscriptionApiRecord = Omit<SubscriptionCharge, 'id' | 'cardId'> & {
  readonly _id?: string;
  readonly cardID?: string;
};

export interface PendingPaymentsApiRecord {
  /**
   * The only group that may be missing; the other three must be present, since groupFromApi
   * destructures them.
   */
  readonly subscription?: GroupApiRecord<SubscriptionApiRecord>;
  readonly unpaidStays: GroupApiRecord<readonly UnpaidStayApiRecord[]>;
  readonly overdueStays: GroupApiRecord<readonly OverdueStayApiRecord[]>;
  readonly corvaneTickets: GroupApiRecord<readonly CorvaneTicketApiRecord[]>;
}

/**
 * A missing subscription gives an empty status and undefined data, while a missing list inside a
 * group becomes an empty one.
 */
export function pendingPaymentsFromApi(record: PendingPaymentsApiRecord): PendingPayments {
  const { subscription, unpaidStays, overdueStays, corvaneTickets } = record;
  return {
    subscription: {
      status: subscription?.status ?? '',
      data: subscription?.data ? subscriptionFromApi(subscription.data) : undefined,
    },
    unpaidStays: groupFromApi(unpaidStays, unpaidStayFromApi),
    overdueStays: groupFromApi(overdueStays, overdueStayFromApi),
    corvaneTickets: groupFromApi(corvaneTickets, corvaneTicketFromApi),
  };
}

/**
 * Null or undefined data becomes an empty list, so readers can loop without a check. The status
 * passes through as it came.
 */
const groupFromApi = <Api, Item>(
  { status, data }: GroupApiRecord<readonly Api[]>,
  itemFromApi: (item: Api) => Item,
): { status: string; data: readonly Item[] } => ({ status, data: (data ?? []).map(itemFromApi) });

const subscriptionFromApi = (record: SubscriptionApiRecord): SubscriptionCharge => ({
  id: record._id,
  value: record.value,
  startAt: record.startAt,
  cardId: record.cardID,
  active: record.active,
  currentPaymentStatus: record.currentPaymentStatus,
});

/**
 * Returns an object even without a park, so its fields may be undefined but the park itself is
 * not.
 */
const parkFromApi = (park?: PendingPaymentPark): PendingPaymentPark => ({
  id: park?.id,
  name: park?.name,
  street: park?.street,
});

/**
 * The ticket comes from the stay, then from the charge. Because of ||, an empty text counts as
 * missing: '' on the stay and 'A12' on the charge give 'A12', and two empty ones give null. The
 * value moves into chargeData.
 */
const unpaidStayFromApi = ({ _id, value, stay, chargeData }: UnpaidStayApiRecord): UnpaidStayCharge => ({
  _id,
  stay: {
    _id: stay?._id,
    ticket: stay?.externalReferences?.ticket || chargeData?.ticket?.number || null,
    usedZibId: stay?.usedZibId,
    parkId: stay?.parkId,
    checkinTimestamp: stay?.checkinTimestamp,
    checkoutTimestamp: stay?.checkoutTimestamp,
    cardId: stay?.cardId,
    plate: { plate: stay?.plate?.plate },
    park: parkFromApi(stay?.park),
  },
  chargeData: {
    value,
    card: {
      id: chargeData?.card?.id,
      lastFourdigits: chargeData?.card?.lastFourdigits,
      flag: chargeData?.card?.flag,
    },
  },
});

/**
 * Only 'subscription' leads to the subscription type; another text or none at all counts as a
 * single stay.
 */
function overdueStayFromApi({ _id, value, type, stay }: OverdueStayApiRecord): OverdueStayCharge {
  // Worked out once because the result holds it in two places, which must agree.
  const ticket = stay?.externalReferences?.ticket || null;
  return {
    _id,
    value,
    type: type === 'subscription' ? 'overdue-subscription-stays' : 'overdue-single-stays',
    stay: {
      _id: stay?._id,
      ticket,
      externalReferences: { ticket },
      checkinTimestamp: stay?.checkinTimestamp,
      checkoutTimestamp: stay?.checkoutTimestamp,
      plate: { plate: stay?.plate?.plate },
      park: parkFromApi(stay?.park),
    },
  };
}

/** The backend knows no more of these parks than their id. */
const corvaneTicketFromApi = (record: CorvaneTicketApiRecord): CorvaneOverdueTicket => ({
  _id: record._id,
  ticket: record.ticket,
  startDate: record.startDate,
  endDate: record.endDate,
  overdueValue: record.overdueValue,
  initialPaidValue: record.initialPaidValue,
  park: { id: record.parkId, name: '', street: '' },
});
