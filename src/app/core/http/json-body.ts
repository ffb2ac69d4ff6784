import { HttpResponse } from './http-request';

/**
 * The body of a good answer, empty when it had none. Throws for a text: a web page in place of JSON comes from
 * something between the app and its backend, and must not be taken for "nothing there".
 */
export function jsonBody<Body extends object>({ data }: HttpResponse<Body>): Partial<Body> {
  if (typeof data === 'string' && data !== '') throw new Error('The answer is no JSON');
  return data || {};
}

/** What a good answer holds under `data`; throws when there is nothing. */
export function answeredData<Data>(answer: HttpResponse<{ readonly data: Data }>): Data {
  const { data } = jsonBody(answer);
  if (!data) throw new Error('The answer holds no data');
  return data;
}
