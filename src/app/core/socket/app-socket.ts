/*
 * Keeps one lazily made Socket.IO client and hands its events out as Observables. The token given
 * to setAuth reaches the client in connect, so it has to be set before that call; fromEvent needs
 * a connect that has got past its import.
 */
import { Injectable } from '@angular/core';
import { Observable, fromEventPattern } from 'rxjs';
import type { Socket } from 'socket.io-client';
import { environment } from '../environment/environment';

/** The app's one Socket.IO connection. Its client is fetched with the first `connect`. */
@Injectable({ providedIn: 'root' })
export class AppSocket {
  private socket?: Socket;
  private auth: { authorization?: string } = {};

  /** Goes into the next handshake. */
  setAuth(token: string): void {
    this.auth = { authorization: `Bearer ${token}` };
  }

  async connect(): Promise<void> {
    const { io } = await import('socket.io-client');
    // Made once and kept through a disconnect, so listeners stay on the same object. With
    // autoConnect off, auth is in place before the handshake.
    this.socket ??= io(environment.socket.url, {
      autoConnect: false,
      transports: ['websocket'],
      path: '/socket',
    });
    this.socket.auth = this.auth;
    this.socket.connect();
  }

  disconnect(): void {
    this.socket?.disconnect();
  }

  fromEvent<Message>(eventName: string): Observable<Message> {
    const { socket } = this;
    if (!socket) throw new Error('There is no socket before the first connection');
    return fromEventPattern<Message>(
      (listener) => socket.on(eventName, listener),
      (listener) => socket.off(eventName, listener),
    );
  }
}
