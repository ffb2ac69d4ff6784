/*
 * Plays the part of a socket in memory. One subject carries the told events, a flag opened by
 * connect and closed by disconnect gates them, and listenToEvent hands out a view of that subject
 * narrowed to one event name.
 */
import { Injectable } from '@angular/core';
import { Observable, Subject, filter, map } from 'rxjs';
import { Either, Right } from '../../core/either/either';
import { SocketFailure } from '../../core/socket/socket.failure';
import { SocketRepository } from '../../core/socket/socket.repository';

/** No connection: the other stubs say through `tell` what the backend would tell by itself. */
@Injectable({ providedIn: 'root' })
export class FakeSocketRepository extends SocketRepository {
  private readonly messages = new Subject<{ eventName: string; message: unknown }>();
  private connected = false;

  /** Reaches whoever listens while connected. */
  tell(eventName: string, message: unknown): void {
    // An event told before connect or after disconnect is dropped, not queued: the subject replays
    // nothing to later subscribers.
    if (this.connected) this.messages.next({ eventName, message });
  }

  override async connect(): Promise<Either<SocketFailure, void>> {
    this.connected = true;
    return Right();
  }

  override async disconnect(): Promise<Either<SocketFailure, void>> {
    this.connected = false;
    return Right();
  }

  override isConnected(): boolean {
    return this.connected;
  }

  /**
   * Listening needs no connection. Disconnecting does not complete the stream, so a subscriber
   * hears events again after a new connect.
   */
  override listenToEvent<Message>(eventName: string): Either<SocketFailure, Observable<Message>> {
    return Right(
      this.messages.pipe(
        filter((told) => told.eventName === eventName),
        map((told) => told.message as Message),
      ),
    );
  }
}
