import { api } from '#/api/catalogue';

/** Where a record comes from. */
export const From = {
  screen: 1,
  viewAllSheet: 2,
  publicView: 3,
  ownView: 4,
  picker: 5,
  day: 6,
  viewAll: 7,
  follow: 8,
  unfollow: 9,
  filter: 10,
  followedEntry: 11,
  editTypes: 12,
} as const;

export const ENTERED = { log_type: 1, action_type: 1 } as const;
export const LEFT = { log_type: 1, action_type: 2 } as const;

/** What happened. Without `log_type` and `action_type` it is an operation. */
export type LogEntry = {
  from: number;
  log_type?: number;
  action_type?: number;
  event_type?: number | string;
  major_id?: number | null;
  univ_col_id?: number | null;
  date?: string;
  event_select?: string;
};

/** A record that carries the calendar's day, view and filter. The request's sign depends on the fields' order. */
export function calendarRecord(
  entry: LogEntry,
  { selected, tab, type }: { selected: string; tab: number; type: string },
) {
  const date = entry.date || selected;
  return {
    log_type: entry.log_type ?? 2,
    from: entry.from,
    action_type: entry.action_type ?? 3,
    event_type: entry.event_type || 0,
    major_id: entry.major_id ?? '',
    univ_col_id: entry.univ_col_id ?? '',
    date_choose: date,
    time_select: date,
    calendar_type: tab,
    event_select: entry.event_select || type,
  };
}

/** A record without day and filter. The server knows these in another order of fields. */
export const logDirectly = (calendar_type: number, entry: LogEntry) =>
  void api.addCalendarLog({
    log_type: entry.log_type ?? 2,
    calendar_type,
    from: entry.from,
    action_type: entry.action_type ?? 3,
    event_type: entry.event_type ?? 0,
    major_id: entry.major_id ?? null,
    univ_col_id: entry.univ_col_id ?? null,
    date_choose: '',
    time_select: '',
    event_select: '',
  });
