/*
 * Runs the socket repository against a real Socket.IO server on this machine; only the identity
 * provider is mocked. Each test gets a fresh server and points the shared environment at it, so
 * the address must be put back afterwards.
 */
import { AddressInfo } from 'node:net';
import { TestBed } from '@angular/core/testing';
import { Server } from 'socket.io';
import { environment } from '../environment/environment';
import { IdentityProvider } from '../identity/identity-provider';
import { ApiSocketRepository } from './api-socket.repository';
import { SocketFailureType } from './socket.failure';

const { url } = environment.socket;

describe('ApiSocketRepository', () => {
  let server: Server;
  let socket: ApiSocketRepository;
  const idToken = vi.fn<() => Promise<string | undefined>>();

  beforeEach(async () => {
    // Port 0 lets the system pick a free one, which is read back below.
    server = new Server(0, { path: '/socket' });
    const { port } = server.httpServer.address() as AddressInfo;
    Object.assign(environment.socket, { url: `http://localhost:${port}` });
    TestBed.configureTestingModule({ providers: [{ provide: IdentityProvider, useValue: { idToken } }] });
    socket = TestBed.inject(ApiSocketRepository);
  });

  afterEach(async () => {
    Object.assign(environment.socket, { url });
    // The client leaves before the server closes, so that it doesn't see a lost connection.
    await socket.disconnect();
    await server.close();
  });

  it('connects once, with the token of the moment, and hears the events that it listens to', async () => {
    const handshakes: unknown[] = [];
    server.on('connection', (client) => {
      handshakes.push([client.handshake.auth['authorization'], client.conn.transport.name]);
      // The delay gives the test time to subscribe; an event emitted before that would be lost.
      setTimeout(() => client.emit('CLIENT_PIX_PAID', { type: 'single-stay' }), 20);
    });
    idToken.mockResolvedValue('first');

    await socket.connect();
    await socket.connect();
    const heard = new Promise((resolve) => {
      socket.listenToEvent('CLIENT_PIX_PAID').ifRight((messages) => messages.subscribe(resolve));
    });
    expect(await heard).toEqual({ type: 'single-stay' });

    await socket.disconnect();
    idToken.mockResolvedValue('second');
    await socket.connect();
    // The server can record a handshake a little later than the client's call returns. Exactly two
    // entries also prove that the repeated connect above opened nothing.
    await vi.waitFor(() => expect(handshakes).toHaveLength(2));
    expect(handshakes).toEqual([
      ['Bearer first', 'websocket'],
      ['Bearer second', 'websocket'],
    ]);
  });

  it('stays closed for who left while it was being opened', async () => {
    idToken.mockResolvedValue('token');

    // Deliberately not awaited, so that the disconnect arrives while the connection is still being
    // opened.
    void socket.connect();
    await socket.disconnect();
    // Leaves time for a late connection to show up, if there were one.
    await new Promise((resolve) => setTimeout(resolve, 50));

    expect(socket.isConnected()).toBe(false);
    expect((await server.fetchSockets()).length).toBe(0);
  });

  it('has nothing to listen to without a connection, and none without an answer about the token', async () => {
    // The rejection must come back as a Left, not as a thrown error.
    idToken.mockRejectedValue(new Error('no network'));
    const connected = await socket.connect();
    const listening = socket.listenToEvent('CLIENT_PIX_PAID');

    expect(connected.isLeft() && connected.extract().type).toBe(SocketFailureType.failToConnect);
    expect(socket.isConnected()).toBe(false);
    expect(listening.isLeft() && listening.extract().type).toBe(SocketFailureType.notConnected);
  });
});
