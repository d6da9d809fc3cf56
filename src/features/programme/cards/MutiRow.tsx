/*
 * Turns the segments of the analysis into runs and hands them to `MutiRowText` twice: as styled
 * texts to be shown, and joined to one plain string as its children. Both come from the same
 * `runs`, which keeps their letters equal. The button that calls `handleClick` is part of
 * `whenExpanded`, below the closing quotation mark.
 */
import { StyleSheet, View } from 'react-native';
import { ChevronDown } from '#/ui/icons';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { MutiRowText } from '#/ui/text/MutiRowText';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { AnalysisSegment } from '../records';
import { folded } from './FoldedText';

type Props = {
  data: readonly AnalysisSegment[];
  numberOfLines?: number;
  hasConsultant: boolean;
  /**
   * Reached only if `hasConsultant` is set, as the button is left out otherwise.
   */
  handleClick: () => void;
};

/** A letter and no view, so that the lines of the text can be read back as they are written. */
const BAR = '▎';

/** The consultants' analysis in headed paragraphs. Whoever reads on is offered a talk. */
export function MutiRow({ data, numberOfLines = 6, hasConsultant, handleClick }: Props) {
  // A segment with any `fontWeight` is a heading and gets the bar; without one, only the first
  // segment is indented. Each but the last ends in a line break, so no empty line follows the
  // text. A heading A followed by a plain B gives the bar, A, a line break and B. A missing title
  // leaves its lead and break in place.
  const runs = data.map(({ title, fontWeight }, index) => ({
    fontWeight,
    lead: fontWeight ? BAR : index === 0 ? '  ' : '',
    text: `${title ?? ''}${index < data.length - 1 ? '\n' : ''}`,
  }));

  return (
    <MutiRowText
      numberOfLines={numberOfLines}
      onlyExpand
      keepWhenFull
      textStyle={[folded.text, styles.text]}
      btnStyle={folded.button}
      runs={runs.map(({ fontWeight, lead, text }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a paragraph is its place
        <Text key={index} style={fontWeight ? styles.heading : null}>
          <Text style={styles.bar}>{lead}</Text>
          <Text style={fontWeight === '600' && styles.bold}>{text}</Text>
        </Text>
      ))}
      button={
        <View style={styles.expand}>
          <Text style={styles.link}> 展开</Text>
          <ChevronDown size={16} color={colors.brand} />
        </View>
      }
      whenExpanded={
        <>
          <SizedPicture
            source="orv-app/search/yinhao-down.png"
            width={21}
            height={20}
            style={styles.quote}
          />
          {hasConsultant && (
            <Touchable onPress={handleClick} style={styles.consult}>
              <Text style={styles.link}>微信咨询了解更多</Text>
            </Touchable>
          )}
        </>
      }
    >
      {runs.map(({ lead, text }) => lead + text).join('')}
    </MutiRowText>
  );
}

/**
 * `heading` goes to each run with a weight, whereas `bold` is added for the weight 600 alone.
 */
const styles = StyleSheet.create({
  text: { textAlign: 'left' },
  heading: { fontSize: 15, color: colors.title },
  bold: { fontWeight: '600' },
  bar: { fontSize: 11, color: colors.brand },
  expand: { flexDirection: 'row', alignItems: 'center' },
  link: { fontSize: 14, lineHeight: 24, color: colors.brand },
  quote: { alignSelf: 'flex-end' },
  consult: {
    alignItems: 'center',
    marginTop: 8,
    paddingVertical: 7,
    borderWidth: 1,
    borderColor: colors.brand,
    borderRadius: radii.pill,
  },
});
