/*
 * Opens, closes and listens to the app's socket, reporting failures as Left values instead of
 * throwing. A flag records whether it is open, and a shared promise records that it is being
 * opened; listening requires the flag.
 */
import { Injectable, inject } from '@angular/core';
import { Observable } from 'rxjs';
import { Either, Left, Right } from '../either/either';
import { IdentityProvider } from '../identity/identity-provider';
import { AppSocket } from './app-socket';
import { SocketFailure } from './socket.failure';
import { SocketRepository } from './socket.repository';

@Injectable({ providedIn: 'root' })
export class ApiSocketRepository extends SocketRepository {
  private readonly identity = inject(IdentityProvider);
  private readonly socket = inject(AppSocket);
  private connected = false;
  /**
   * Present only while an attempt runs. Simultaneous callers share that attempt and its result.
   */
  private connecting?: Promise<Either<SocketFailure, void>>;

  override async connect(): Promise<Either<SocketFailure, void>> {
    if (this.connected) return Right();
    // Cleared on failure too, so that the next call tries afresh.
    this.connecting ??= this.open().finally(() => (this.connecting = undefined));
    return this.connecting;
  }

  /**
   * Waiting can't throw here, because a failed opening resolves to a Left.
   */
  override async disconnect(): Promise<Either<SocketFailure, void>> {
    await this.connecting; // else the connection would open after all
    this.connected = false;
    try {
      this.socket.disconnect();
      return Right();
    } catch {
      return Left(SocketFailure.failToDisconnect());
    }
  }

  override isConnected(): boolean {
    return this.connected;
  }

  override listenToEvent<Message>(eventName: string): Either<SocketFailure, Observable<Message>> {
    if (!this.connected) return Left(SocketFailure.notConnected());
    try {
      return Right(this.socket.fromEvent<Message>(eventName));
    } catch {
      return Left(SocketFailure.failToListenToAnEvent());
    }
  }

  private async open(): Promise<Either<SocketFailure, void>> {
    try {
      // Asked for at each opening, as tokens change; if this rejects, the socket isn't tried at
      // all.
      const token = await this.identity.idToken();
      if (token) this.socket.setAuth(token);
      await this.socket.connect();
      this.connected = true;
      return Right();
    } catch {
      this.connected = false;
      return Left(SocketFailure.failToConnect());
    }
  }
}
