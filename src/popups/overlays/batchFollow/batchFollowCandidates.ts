import type { Id } from '#/api/catalogue/Id';
import { events } from '#/core/state/events';
import { appStorage } from '#/core/storage/appStorage';
import { clock } from '#/core/time/clock';
import type { BatchFollowCandidate } from './BatchFollowCandidate';

declare module '#/core/state/events' {
  interface AppEvents {
    /** Enough programmes have been read to offer a follow of all of them. */
    batchFollowReady: undefined;
  }
}

export const BATCH_FOLLOW_MIN_COUNT = 3;
export const BATCH_FOLLOW_MAX_DISPLAY = 10;
export const BATCH_FOLLOW_READY_EVENT = 'batchFollowReady';

export const PROGRAMME = 2;
export const READING_TIME = 5000;
const PAUSE = 7 * 24 * 3_600_000;

/** By user, until the app ends. */
const candidates = new Map<string, BatchFollowCandidate[]>();

type Visit = Omit<BatchFollowCandidate, 'id' | 'viewedAt'> & {
  id: Id;
  isFollow: boolean;
  /** The page shows the programme. */
  loaded: boolean;
  /** The student has touched the page. */
  hasInteraction: boolean;
  stayedMs: number;
  userKey: string;
  emitReady?: boolean;
};

type User = Partial<Record<'token' | 'id_guest' | 'id' | 'uid' | 'mobile', Id | null>>;

/** Whose candidates they are. Empty for guests, who are never asked. The token would end up in a storage key. */
export function batchFollowUserKey(info: User | null | undefined): string {
  if (!info?.token) return '';
  return String(info.id_guest || info.id || info.uid || info.mobile || '');
}

const safeKey = (userKey: string) => userKey.replace(/[^a-z\d]/gi, '') || 'guest';
const touchedKey = (userKey: string) => `batchFollowTouched${safeKey(userKey)}`;

/** Ids and types come as numbers and as texts. */
export const getBatchFollowItemKey = ({ type, id }: { type: Id; id: Id }) => `${type}-${id}`;

/** A visit of a programme's page counts when the student has really read it. */
export async function trackBatchFollowDetailView({
  isFollow,
  loaded,
  hasInteraction,
  stayedMs,
  userKey,
  emitReady = true,
  ...programme
}: Visit): Promise<void> {
  const { id, type, name, icon, qsRank } = programme;
  const isRead = loaded && hasInteraction && stayedMs >= READING_TIME;
  if (!isRead || isFollow || !userKey || type !== PROGRAMME || !id || !name) return;

  const viewed = { id: String(id), type, name, icon, qsRank, viewedAt: clock.now() };
  removeBatchFollowCandidates(userKey, [viewed]);
  setBatchFollowCandidates(userKey, [viewed, ...(candidates.get(safeKey(userKey)) ?? [])]);
  if (emitReady) await emitBatchFollowReadyIfNeeded(userKey);
}

/** The last one read comes first. */
export const getBatchFollowCandidates = (userKey: string): BatchFollowCandidate[] =>
  (candidates.get(safeKey(userKey)) ?? [])
    .filter(({ id, type, name }) => id && type === PROGRAMME && name)
    .sort((one, other) => other.viewedAt - one.viewedAt);

export function setBatchFollowCandidates(userKey: string, list: BatchFollowCandidate[]): void {
  candidates.set(safeKey(userKey), list);
}

export function removeBatchFollowCandidates(userKey: string, items: { type: Id; id: Id }[]): void {
  const gone = items.map(getBatchFollowItemKey);
  const list = candidates.get(safeKey(userKey)) ?? [];
  setBatchFollowCandidates(
    userKey,
    list.filter((candidate) => !gone.includes(getBatchFollowItemKey(candidate))),
  );
}

/** Each student is asked once in seven days. */
async function canShowBatchFollowModal(userKey: string): Promise<boolean> {
  if (!userKey) return false;
  const { value } = await appStorage.getItem(touchedKey(userKey));
  return !value || clock.now() - Number(value) >= PAUSE;
}

export async function markBatchFollowModalShown(userKey: string): Promise<void> {
  if (userKey) await appStorage.setItem(touchedKey(userKey), clock.now());
}

/** For testers: as if the student had never been asked. */
export async function clearBatchFollowModalLimit(userKey: string): Promise<void> {
  if (!userKey) return;
  candidates.delete(safeKey(userKey));
  await appStorage.removeItem(touchedKey(userKey));
}

async function emitBatchFollowReadyIfNeeded(userKey: string): Promise<void> {
  const isEnough = getBatchFollowCandidates(userKey).length >= BATCH_FOLLOW_MIN_COUNT;
  if (isEnough && (await canShowBatchFollowModal(userKey))) events.emit(BATCH_FOLLOW_READY_EVENT);
}
