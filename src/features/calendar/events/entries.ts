import {
  type CalendarEvent,
  type CalendarEventType,
  CalendarKind,
  COMPETITION,
  INTERNSHIP,
} from '../records';

/** The entries of one type on one day. */
export type EventList = { type: number; entries: readonly CalendarEvent[] };

export const typeName = (options: readonly CalendarEventType[], type: number) =>
  options.find(({ id }) => Number(id) === type)?.name ?? '';

export function tintOf(type: number) {
  if (type === COMPETITION) return { ground: '#E4FCFB', title: '#19435B' };
  if (type === INTERNSHIP) return { ground: '#FFF3F3', title: '#5B191E' };
  return { ground: '#ECF1FE', title: '#1C387A' };
}

/** A school's programmes or a company's jobs. */
export const itemCount = ({ majors, jobs }: CalendarEvent) => (majors ?? jobs)?.length ?? 0;

/** Whether a card shows its entries, or only their summary. */
export function showsInFull({ type, entries }: EventList, tab: number) {
  if (type === COMPETITION) return entries.length === 1;
  if (type !== INTERNSHIP && tab === CalendarKind.own) return true;
  return entries.length === 1 && entries.every((entry) => itemCount(entry) === 1);
}

/** The pieces of the summary line. Its counts stay numbers, since they are drawn larger. */
export function summaryOf({ type, entries }: EventList): (string | number)[] {
  const count = entries.length;
  if (type === COMPETITION) return [`${entries[0]?.name ?? ''}等${count}个竞赛`];
  const names = entries.slice(0, 2).map((entry) => entry.univ_name ?? entry.company_name ?? '');
  const items = entries.reduce((sum, entry) => sum + itemCount(entry), 0);
  const [unit, itemUnit] = type === INTERNSHIP ? ['个公司', '岗位'] : ['所学校', '专业'];
  return [
    `${names.join('、')}${count > 2 ? '等' : ''}`,
    count,
    `${unit}共`,
    items,
    `个${itemUnit}`,
  ];
}

export const withFollow = (entries: EventList['entries'], id: number, follow_status: boolean) =>
  entries.map((school) => ({
    ...school,
    majors: school.majors?.map((one) => (one.id === id ? { ...one, follow_status } : one)),
  }));
