/*
 * Draws one programme's language scores in one of two shapes, chosen by the requirement's country.
 * American programmes get an acceptance tag and a short list of a total and a least score. Others
 * get a block of five score lines for each segment, with a strip above it where the segment has a
 * description. The lines come from `scoreLines` as text and are joined into a single `Text`.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Fragment, use } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { isAmerican } from '#/api/regions';
import { AwaitedPicture } from '#/ui/share/report/AwaitedPicture';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { LanguageRequirement } from '../records';
import { TableLook } from '../TableLook';
import { tableStyles } from '../tableStyles';
import type { CellProps } from '../visibleSections';
import { LangAcceptedTag } from './LangAcceptedTag';
import { americanLines, scoreLines } from './scoreLines';

/** What a programme asks for in the test that the row names. */
export function LanguageCell({ column, row }: CellProps) {
  const { isStill } = use(TableLook);
  const requirement = column[row.field] as LanguageRequirement | null | undefined;
  if (!requirement) return null;

  // `ac` has three outcomes: undefined draws no tag, 1 or "1" draws the accepting one, and null
  // draws the refusing one, because Number(null) is 0.
  if (isAmerican(requirement.country_id)) {
    return (
      <>
        {requirement.ac !== undefined && (
          <LangAcceptedTag type={row.label} isAccepted={Number(requirement.ac) === 1} />
        )}
        <Text style={tableStyles.value}>{americanLines(requirement).join('\n')}</Text>
      </>
    );
  }
  // Null or missing segments draw nothing. The dashed line starts with the second segment, so it
  // stands only between two. The spaces before the description keep its first words clear of the
  // icon, which is positioned absolutely.
  return requirement.segments?.map((segment, index) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: not every segment has an id
    <Fragment key={index}>
      {index > 0 && (
        <Svg width={isStill ? 105 : 120} height={1}>
          <Line x2={120} y1={0.5} y2={0.5} stroke="#D3D3D3" strokeDasharray="4 4" />
        </Svg>
      )}
      {!!segment.segment_desc && (
        <LinearGradient
          colors={['#E9EFF6', '#F6F8FB', colors.white]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={[styles.strip, { width: isStill ? 110 : 120 }, index > 0 && styles.later]}
        >
          <AwaitedPicture path="orv-app/common/language.png" style={styles.icon} />
          <Text style={styles.description}>{`     ${segment.segment_desc}`}</Text>
        </LinearGradient>
      )}
      <Text style={tableStyles.value}>{scoreLines(segment).join('\n')}</Text>
    </Fragment>
  ));
}

const styles = StyleSheet.create({
  strip: { padding: 3, borderRadius: 2 },
  later: { marginTop: 4 },
  icon: { position: 'absolute', top: 5, left: 3, width: 10, height: 10 },
  description: { fontSize: 10, lineHeight: 14, color: colors.text },
});
