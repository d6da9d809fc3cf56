import type { LocalFile } from './filePart';

/** Browsers send bytes, not addresses. */
export async function filePart({ uri, name, type }: LocalFile): Promise<Blob> {
  const response = await fetch(uri);
  return new File([await response.blob()], name, { type });
}
