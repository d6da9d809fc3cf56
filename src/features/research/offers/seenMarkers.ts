import type { Id } from '#/api/catalogue/Id';
import { appStorage } from '#/core/storage/appStorage';
import { storedJson } from '#/core/storage/storedJson';
import { oneAtATime } from '#/core/time/oneAtATime';

/** The server changes a category's marker when it has something new. */
export type Marker = Id | null | undefined;

const KEY = 'checkId';
const inTurn = oneAtATime();

const NONE_SEEN: readonly Marker[] = ['', '', ''];

/** By the category's place: the marker that it had when its tab was last tapped. */
export async function readSeenMarkers(): Promise<readonly Marker[]> {
  const markers = await storedJson(KEY);
  return Array.isArray(markers) ? markers : NONE_SEEN;
}

/** Reads first, so that a tap before the page's own read costs the other categories nothing. */
export const storeSeenMarker = (index: number, marker: Marker) =>
  inTurn(async () => {
    const markers = [...(await readSeenMarkers())];
    markers[index] = marker;
    await appStorage.setItem(KEY, JSON.stringify(markers));
  });

export const hasNews = (index: number, seen: readonly Marker[], markers: readonly Marker[]) =>
  // biome-ignore lint/suspicious/noDoubleEquals: 7 is "7", "" is 0, and a hole comes back as null
  index > 0 && seen[index] != markers[index];
