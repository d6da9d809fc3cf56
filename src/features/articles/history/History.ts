/*
 * Holds one kind of history at a time with the loader of its rows, and sends deletions. The kind
 * decides what is requested, where ids are read and which field a deletion names, so show sets it
 * before the load starts.
 */
import { makeAutoObservable, observableRef } from 'mobx';
import { api } from '#/api/catalogue';
import type { Fields } from '#/api/types';
import { toast } from '#/core/toast/toast';
import { PageLoader } from '#/ui/lists/PageLoader';
import { readPage, type ServerPage } from '#/ui/lists/readPage';
import { daySections } from './daySections';
import { type HistoryKind, type HistoryRecord, idOf } from './historyKinds';

async function sendDelete(fields: Fields) {
  const { code } = await api.historyDel(fields);
  if (code === 0) toast.info('删除成功');
  else toast.error('删除失败');
}

/** What a student has looked at, one kind at a time. Rows go at once, whatever the server will say. */
export class History {
  kind: HistoryKind;
  readonly list = new PageLoader<HistoryRecord, ServerPage<HistoryRecord>>({
    load: (page) => api.getMajorHistoryList({ page, type: this.kind.type }),
    read: readPage,
    onFail: 'goOn',
  });

  constructor(kind: HistoryKind) {
    this.kind = kind;
    // Kept by reference, the kind stays the very object from HISTORY_KINDS, which KindTabs looks
    // up by identity.
    makeAutoObservable(this, { kind: observableRef, list: false }, { autoBind: true });
  }

  get lines() {
    const { items, total, status } = this.list;
    return status === 'success' ? daySections(items, total) : [];
  }

  show(kind: HistoryKind) {
    this.kind = kind;
    this.list.show(kind.type);
  }

  async remove(record: HistoryRecord) {
    const id = idOf(this.kind, record);
    // Without its field the request would clear everything.
    if (!id) return toast.error('删除失败');
    // Every loaded row with this id goes, even if it stands under several days.
    this.list.edit((rows) => rows.filter((row) => idOf(this.kind, row) !== id));
    await sendDelete({ [this.kind.deleteField]: id });
  }

  async clear() {
    this.list.clear();
    await sendDelete({});
  }
}
