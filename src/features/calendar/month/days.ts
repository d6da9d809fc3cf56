import { formatDate } from '#/core/time/formatDate';

/** "2024-03-05", by the device's clock. Such texts sort as their days do. */
export type Day = string;

export function partsOf(day: Day) {
  const [year = 0, month = 1, date = 1] = day.split('-').map(Number);
  return { year, month, date };
}

/** A month or date beyond its range carries over. */
export const dayAt = (year: number, month: number, date: number): Day =>
  formatDate('yyyy-MM-dd', new Date(year, month - 1, date));

export const today = (): Day => formatDate();

export const monthOf = (day: Day) => day.slice(0, 7);

function addDays(day: Day, count: number) {
  const { year, month, date } = partsOf(day);
  return dayAt(year, month, date + count);
}

/** The first day of its month, or of one so many later. */
function firstOfMonth(day: Day, later = 0) {
  const { year, month } = partsOf(day);
  return dayAt(year, month + later, 1);
}

/** Sunday is 0. */
function weekdayOf(day: Day) {
  const { year, month, date } = partsOf(day);
  return new Date(year, month - 1, date).getDay();
}

const sundayOf = (day: Day) => addDays(day, -weekdayOf(day));

export function weekOf(day: Day): Day[] {
  const sunday = sundayOf(day);
  return Array.from({ length: 7 }, (_, weekday) => addDays(sunday, weekday));
}

/** Always six weeks. */
export const monthGrid = (day: Day): Day[][] =>
  Array.from({ length: 6 }, (_, week) => weekOf(addDays(firstOfMonth(day), 7 * week)));

const FIRST_YEAR = 2020;

/** What calendar and picker reach. Applications run a year ahead. */
export function calendarYears(): number[] {
  const last = Math.max(2025, partsOf(today()).year + 1);
  return Array.from({ length: last - FIRST_YEAR + 1 }, (_, index) => FIRST_YEAR + index);
}

export const calendarBounds = () => ({
  first: `${FIRST_YEAR}-01-01`,
  last: `${calendarYears().at(-1)}-12-31`,
});

export type CalendarPlace = { shown: Day; selected: Day; isExpanded: boolean };

/** The day that stands for the page before (-1) or after (1) the shown one; null beyond the bounds. */
export function dayAfterTurn({ shown, selected, isExpanded }: CalendarPlace, step: number) {
  const { first, last } = calendarBounds();
  const aim = isExpanded
    ? firstOfMonth(shown, step)
    : addDays(sundayOf(shown), 7 * step + weekdayOf(selected));
  const [, day = aim] = [first, aim, last].sort();
  const pageOf = isExpanded ? monthOf : sundayOf;
  return pageOf(day) === pageOf(shown) ? null : day;
}

/** A month that ends on a Saturday counts a week more than it has, and December is always tall. */
export function panelHeight({ selected, isExpanded }: Omit<CalendarPlace, 'shown'>) {
  if (!isExpanded) return 110;
  const { date: length, month } = partsOf(addDays(firstOfMonth(selected, 1), -1));
  const weeks = 1 + Math.floor((weekdayOf(firstOfMonth(selected)) + length) / 7);
  return weeks === 5 && month !== 12 ? 290 : 335;
}
