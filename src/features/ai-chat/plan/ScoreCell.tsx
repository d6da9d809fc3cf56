/*
 * Renders the scores of one language test as lines of text, with the layout chosen by the country
 * in the requirement.
 */
import { isAmerican } from '#/api/regions';
import { LangAcceptedTag } from '#/cards/compare/cells/LangAcceptedTag';
import { americanLines, scoreLines } from '#/cards/compare/cells/scoreLines';
import { isProgramme, type LanguageRequirement } from '#/cards/compare/records';
import { tableStyles } from '#/cards/compare/tableStyles';
import type { CellProps } from '#/cards/compare/visibleSections';
import { isSet } from '#/core/values/isSet';
import { Text } from '#/ui/text/Text';

/**
 * The total keeps its line even when unset, filled with the placeholder; the parts appear if at
 * least one of the four is set.
 */
function otherLines(requirement: LanguageRequirement, nothing: string) {
  const { total, Listening, reading, speaking, writing } = requirement;
  const [totalLine, ...partLines] = scoreLines(requirement);
  return [
    isSet(total) ? totalLine : nothing,
    ...([Listening, reading, speaking, writing].some(isSet) ? partLines : []),
  ];
}

/** A test's scores. In a plan they lie in the record itself, not in segments. */
export function ScoreCell({ column, row }: CellProps) {
  // A column without this test counts as an empty requirement, so the cell still renders.
  const requirement = (column[row.field] ?? {}) as LanguageRequirement;
  const isUs = isAmerican(requirement.country_id);
  // A programme without a total shows '/', any other column stays blank.
  const lines = isUs
    ? americanLines(requirement)
    : otherLines(requirement, isProgramme(column) ? '/' : '');
  return (
    <>
      {isUs && requirement.ac != null && (
        <LangAcceptedTag type={row.label} isAccepted={Number(requirement.ac) === 1} />
      )}
      <Text style={tableStyles.value}>{lines.join('\n')}</Text>
    </>
  );
}
