import { ClickTypes } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import type { MajorListRow } from '#/cards/programmes/MajorListRow';
import type { ArticleRecord, CaseRecord, UnivListRow } from '#/cards/records';
import type { ScreenName } from '#/navigation/addressTo';
import type { Consultant } from '#/ui/detail/useConsult';

/** A consultant whom the server offers with a result. */
export type BoothAdviser = Consultant & {
  desc?: string | null;
  tag?: readonly string[] | null;
  help_count?: number | null;
};

export type Rows = {
  univ: UnivListRow & { booth_adviser?: BoothAdviser | null };
  major: MajorListRow;
  case: CaseRecord;
  info: ArticleRecord;
};

export type ListKind = keyof Rows;

export const LIST_KINDS = ['univ', 'major', 'case', 'info'] as const;

type Facts<Row> = {
  /** Its number among the sections, in addresses and in records. */
  type: number;
  word: string;
  /** So many rows stand among all results. */
  shown: number;
  idOf: (row: Row) => Id;
  /** What a row opens, and the record of that. */
  route: ScreenName;
  click: number;
};

const idOf = ({ id }: { id: Id }) => id;

export const KINDS: { [Kind in ListKind]: Facts<Rows[Kind]> } = {
  univ: { type: 1, word: '学校', shown: 3, idOf, route: 'univ', click: ClickTypes.UnivDetail },
  major: { type: 2, word: '专业', shown: 20, idOf, route: 'major', click: ClickTypes.MajorDetail },
  case: {
    type: 3,
    word: '案例',
    shown: 10,
    idOf: ({ id_news }) => id_news,
    route: 'case',
    click: ClickTypes.CaseDetail,
  },
  info: {
    type: 4,
    word: '资讯',
    shown: 10,
    idOf,
    route: 'article',
    click: ClickTypes.ArticleDetail,
  },
};

export const kindOf = (type: unknown) =>
  LIST_KINDS.find((kind) => KINDS[kind].type === Number(type));

/** One value for each kind. */
export const byKind = <Value>(make: (kind: ListKind) => Value): Record<ListKind, Value> => ({
  univ: make('univ'),
  major: make('major'),
  case: make('case'),
  info: make('info'),
});
