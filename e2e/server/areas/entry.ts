/*
 * Serves what the app asks when it starts: a fixed version, one constant terms document and the
 * phone bound to the caller. The bindings live in a map inside the closure of `entry`, so building
 * the answers again starts with no phone bound. POST and PUT fill the map, and the two device GETs
 * read it.
 */
import type { Answers, Call } from '../answers.ts';
import { Refusal, callerOf } from '../answers.ts';

interface Device {
  readonly deviceId: string;
  readonly extraInfo: object;
}

const text = (title: string): string =>
  `<h2>${title}</h2>${'<p>O motorista concorda com as regras de cada estacionamento parceiro.</p>'.repeat(12)}`;

const document = {
  _id: 'terms-1',
  active: true,
  privacyText: text('Política de privacidade'),
  termsText: text('Termos de uso'),
  termsLink: 'https://www.vantro.example/termos',
};

/** What the app asks when it opens: its version, the terms and the phone. Every driver has accepted the terms. */
export const entry = (): Answers => {
  const devices = new Map<string, Device>();
  // Keeps one phone per caller: a second POST or PUT replaces the first instead of adding to it.
  const bind = (call: Call): void => {
    const { deviceId, extraInfo } = call.body as Device;
    devices.set(callerOf(call).id, { deviceId, extraInfo });
  };

  return {
    'GET /app/builds/versions/break': () => ({ version: '17.0.8' }),
    'GET /terms': () => [document],
    'GET /terms/users': (call) => ({ isMostRecentTermAccepted: callerOf(call) !== undefined }),
    'POST /terms/users': ({ body }) => {
      if ((body as { termId?: string }).termId !== document._id)
        throw new Refusal(404, 404, 'Termo inexistente');
    },
    'GET /devices': (call) => {
      const bound = devices.get(callerOf(call).id);
      return bound ? [{ ...bound, enable: true }] : [];
    },
    'GET /devices/:id': (call) => {
      const bound = devices.get(callerOf(call).id);
      // Before a binding, `isSameDevice` and `needsToCreateDevice` are both true. Once phone "a"
      // is bound, asking for "b" makes both false.
      return {
        isAbleToChange: true,
        isSameDevice: !bound || bound.deviceId === call.params['id'],
        needsToCreateDevice: !bound,
        details: bound,
      };
    },
    'POST /devices': bind,
    'PUT /devices': bind,
    'PATCH /devices': () => undefined,
  };
};
