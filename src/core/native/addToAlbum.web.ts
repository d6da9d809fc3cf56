/*
 * Fetches the picture whole and hands it to the browser as a file, through a link that is never
 * put on the page.
 */
import { clock } from '#/core/time/clock';

/** Browsers have no album, so the picture is downloaded. */
export async function addToAlbum(picture: string): Promise<boolean> {
  const response = await fetch(picture);
  if (!response.ok) throw new Error(`${picture}: ${response.status}`);
  const content = await response.blob();
  // "image/svg+xml" gives "svg"; a type that is no image gives "png".
  const extension = /^image\/(\w+)/.exec(content.type)?.[1] ?? 'png';
  const link = document.createElement('a');
  link.href = URL.createObjectURL(content);
  link.download = `${clock.now()}.${extension}`;
  link.click();
  // The address must outlive the click, since the browser may still be reading from it.
  clock.after(60_000, () => URL.revokeObjectURL(link.href));
  return true;
}
