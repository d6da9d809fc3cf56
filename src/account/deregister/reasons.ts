export type Reason = { id: number; name: string };

/** For as long as the server hasn't told its own. */
export const REASONS: readonly Reason[] = [
  { id: 1, name: '有其他常用账号' },
  { id: 2, name: '没有我想申请的地区' },
  { id: 3, name: '不需要留学了' },
  { id: 4, name: '已经签约了其他留学机构' },
  { id: 5, name: '不想接受营销信息' },
  { id: 6, name: '隐私考虑' },
];

/** The reason that the student writes. */
export const OTHER = 99;

/** `id` is 0 while nothing is chosen. */
export type Choice = { id: number; text: string };

export const NO_CHOICE: Choice = { id: 0, text: '' };

/** A second press takes the choice back. What was written belongs to no other reason. */
export const choose = (before: Choice, id: number): Choice => ({
  id: before.id === id ? 0 : id,
  text: '',
});

export const write = (before: Choice, text: string): Choice => ({
  id: text ? OTHER : before.id,
  text,
});

/** What the server is told, in the order in which it is signed. */
export const reasonFields = ({ id, text }: Choice, reasons: readonly Reason[]) => ({
  dere_reason_num: id || '',
  dere_reason: id === OTHER ? text : (reasons.find((reason) => reason.id === id)?.name ?? ''),
});
