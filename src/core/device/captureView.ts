import type { captureRef } from 'react-native-view-shot';

/** A reference to the view. */
export type CaptureTarget = Parameters<typeof captureRef>[0];

type Options = { format?: 'png' | 'jpg'; quality?: number; width?: number; height?: number };

/** A picture of a view: a file's address, in browsers a data address. Null when it can't be taken. */
export async function captureView(
  ref: CaptureTarget,
  { format = 'png', quality = 1, ...size }: Options = {},
): Promise<string | null> {
  try {
    const { captureRef } = await import('./captureRef');
    return await captureRef(ref, { format, quality, ...size });
  } catch {
    return null;
  }
}
