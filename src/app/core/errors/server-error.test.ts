/*
 * Feeds ServerError.fromServerError both well-formed backend answers and values of other shapes,
 * and checks that each comes out as a complete error with a code, a message and a status.
 */
import { ServerError } from './server-error';

const answer = (error: unknown): object => ({
  status: 400,
  url: 'https://api/stays',
  headers: {},
  data: { error },
});

describe('ServerError', () => {
  // A known code keeps its own type, number or text. An unknown 1234 survives as the code but not
  // as the errorType, and 0 counts as no code.
  it.each([
    ['a known code', { internalCode: 30, message: 'Já usou' }, '30', 30, 'Já usou'],
    ['a known code as text', { internalCode: '30', message: 'Já usou' }, '30', '30', 'Já usou'],
    ['an unknown code', { internalCode: 1234 }, '1234', 'unmapped-server-error', '[Código Error: 1234]'],
    ['no code', { internalCode: 0 }, 'unmapped-server-error', 'unmapped-server-error', '[Código Error: '],
  ])('reads %s', (_, body, code, errorType, message) => {
    const error = ServerError.fromServerError(answer(body));
    expect(error).toMatchObject({ code, errorType, http: { status: 400, url: 'https://api/stays' } });
    expect(error.message).toContain(message);
  });

  it.each([new TypeError('Failed to fetch'), undefined, 'text', { status: 502, data: '<html>' }])(
    'takes %o as well',
    (caught) => {
      const { code, message, httpStatus } = ServerError.fromServerError(caught).toDTO();
      expect(code).toBe('unmapped-server-error');
      expect(message).toMatch(/^Não foi possível realizar esta operação\. .* \[Código Error: .+\]$/);
      // A status that came along is kept, as 502 here; the other three values have none and get
      // 999.
      expect(httpStatus).toBe((caught as { status?: number } | undefined)?.status ?? 999);
    },
  );

  it('keeps the reason of an error without an answer', () => {
    // Plain JSON.stringify would give "{}" for an Error, as its name and message aren't
    // enumerable.
    expect(ServerError.fromServerError(new TypeError('Failed to fetch')).originalError).toBe(
      '{"name":"TypeError","message":"Failed to fetch"}',
    );
  });
});
