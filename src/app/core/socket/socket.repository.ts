import { Observable } from 'rxjs';
import { Either } from '../either/either';
import { SocketFailure } from './socket.failure';

/** What the backend tells by itself, while somebody listens. Whoever has their answer disconnects. */
export abstract class SocketRepository {
  /** Opens the one connection; the server's acceptance isn't waited for. */
  abstract connect(): Promise<Either<SocketFailure, void>>;
  abstract disconnect(): Promise<Either<SocketFailure, void>>;
  /** Whether a connection has been asked for. */
  abstract isConnected(): boolean;
  /** The messages of an event, from now on. */
  abstract listenToEvent<Message>(eventName: string): Either<SocketFailure, Observable<Message>>;
}
