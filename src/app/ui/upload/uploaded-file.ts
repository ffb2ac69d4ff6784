/** A file that the user picked, whole. */
export interface UploadedFile {
  readonly blob: Blob;
  readonly name: string;
  /** In bytes, as the picker says. */
  readonly size: number;
  /** The media type: "image/png". */
  readonly type: string;
}
