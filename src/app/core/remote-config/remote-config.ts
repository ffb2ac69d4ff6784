/** Values that are published for the app and reach it without a new release. */
export abstract class RemoteConfig {
  /** Fetches what is published now; reads give what the last fetch brought. */
  abstract refresh(): Promise<void>;
  /** False for a key that was never published. */
  abstract getBoolean(key: string): Promise<boolean>;
  /** Empty for a key that was never published. */
  abstract getText(key: string): Promise<string>;
}
