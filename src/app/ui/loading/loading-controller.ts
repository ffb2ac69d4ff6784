/** The blocking overlay around a call to the backend. There is one at a time, whoever asked for it. */
export abstract class LoadingController {
  /** Resolves once the overlay is on screen; changes nothing when there is one already. */
  abstract createLoading(message: string): Promise<void>;
  /** Removes the overlay, if there is one, without waiting for its closing animation. */
  abstract destroyLoading(): Promise<void>;
}
