import { appStorage } from '#/core/storage/appStorage';
import { storedJson } from '#/core/storage/storedJson';
import { isRecord } from '#/core/values/isRecord';
import type { ListFilterQuery } from '#/filters/types';
import type { ListKind } from './listKinds';

const keyOf = (kind: ListKind) => `${kind}Query`;

/** A section's filter on its way to the whole list. It lies on the device, since a login may come between. */
export const handOver = {
  write: (kind: ListKind, query: ListFilterQuery) =>
    void appStorage.setItem(keyOf(kind), JSON.stringify(query)),

  async read(kind: ListKind): Promise<ListFilterQuery | undefined> {
    const query = await storedJson(keyOf(kind));
    return isRecord(query) ? query : undefined;
  },

  remove: (kind: ListKind) => void appStorage.removeItem(keyOf(kind)).catch(() => {}),
};
