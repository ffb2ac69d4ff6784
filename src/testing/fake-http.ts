import { Mock } from 'vitest';

type Method = 'get' | 'post' | 'put' | 'patch' | 'delete';

/** Stands in for `CustomHttpClient`: every method answers with no data until a test says otherwise. */
export function fakeHttp(): Record<Method, Mock> {
  const method = (): Mock => vi.fn(async () => answer(undefined));
  return { get: method(), post: method(), put: method(), patch: method(), delete: method() };
}

export const answer = (data: unknown): object => ({ status: 200, data: { data } });

/** What the client throws for an answer outside 200 to 299. */
export const refusal = (internalCode: number, message = 'Recusado'): object => ({
  status: 400,
  data: { error: { internalCode, message } },
});
