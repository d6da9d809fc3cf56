/*
 * Keeps a short list of chosen classes in the app's storage under one key. Reads and adds share
 * one queue, so the read and the write of an add are not split by another one, and each add builds
 * on the list that the last one stored.
 */
import { appStorage } from '#/core/storage/appStorage';
import { storedJson } from '#/core/storage/storedJson';
import { oneAtATime } from '#/core/time/oneAtATime';
import { isRecord } from '#/core/values/isRecord';
import type { ChosenClass } from '#/filters/panels/majors/classes';

const KEY = 'SchoolMajorHistory';
const KEPT = 4;

const inTurn = oneAtATime();

async function read(): Promise<ChosenClass[]> {
  const entries = await storedJson(KEY);
  // Anything stored that is no array counts as an empty history, and entries that are no records
  // are dropped.
  return Array.isArray(entries)
    ? (entries.filter((entry) => isRecord(entry)) as ChosenClass[])
    : [];
}

/** The classes that were last chosen in any university's list, newest first. */
export const classHistory = {
  read: () => inTurn(read),
  add: (chosen: readonly ChosenClass[]) =>
    inTurn(async () => {
      // Calls the plain read, not classHistory.read: that one would wait in the queue for the turn
      // that is running here, which would never end. A class chosen again leaves its old place and
      // moves to the front.
      const older = (await read()).filter((entry) => !chosen.some(({ id }) => id === entry.id));
      // The cut comes after the joining, so the oldest go first. If more than KEPT are chosen at
      // once, the last of them are lost too.
      const history = [...chosen, ...older].slice(0, KEPT);
      await appStorage.setItem(KEY, JSON.stringify(history));
      return history;
    }),
};
