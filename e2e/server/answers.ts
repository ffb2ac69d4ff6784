/** Who somebody is to the identity provider. */
export interface IdentityAccount {
  readonly id: string;
  readonly email: string;
  readonly password: string;
  readonly createdAtMs: number;
}

/** A request as the test server remembers it. */
export interface Call {
  readonly method: string;
  readonly path: string;
  readonly query: Readonly<Record<string, string>>;
  /** What stands in the path for each ":name" of its answer. */
  readonly params: Readonly<Record<string, string | undefined>>;
  readonly headers: Readonly<Record<string, string | string[] | undefined>>;
  /** Parsed when it is JSON, else the text as it came. */
  readonly body: unknown;
  /** Whose token came with it. */
  readonly caller: IdentityAccount | undefined;
}

/** Gives what the backend's answer holds under `data`; throws a `Refusal` for its `error`. */
export type Answer = (call: Call) => unknown;

/** By method and path, as in "GET /plate/:id"; the first that fits answers. */
export type Answers = Readonly<Record<`${'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'} /${string}`, Answer>>;

export class Refusal extends Error {
  readonly status: number;
  readonly internalCode: number;

  constructor(status: number, internalCode: number, message: string) {
    super(message);
    this.status = status;
    this.internalCode = internalCode;
  }
}

/** The account whose token came with the call; without one the backend refuses. */
export function callerOf({ caller }: Call): IdentityAccount {
  if (!caller) throw new Refusal(401, 401, 'Sem autorização');
  return caller;
}
