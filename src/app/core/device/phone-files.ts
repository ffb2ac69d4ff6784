/** A photo or video that the user picked. The phone gives its place, a browser its bytes. */
export interface PickedMedia {
  readonly name: string;
  /** In bytes. */
  readonly size: number;
  /** The media type: "image/png". */
  readonly type: string;
  readonly path?: string;
  readonly blob?: Blob;
}

/** The user's photos and videos. */
export abstract class PhoneFiles {
  /** May the app read what the user picks? */
  abstract canRead(): Promise<boolean>;
  abstract askToRead(): Promise<void>;
  /** Opens the gallery; fails when the user leaves it without a choice. */
  abstract pickMedia(): Promise<PickedMedia[]>;
  abstract read(file: PickedMedia): Promise<Blob>;
}
