/*
 * Puts one HTTP server and a socket server on the same port and answers from a table of rows.
 * `handle` lets `read` turn a request into a call and find its row, records the call, applies the
 * faults that are due and then sends what the row answers. A thrown `Refusal` becomes an error
 * answer with its status. `reset` builds the table and the state behind it anew, and the
 * constructor needs it to have any rows at all. Calls under the control address are neither
 * recorded nor struck by faults.
 */
import type { IncomingMessage, ServerResponse } from 'node:http';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { setTimeout as wait } from 'node:timers/promises';
import { Server as SocketServer } from 'socket.io';
import type { Answer, Answers, Call } from './answers.ts';
import { Refusal } from './answers.ts';
import { areas } from './areas.ts';
import type { Fault } from './faults.ts';
import { Faults } from './faults.ts';
import { Identity } from './identity.ts';

/** Under this address the server is steered while it runs. */
export const CONTROL = '/test-server/';

interface Row {
  readonly method: string;
  readonly pattern: URLPattern;
  readonly answer: Answer;
}

/**
 * Splits keys such as "GET /park" at the space into method and path pattern, keeping their order.
 * `bodyOf` wraps the result of each answer and by default leaves it as it is.
 */
const rowsOf = (answers: Answers, bodyOf = (answer: unknown): unknown => answer): Row[] =>
  Object.entries(answers).map(([address, answer]) => {
    const [method = '', pathname] = address.split(' ');
    return { method, pattern: new URLPattern({ pathname }), answer: (call) => bodyOf(answer(call)) };
  });

/**
 * The areas and the answers of a journey go out under `data`; the identity provider and the
 * control calls go out bare.
 */
const inData = (data: unknown): unknown => ({ data });

const noAnswer: Answer = ({ method, path }) => {
  throw new Refusal(404, 404, `Nothing in e2e/server/areas answers ${method} ${path}`);
};

/**
 * The type is compared by its beginning, so a charset after it does no harm. An empty JSON body
 * becomes null, since `JSON.parse` throws on an empty string, and a body of another type stays
 * text.
 */
function parse(body: string, type = ''): unknown {
  if (type.startsWith('application/json')) return JSON.parse(body || 'null');
  if (type.startsWith('application/x-www-form-urlencoded')) {
    return Object.fromEntries(new URLSearchParams(body));
  }
  return body;
}

/** The backend, the identity provider and the real-time server in one, for journeys and for trying the app by hand. */
export class Backend {
  identity = new Identity();
  /** What it was asked, oldest first; a real-time connection counts as a call of "/socket". */
  calls: Call[] = [];
  private faults = new Faults();
  private rows: Row[] = [];

  /**
   * These functions read `this.identity` and `this.calls` when they are called, so they follow the
   * new objects that `reset` puts in place.
   */
  private readonly control: Answers = {
    [`GET ${CONTROL}calls`]: () => this.calls,
    [`POST ${CONTROL}accounts`]: ({ body }) => {
      const { email, password } = body as { email: string; password: string };
      return this.identity.add(email, password);
    },
    [`POST ${CONTROL}faults`]: ({ body }) => this.misbehave(body as Fault),
    [`POST ${CONTROL}messages`]: ({ body }) => {
      const { event, message } = body as { event: string; message: unknown };
      this.send(event, message);
    },
    [`POST ${CONTROL}reset`]: () => this.reset(),
  };

  private readonly http = createServer((request, response) => void this.handle(request, response));
  private readonly sockets = new SocketServer(this.http, { path: '/socket', cors: { origin: true } });

  constructor() {
    this.reset();
    this.sockets.on('connection', ({ handshake: { auth, headers } }) => {
      // The token of a real-time connection comes in the handshake's `auth`, not in a header.
      const caller = this.identity.withToken(auth['authorization']);
      this.calls.push({ method: 'GET', path: '/socket', query: {}, params: {}, headers, body: auth, caller });
    });
  }

  /** Listens on this port or, without one, on any that is free; gives the port. */
  async start(port = 0): Promise<number> {
    // A port that cannot be opened is reported through the error event, so without this listener
    // the promise would not reject.
    await new Promise<void>((resolve, reject) => {
      this.http.once('error', reject).listen(port, '127.0.0.1', resolve);
    });
    // Port 0 lets the system choose, so the real number is known only after listening.
    return (this.http.address() as AddressInfo).port;
  }

  async stop(): Promise<void> {
    // Connections kept alive would otherwise hold up the closing of the server.
    this.http.closeAllConnections();
    await this.sockets.close();
  }

  /** Forgets everything that it was told. */
  reset(): void {
    // The new identity must come before the rows, which take their answers from it.
    this.identity = new Identity();
    this.calls = [];
    this.faults = new Faults();
    // The first match wins, so this order is also the precedence. Calling each `area()` again is
    // what empties its state.
    this.rows = [
      ...rowsOf(this.control),
      ...rowsOf(this.identity.answers),
      ...areas.flatMap((area) => rowsOf(area(), inData)),
    ];
    this.sockets.disconnectSockets();
  }

  /** Answers so instead, until the next reset. */
  answer(answers: Answers): void {
    // Put in front, these rows win over the existing ones, and a later call of `answer` wins over
    // an earlier one.
    this.rows.unshift(...rowsOf(answers, inData));
  }

  misbehave(fault: Fault): void {
    this.faults.add(fault);
  }

  /** Sends a real-time message to everybody who is connected. */
  send(event: string, message: unknown): void {
    this.sockets.emit(event, message);
  }

  private async handle(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const { origin = '*', 'access-control-request-headers': wanted = '*' } = request.headers;
    response.setHeader('access-control-allow-origin', origin);
    response.setHeader('access-control-allow-headers', wanted);
    response.setHeader('access-control-allow-methods', 'GET, POST, PUT, PATCH, DELETE');
    // A browser's preflight ends here, so it is neither recorded nor struck by a fault.
    if (request.method === 'OPTIONS') return void response.writeHead(204).end();

    const send = (status: number, body: unknown): void => {
      response.writeHead(status, { 'content-type': 'application/json' }).end(JSON.stringify(body));
    };
    try {
      const { call, answer } = await this.read(request);
      if (!call.path.startsWith(CONTROL)) {
        this.calls.push(call);
        // The delay comes first and is combined with the others: a fault can wait and then hang up
        // or give a status. Hanging up wins over a status. In both cases the row's answer is never
        // run, so its state stays unchanged.
        const { delayMs, hangUp, status } = this.faults.strike(call.path);
        await wait(delayMs);
        if (hangUp) return void request.socket.destroy();
        if (status) return void response.writeHead(status).end();
      }
      // The result is not awaited, so an answer must give its value directly. One that gives
      // nothing becomes an empty object.
      send(200, answer(call) ?? {});
    } catch (error) {
      if (!(error instanceof Refusal)) console.error(error);
      // An error without a status, such as broken JSON in the body, is printed above and answered
      // with 500.
      const { status = 500, internalCode, message } = error as Refusal;
      send(status, { error: { internalCode, message } });
    }
  }

  private async read(request: IncomingMessage): Promise<{ call: Call; answer: Answer }> {
    const { method = 'GET', headers } = request;
    // The request carries only a path, and `URL` needs a base to read it.
    const { pathname, searchParams } = new URL(request.url ?? '/', 'http://localhost');
    const row = this.rows.find((row) => row.method === method && row.pattern.test({ pathname }));
    const call = {
      method,
      path: pathname,
      query: Object.fromEntries(searchParams),
      params: row?.pattern.exec({ pathname })?.pathname.groups ?? {},
      headers,
      body: parse(await text(request), headers['content-type']),
      caller: this.identity.withToken(headers.authorization),
    };
    // A call that no row matches still gets an answer function, so it is recorded and can meet
    // faults before the 404.
    return { call, answer: row?.answer ?? noAnswer };
  }
}
