import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { api } from '#/api/catalogue';
import { attachIntakes } from '#/cards/compare/attachIntakes';
import {
  type ComparisonAnswer,
  type Intake,
  isProgramme,
  type PkItem,
} from '#/cards/compare/records';
import { toast } from '#/core/toast/toast';
import { withData } from '#/core/values/withData';
import type { LoadingStatus } from '#/ui/loading/LoadingView';

export const MOST_PROGRAMMES = 5;
const ADD_COLUMN: PkItem = { id: 0 };

type Id = PkItem['id'];

export const isSameId = (one?: Id | null, other?: Id | null) => String(one) === String(other);
export const idsOf = (columns: readonly { id: Id }[]) => columns.map(({ id }) => id).join(',');

/** The programmes that the student compares. Hosted pages call the operations by name. */
export class PkStore {
  /** What was asked for last. */
  ids = '';
  pkList: readonly PkItem[] = [ADD_COLUMN];
  appTimeCompair: readonly Intake[] = [];
  /** Of the pinned column, which is the first. */
  fixedId: Id | null = null;
  loadingStatus: LoadingStatus = 'success';

  /** Counts the loads: only the newest one's answer is taken. */
  private turn = 0;
  /** Deleted, but in the table until the answer comes. */
  private leaving: readonly Id[] = [];

  constructor() {
    makeAutoObservable<this, 'turn' | 'leaving'>(
      this,
      { pkList: observableRef, appTimeCompair: observableRef, turn: false, leaving: false },
      { autoBind: true },
    );
  }

  get programmes() {
    return this.pkList.filter(isProgramme);
  }

  /** Answers whether the table now shows them. */
  async setPklistByIds(ids: string, showLoading = true, silentError = false): Promise<boolean> {
    const turn = ++this.turn;
    this.leaving = [];
    this.fixedId = null;
    this.ids = ids;
    if (showLoading) this.loadingStatus = 'loading';

    const { code, message, data } = withData(await api.compareIndex<ComparisonAnswer>({ ids }));
    if (turn !== this.turn) return false;
    runInAction(() => {
      this.leaving = [];
      if (code !== 0) {
        if (!silentError) this.loadingStatus = 'error';
        toast.text(message);
        return;
      }
      const { columns, intakes } = attachIntakes(data);
      const hasRoom = columns.length < MOST_PROGRAMMES;
      this.setPkList(hasRoom ? [...columns, ADD_COLUMN] : columns, intakes);
      // Pinned while the answer was on its way, and no longer the first.
      if (!isSameId(this.fixedId, columns[0]?.id)) this.fixedId = null;
      this.loadingStatus = 'success';
    });
    return code === 0;
  }

  /** Pins a column or lets it go; either way it becomes the first. */
  setItLeft(index: number) {
    const column = this.pkList[index];
    if (!column) return;
    this.fixedId = isSameId(this.fixedId, column.id) ? null : column.id;
    this.pkList = [column, ...this.pkList.filter((other) => other !== column)];
  }

  /** The others are loaded anew: their advantages and intakes depend on the company they are in. */
  deleteMajor(index: number) {
    const column = this.pkList[index];
    if (!column) return;
    const leaving = [...this.leaving, column.id];
    const staying = this.programmes.filter(({ id }) => !leaving.includes(id));
    if (staying.length > 0) {
      void this.setPklistByIds(idsOf(staying), false);
      this.leaving = leaving;
      return;
    }
    this.turn += 1;
    this.leaving = [];
    this.fixedId = null;
    this.pkList = [ADD_COLUMN];
  }

  addMajor(items: readonly PkItem[]) {
    this.pkList = this.pkList.concat(items);
  }

  setPkList(columns: readonly PkItem[], intakes: readonly Intake[] = []) {
    this.pkList = columns;
    this.appTimeCompair = intakes;
  }

  /** Clears the pin, and nothing else. */
  clearAll() {
    this.fixedId = null;
  }

  init() {
    this.turn += 1;
    this.leaving = [];
    this.fixedId = null;
    this.loadingStatus = 'success';
    this.setPkList([ADD_COLUMN]);
  }
}
