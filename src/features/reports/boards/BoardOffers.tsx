/*
 * Draws a board's offers in two ways: a box of highlights whose counts are set digit by digit, and
 * a table of `top100` with rows that can be tapped. Both take their accents from the board's own
 * colours and keep the order of the data they are given. The table's head and its rows go through
 * the same `Cells`, which keeps the columns in line.
 */
import { StyleSheet, View } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { BaseStyle } from '#/core/device/layout';
import { isSet } from '#/core/values/isSet';
import { FileBadge } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { Board } from './board';
import { digitsOf } from './boardTexts';

/**
 * The ground of the highlights and of every second row in the table.
 */
const GREY = '#F7F7F7';

/** The best of a board's offers. */
export const Highlights = ({ board: { highlights, ground } }: { board: Board }) => (
  <View style={styles.box}>
    <Text style={[styles.among, { color: ground }]}>其中</Text>
    {highlights.map(({ name, sort, offer_count }, index) => (
      <View
        key={name}
        style={[styles.highlight, index < highlights.length - 1 && BaseStyle.bottomLine]}
      >
        <FileBadge size={15} color={ground} />
        <Text style={[styles.text, styles.name]}>
          <Text style={styles.bold}>{name}</Text>
          {isSet(sort) ? <Text style={styles.rank}>{` （QS世界排名${sort}）`}</Text> : null}
        </Text>
        {digitsOf(offer_count).map((digit, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a digit is its place
          <Text key={place} style={[styles.digit, { color: ground }]}>
            {digit}
          </Text>
        ))}
        <Text style={styles.text}>枚</Text>
      </View>
    ))}
    <Text style={[styles.text, styles.centred]}>......</Text>
  </View>
);

/**
 * Rows are counted from 0, so the first shows the table's white and the second, with index 1, is
 * grey. An empty `top100` leaves the head alone.
 */
export const TopTable = ({
  board: { top100, tint, ink },
  onPress,
}: {
  board: Board;
  /**
   * Gets the `id` of the tapped row; the head takes no taps.
   */
  onPress: (id: Id) => void;
}) => (
  <View style={styles.table}>
    <View style={[styles.row, { backgroundColor: tint }]}>
      <Cells cells={['录取学校', 'QS排名', 'offer数量']} color={ink} />
    </View>
    {top100.map(({ id, univ_name, sort, offer_count }, index) => (
      <Touchable
        key={id}
        onPress={() => onPress(id)}
        style={[styles.row, index % 2 === 1 && styles.grey]}
      >
        <Cells cells={[univ_name, sort, offer_count]} color={colors.title} />
      </Touchable>
    ))}
  </View>
);

/**
 * The cells are read by position: name, rank, count. A null or undefined one stays blank but keeps
 * its width, so the others don't shift.
 */
type CellsProps = { cells: (string | number | null | undefined)[]; color: string };

/**
 * Returns a fragment, so that the texts are direct children of the row and their percentages are
 * measured against its width.
 */
const Cells = ({ cells: [name, rank, count], color }: CellsProps) => (
  <>
    <Text style={[styles.cell, styles.wide, { color }]}>{name}</Text>
    <Text style={[styles.cell, { color }]}>{rank}</Text>
    <Text style={[styles.cell, { color }]}>{count}</Text>
  </>
);

/**
 * The widths fill the row: 50% for the name and 25% for each of the others. `wide` has to follow
 * `cell` in the style array, because the later style wins. Each digit has a fixed width of 9, so
 * three of them take 27 points whatever their shapes.
 */
const styles = StyleSheet.create({
  box: { marginTop: 16, padding: 12, borderRadius: radii.m, backgroundColor: GREY },
  among: { fontSize: 15, lineHeight: 21, fontWeight: '600', textAlign: 'center' },
  highlight: { flexDirection: 'row', alignItems: 'center', paddingVertical: 11 },
  text: { fontSize: 13, lineHeight: 19, color: colors.title },
  name: { flex: 1, marginHorizontal: 6 },
  bold: { fontWeight: '600' },
  rank: { fontSize: 11, color: colors.faint },
  digit: { width: 9, fontSize: 14, fontWeight: '700', textAlign: 'center' },
  centred: { textAlign: 'center' },
  table: {
    marginHorizontal: 15,
    borderRadius: radii.m,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 11 },
  grey: { backgroundColor: GREY },
  cell: { width: '25%', paddingHorizontal: 4, fontSize: 13, lineHeight: 19, textAlign: 'center' },
  wide: { width: '50%' },
});
