import { CardProps } from '../records/card';

/** What the backend wants to know of a new card. */
export interface NewCardBody {
  readonly card: {
    readonly number: string;
    readonly expMonth: number;
    readonly expYear: number;
    readonly cvv: string;
    readonly holderName?: string;
  };
}

/** Throws for an invalid field. */
export function newCardBody({ cardNumber, code, holder, month, year }: CardProps): NewCardBody {
  return {
    card: {
      number: cardNumber.getOrCrash(),
      expMonth: month.getOrCrash(),
      expYear: year.getOrCrash(),
      cvv: code.getOrCrash(),
      holderName: holder?.getOrCrash(),
    },
  };
}
