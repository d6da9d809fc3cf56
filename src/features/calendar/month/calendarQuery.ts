/*
 * Decides, without side effects, what a user's action does to the calendar's query. `nextQuery`
 * returns the next query, the loads it calls for and perhaps a log entry; carrying these out is
 * left to the caller. The two field builders at the end turn a query into request fields, one
 * following the selected day and the other the shown month.
 */
import { From, type LogEntry } from '../calendarLog';
import { ALL_TYPES, CalendarKind } from '../records';
import { type CalendarPlace, type Day, monthOf, partsOf, today } from './days';

/** `shown` is what label and marks follow. It leaves the selected day only by a swipe of the folded calendar. */
export type CalendarQuery = CalendarPlace & { tab: number; type: string };

export type CalendarAction =
  | { kind: 'press' | 'pick' | 'swipe'; day: Day }
  | { kind: 'fold'; isExpanded: boolean }
  | { kind: 'view'; tab: number; isLogin: boolean }
  | { kind: 'filter'; type: string };

/** The record is made of the query as it was before. */
type Step = { query: CalendarQuery; loads: ('marks' | 'events')[]; record?: LogEntry };

export const firstQuery = (tab: number): CalendarQuery => ({
  tab,
  type: ALL_TYPES,
  selected: today(),
  shown: today(),
  isExpanded: false,
});

export function nextQuery(query: CalendarQuery, action: CalendarAction): Step {
  // Asks for both loads even if the change alters nothing, so pressing the selected day again
  // loads anew.
  const ask = (change: Partial<CalendarQuery>, record?: LogEntry): Step => ({
    query: { ...query, ...change },
    loads: ['marks', 'events'],
    record,
  });
  const select = (day: Day) => ({ selected: day, shown: day });
  // Moves the view but not the selection, so events stay as they are and marks load only for
  // another month.
  const show = (shown: Day, isExpanded: boolean): Step => ({
    query: { ...query, shown, isExpanded },
    loads: monthOf(shown) === monthOf(query.shown) ? [] : ['marks'],
  });

  switch (action.kind) {
    case 'press':
      return ask(select(action.day), { from: From.day, date: action.day });
    case 'pick':
      return ask(select(action.day), { from: From.picker, date: action.day });
    case 'swipe':
      if (action.day === query.shown) return { query, loads: [] };
      // An expanded turn selects the day it lands on; a folded one only looks ahead.
      return query.isExpanded ? ask(select(action.day)) : show(action.day, false);
    case 'fold':
      if (action.isExpanded === query.isExpanded) return { query, loads: [] };
      // Returns to the selected day: with 2024-03-05 selected and 2024-04-02 shown, March comes
      // back and its marks are loaded.
      return show(query.selected, action.isExpanded);
    case 'filter':
      return ask({ type: action.type }, { from: From.filter, event_select: action.type });
    case 'view': {
      const isOwn = action.tab === CalendarKind.own;
      const record = { from: isOwn ? From.ownView : From.publicView, date: today() };
      // Without a login the attempt is recorded, but the view stays.
      if (isOwn && !action.isLogin) return { query, loads: [], record };
      return ask({ ...select(today()), tab: action.tab, type: ALL_TYPES }, record);
    }
  }
}

/**
 * Number drops the leading zeros: '2024-03-05' is sent as '2024-3-5'.
 */
export const eventFields = ({ type, selected, tab }: CalendarQuery) => ({
  type: type || ALL_TYPES,
  day: selected.split('-').map(Number).join('-'),
  calendar_type: tab,
});

export function markFields({ type, shown, tab }: CalendarQuery) {
  const { year, month } = partsOf(shown);
  return { year, month, type: type || ALL_TYPES, calendar_type: tab };
}
