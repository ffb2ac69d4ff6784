/*
 * Runs the real client against a stubbed fetch, identity provider and analytics tracker, so that
 * each test decides what the network answers and then looks at what was sent, returned, logged or
 * tracked. The error log and the error handler stay real and are only spied on. The status of the
 * last API error is static state of the client class, which outlives a single test and is emptied
 * before each one.
 */
import { TestBed } from '@angular/core/testing';
import { Mixpanel } from '../analytics/mixpanel';
import { ErrorHandle } from '../errors/error-handle';
import { ErrorLogRepository } from '../errors/error-log.repository';
import { IdentityProvider } from '../identity/identity-provider';
import { CustomHttpClient } from './custom-http-client';

const URL = 'https://api.vantro.example/park?zone=1';
const fetched = vi.fn<typeof fetch>();
const track = vi.fn(async () => undefined);
const idToken = vi.fn<() => Promise<string | undefined>>();
const currentUser = vi.fn<() => object | undefined>();

const answerWith = (status: number, body: unknown): void => {
  // A Response body can be read only once, so a test calls this again before its next request.
  fetched.mockResolvedValue(new Response(typeof body === 'string' ? body : JSON.stringify(body), { status }));
};
const sentHeaders = (): Headers => fetched.mock.lastCall?.[1]?.headers as Headers;

describe('CustomHttpClient', () => {
  let client: CustomHttpClient;

  beforeEach(() => {
    vi.stubGlobal('fetch', fetched);
    // Set anew for each test, because clearing the mocks' calls isn't meant to undo an answer, and
    // one test makes the token fail.
    idToken.mockResolvedValue('the-token');
    TestBed.configureTestingModule({
      providers: [
        { provide: Mixpanel, useValue: { track } },
        { provide: IdentityProvider, useValue: { currentUser, idToken } },
      ],
    });
    client = TestBed.inject(CustomHttpClient);
    CustomHttpClient.consumeLastApiErrorStatus();
  });

  afterEach(() => {
    vi.unstubAllGlobals();
    vi.useRealTimers();
    // Call counts and lastCall must not carry over into the next test.
    vi.clearAllMocks();
  });

  it('sends JSON with the version and the token of the signed-in user', async () => {
    answerWith(201, { data: { id: 7 } });
    const answer = await client.post<{ data: { id: number } }>({ url: URL, data: { plate: 'ABC1D23' } });

    expect(answer.data.data.id).toBe(7);
    expect(fetched.mock.lastCall?.[1]).toMatchObject({ method: 'POST', body: '{"plate":"ABC1D23"}' });
    // Compares the whole set, so an additional header would fail too. Headers lists its names in
    // lower case.
    expect(Object.fromEntries(sentHeaders())).toEqual({
      accept: 'application/json, text/plain, */*',
      authorization: 'Bearer the-token',
      'content-type': 'application/json',
      'x-vantro-version': '17.0.8',
    });
  });

  it('sends the request without a token when there is none to be had', async () => {
    answerWith(200, {});
    // A failed token must not fail the request, which goes out unsigned.
    idToken.mockRejectedValue(new Error('no network'));
    await client.get({ url: URL });
    expect(sentHeaders().has('Authorization')).toBe(false);
  });

  it('gives nobody the answer to a question of a user who has signed out', async () => {
    answerWith(200, { data: { cards: [] } });
    // Only the first look finds a user; later ones get undefined, as if the user had signed out
    // while the request was under way.
    currentUser.mockReturnValueOnce({ uid: 'ana' });
    await expect(client.get({ url: URL })).rejects.toThrow('signed out');
  });

  it('gives up on a connection that has died', async () => {
    // Takes the place of the timeout signal, so the test decides when time is up instead of
    // waiting.
    const patience = new AbortController();
    vi.spyOn(AbortSignal, 'timeout').mockReturnValue(patience.signal);
    // This fetch never answers; it only fails once its signal is aborted.
    fetched.mockImplementation(
      (_url, { signal } = {}) =>
        new Promise((_answer, fail) => signal?.addEventListener('abort', () => fail(new Error('timeout')))),
    );
    const answer = client.get({ url: URL });
    // The token is awaited before fetch is called. An abort before the listener is attached would
    // go unheard, and the answer would stay pending.
    await vi.waitFor(() => expect(fetched).toHaveBeenCalled());
    patience.abort();
    await expect(answer).rejects.toThrow('timeout');
  });

  it('leaves the type of a form to the browser, which knows its boundary', async () => {
    answerWith(200, {});
    await client.post({ url: URL, data: new FormData() });
    // A content type set by hand would lack the boundary that separates the form's parts.
    expect(sentHeaders().has('content-type')).toBe(false);
  });

  // A body that isn't valid JSON comes through as its plain text, both in a good answer and in a
  // thrown one.
  it.each(['<html>Bad gateway</html>', '', '{"data": [1, 2'])('survives the body "%s"', async (body) => {
    answerWith(200, body);
    expect((await client.get({ url: URL })).data).toBe(body);

    answerWith(502, body);
    await expect(client.get({ url: URL })).rejects.toMatchObject({ status: 502, data: body });
  });

  it('throws a refusal with nothing of the request in it, and reports it once', async () => {
    const log = vi.spyOn(TestBed.inject(ErrorLogRepository), 'storageError');
    const report = vi.spyOn(TestBed.inject(ErrorHandle), 'notifyUndefinedError');
    answerWith(404, { error: { internalCode: 72, message: 'Sem estadia' } });

    const thrown = await client.post({ url: URL, data: { cvv: '123' } }).catch((error: unknown) => error);

    // The exact list of keys proves that neither the request's body nor its headers, with the cvv
    // or the token, travel with the error.
    expect(Object.keys(thrown as object).sort()).toEqual(['data', 'headers', 'status', 'url']);
    expect(log).toHaveBeenCalledExactlyOnceWith(
      expect.objectContaining({ error: 'Mensagem de falha da Api: Sem estadia' }),
    );
    expect(report).toHaveBeenCalledOnce();
    expect(CustomHttpClient.consumeLastApiErrorStatus()).toEqual({ status: 404, prefix: 'A' });
    // Reading the status also clears it, so a second read finds nothing.
    expect(CustomHttpClient.consumeLastApiErrorStatus()).toBeUndefined();
  });

  it('neither logs nor reports a 401', async () => {
    const log = vi.spyOn(TestBed.inject(ErrorLogRepository), 'storageError');
    const report = vi.spyOn(TestBed.inject(ErrorHandle), 'notifyUndefinedError');
    answerWith(401, {});
    await expect(client.get({ url: URL })).rejects.toMatchObject({ status: 401 });

    expect(log).not.toHaveBeenCalled();
    expect(report).not.toHaveBeenCalled();
    // The status is still remembered, although the 401 leaves no trace in the log or the reports.
    expect(CustomHttpClient.consumeLastApiErrorStatus()).toEqual({ status: 401, prefix: 'A' });
  });

  // 3000 ms already counts as slow: 2900 tracks nothing, while 3000 and 3500 track both the
  // warning during the wait and the event at the end.
  it.each([
    [2900, []],
    [3000, ['[network]_slow_ongoing_response_detected', '[network]_slow_response_finished']],
    [3500, ['[network]_slow_ongoing_response_detected', '[network]_slow_response_finished']],
  ])('reports an answer after %i ms with %o', async (ms, events) => {
    // Faked before the request starts, so that the client's clock and the delayed answer move
    // together.
    vi.useFakeTimers();
    fetched.mockImplementation(
      () => new Promise((resolve) => setTimeout(() => resolve(new Response('{}')), ms)),
    );
    const answer = client.get({ url: URL });
    await vi.advanceTimersByTimeAsync(ms);
    await answer;

    expect(track.mock.calls.map(([event]: unknown[]) => event)).toEqual(events);
    // The closing event carries the full time, 3500 for the last case, and the address with its
    // query.
    if (events.length) expect(track).toHaveBeenLastCalledWith(events[1], { elapsedTime: ms, route: URL });
  });

  it('times an address anew after a request without an answer', async () => {
    vi.useFakeTimers();
    fetched.mockRejectedValueOnce(new TypeError('Failed to fetch'));
    await expect(client.get({ url: URL })).rejects.toThrow('Failed to fetch');
    // Had the failed request left its start time behind, the next one to the same address would
    // seem to have taken 5000 ms and be tracked as slow.
    await vi.advanceTimersByTimeAsync(5000);

    fetched.mockResolvedValueOnce(new Response('{}'));
    await client.get({ url: URL });
    expect(track).not.toHaveBeenCalled();
  });
});
