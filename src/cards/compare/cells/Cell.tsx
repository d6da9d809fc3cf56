/*
 * Draws what stands in one table cell, with the drawer chosen by the row's `cell`. A row without
 * one shows its field as plain text, a name is looked up in `KINDS`, and a component is used as it
 * is. The tagged and timeline drawers read the column under the row's `field` and take colours or
 * print size from the `TableLook` context. `AdvantagesCell` stands outside this choice and needs
 * no row.
 */
import { use } from 'react';
import { StyleSheet } from 'react-native';
import { Text } from '#/ui/text/Text';
import { isProgramme, type PkItem, type TaggedValue, type Timeline } from '../records';
import { TableLook } from '../TableLook';
import { tableStyles } from '../tableStyles';
import type { CellProps } from '../visibleSections';
import { LanguageCell } from './LanguageCell';
import { RankCell } from './RankCell';
import { TagBox, TagsBox } from './TagsBox';
import { TimeAxis } from './TimeAxis';

/**
 * The value becomes text before the fallback applies, so 0 shows as "0", while null and "" show
 * "/" for a programme. Without a column, or in the one with id 0, an empty value draws nothing.
 */
function Value({ value, column }: { value: unknown; column?: PkItem }) {
  const text = String(value ?? '') || (column && isProgramme(column) ? '/' : '');
  return text ? <Text style={tableStyles.value}>{text}</Text> : null;
}

/**
 * A location row hands no column to `Value`, so an empty one stays blank instead of showing a
 * slash.
 */
function TaggedCell({ column, row }: CellProps) {
  const { tagColors } = use(TableLook);
  const { value, tags } = (column[row.field] ?? {}) as TaggedValue;
  return (
    <>
      <Value value={value} column={row.cell === 'location' ? undefined : column} />
      {tags?.map((tag) => (
        <TagBox key={tag} text={tag} {...tagColors} />
      ))}
    </>
  );
}

function TimelineCell({ column, row }: CellProps) {
  const { isStill } = use(TableLook);
  return <TimeAxis data={column[row.field] as Timeline | undefined} type={isStill ? 1 : 0} />;
}

const KINDS = {
  tagged: TaggedCell,
  location: TaggedCell,
  rank: RankCell,
  language: LanguageCell,
  timeline: TimelineCell,
};

/** What a column says in a row. */
export function Cell({ column, row }: CellProps) {
  if (!row.cell) return <Value value={column[row.field]} column={column} />;
  const Kind = typeof row.cell === 'string' ? KINDS[row.cell] : row.cell;
  return <Kind column={column} row={row} />;
}

export function AdvantagesCell({ column: { tags } }: { column: PkItem }) {
  const { tagColors } = use(TableLook);
  if (!tags?.length) return null;
  return (
    <>
      <Text style={[tableStyles.title, styles.found]}>{`发现${tags.length}个优势`}</Text>
      <TagsBox tags={tags} {...tagColors} />
    </>
  );
}

const styles = StyleSheet.create({ found: { fontSize: 14 } });
