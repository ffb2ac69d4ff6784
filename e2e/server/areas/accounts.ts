/*
 * Answers for accounts, confirmation codes and vehicles from two maps in memory, keyed by the id
 * of the caller's account. Each call of the factory makes new maps, so journeys don't see each
 * other's changes. An account without an entry gets default data, and its first change stores a
 * copy of its own. Calls that need the caller are refused with 401 when no token came with them.
 */
import { randomUUID } from 'node:crypto';
import type { Answers, Call } from '../answers.ts';
import { Refusal, callerOf } from '../answers.ts';

/**
 * The email is optional because the default profile has none; GET /user then gives the one of the
 * identity account.
 */
interface Profile {
  readonly email?: string;
  readonly name: string;
  readonly nickname: string;
  readonly document: string;
  readonly phoneNumber: string;
  readonly accountVerified: boolean;
}

interface Plate {
  readonly _id: string;
  readonly plate: string;
  readonly brandModel: string;
}

/** What the user types where a code is asked for. */
export const RIGHT_CODE = '123456';

/**
 * These go out as the internal code of a Refusal, next to its HTTP status.
 */
const NO_PLATES = 41;
const NOT_THEIR_PLATE = 42;
const WRONG_CODE = 59;
const EMAIL_TAKEN = 319;

const driver: Profile = {
  name: 'Ana Souza',
  nickname: 'Ana',
  document: '52998224725',
  phoneNumber: '11987654321',
  accountVerified: true,
};

/** Profiles and their plates. Every account of the identity provider has a profile. */
export const accounts = (): Answers => {
  const profiles = new Map<string, Profile>();
  const profileOf = (call: Call): Profile => profiles.get(callerOf(call).id) ?? driver;
  // Lays the changes over the current profile, so fields that aren't sent keep their values. The
  // shared default object itself is not altered.
  const change = (call: Call, changes: unknown): void => {
    profiles.set(callerOf(call).id, { ...profileOf(call), ...(changes as Partial<Profile>) });
  };
  // Searches stored profiles only: the default document counts as free until some account has made
  // a change.
  const isFree = (field: 'document' | 'email', value?: string): boolean =>
    ![...profiles.values()].some((profile) => profile[field] === value);
  // Returns nothing for the right code and throws for another, so it can serve as a whole answer,
  // as for PUT /user/password.
  const checkCode = ({ body }: Call): void => {
    if ((body as { confirmationCode: string }).confirmationCode === RIGHT_CODE) return;
    throw new Refusal(400, WRONG_CODE, 'Código inválido');
  };
  const sendCode = (): unknown => ({ token: randomUUID() });

  const plates = new Map<string, readonly Plate[]>();
  // The default holds only while nothing is stored. An empty list counts as stored, so removing
  // the last plate doesn't bring plate-1 back.
  const platesOf = (call: Call): readonly Plate[] =>
    plates.get(callerOf(call).id) ?? [{ _id: 'plate-1', plate: 'ABC1D23', brandModel: 'Fiat Palio' }];

  return {
    'GET /user': (call) => {
      // The profile is spread last, so its fields win over the ones above, including a changed
      // email over that of the account.
      const { id, email } = callerOf(call);
      return {
        id,
        email,
        heavyUser: [],
        maritalStatus: 'SINGLE',
        birthDate: '1990-05-20',
        ...profileOf(call),
      };
    },
    'GET /user/can-register': ({ query }) => ({
      isCpfAvailable: isFree('document', query['cpf']),
      isEmailAvailable: isFree('email', query['email']),
    }),
    'POST /user': (call) => {
      const { document, email, name, nickname, phoneNumber } = call.body as Profile;
      if (!isFree('email', email)) throw new Refusal(400, EMAIL_TAKEN, 'E-mail em uso');
      // Takes the named fields alone from the body and marks the account unverified until a right
      // code is confirmed.
      change(call, { document, email, name, nickname, phoneNumber, accountVerified: false });
    },
    'PATCH /user': (call) => change(call, call.body),
    'PATCH /user/email': (call) => change(call, call.body),
    'PUT /user/password': checkCode,
    'POST /user/account/confirmation-code': (call) => {
      checkCode(call);
      change(call, { accountVerified: true });
    },
    'PATCH /user/confirmation/:purpose': sendCode,
    'PATCH /user/confirmation/password/captcha': sendCode,
    'GET /user/phone/anonymized/:email': () => ({ phoneAnonymous: '*********21' }),
    'GET /user/email/anonymized/document/:cpf': () => ({ email: 'a**@example.com' }),
    'DELETE /account': (call) => void profiles.delete(callerOf(call).id),

    'GET /plate': (call) => {
      // An empty list is answered as a 404 with its own code, not as an empty array.
      if (platesOf(call).length === 0) throw new Refusal(404, NO_PLATES, 'Nenhuma placa encontrada');
      return platesOf(call);
    },
    'POST /plate': (call) => {
      const { plate } = call.body as Plate;
      // A new plate comes without a known model; the app then lists it as "Veículo XYZ9876", where
      // the default one shows "Fiat Palio".
      const added = { _id: randomUUID(), plate, brandModel: 'Not Found' };
      plates.set(callerOf(call).id, [...platesOf(call), added]);
    },
    'DELETE /plate/:plate': (call) => {
      const others = platesOf(call).filter(({ plate }) => plate !== call.params['plate']);
      // An unchanged length means that no plate matched. The refusal comes before the map is
      // written, so nothing changes.
      if (others.length === platesOf(call).length) {
        throw new Refusal(404, NOT_THEIR_PLATE, 'Placa não encontrada');
      }
      plates.set(callerOf(call).id, others);
    },
  };
};
