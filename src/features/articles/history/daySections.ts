import type { HistoryRecord } from './historyKinds';

/** A day's header, or with a record one of its rows. */
export type HistoryLine = { day: string; record?: HistoryRecord; isRuled?: boolean };

const dayOf = (record: HistoryRecord) => record.create_time_label ?? '';

/** The records under the headers of their days. No rule stands before a header or at the very end. */
export const daySections = (records: readonly HistoryRecord[], total: number): HistoryLine[] =>
  records.flatMap((record, place) => {
    const day = dayOf(record);
    const [before, next] = [records[place - 1], records[place + 1]];
    const row = { day, record, isRuled: (!next || dayOf(next) === day) && place !== total - 1 };
    return before && dayOf(before) === day ? [row] : [{ day }, row];
  });
