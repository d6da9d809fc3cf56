/** What turns a view that nobody sees into a picture. */
export type PictureHandle = {
  /** A PNG file's address, in browsers a data address. Null when it can't be taken. */
  getImageUri(): Promise<string | null>;
};
