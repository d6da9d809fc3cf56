/*
 * Picks the row component for a kind and hands it the remaining props unchanged, so the lists need
 * not know how each kind is drawn.
 */
import type { ComponentType } from 'react';
import { ArticleItemV2 } from '#/cards/articles/ArticleItemV2';
import { CaseItemV2 } from '#/cards/cases/CaseItemV2';
import type { ListKind, Rows } from '../store/listKinds';
import { MajorItem } from './MajorItem';
import type { ResultRowProps } from './ResultRowProps';
import { UnivItem } from './UnivItem';

/**
 * The mapped type demands an entry for each ListKind, so a new kind does not compile until it has
 * a row here.
 */
const ROWS: { [Kind in ListKind]: ComponentType<ResultRowProps<Rows[Kind]>> } = {
  univ: UnivItem,
  major: MajorItem,
  case: (row) => <CaseItemV2 {...row} isShowPadding={false} isShowBoder />,
  info: ArticleItemV2,
};

/** A search result of any kind. */
export function ResultRow<Kind extends ListKind>({
  kind,
  ...row
}: ResultRowProps<Rows[Kind]> & { kind: Kind }) {
  const Row: ComponentType<ResultRowProps<Rows[Kind]>> = ROWS[kind];
  return <Row {...row} />;
}
