/*
 * Draws one row of a British board as a card with a badge for its place, the programme, and a bar
 * for what the board measures. `measureOf` turns the row, the board's kind and the first row into
 * label, icon, colour, bar and text, so the card itself holds hardly any rule about the boards.
 */
import { StyleSheet } from 'react-native';
import { ClassTags } from '#/cards/programmes/ClassTags';
import { PD_14, WIDTH } from '#/core/device/layout';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { ProgressBar } from '#/ui/ProgressBar';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { colors, radii } from '#/ui/theme';
import { RankedLogo } from '../RankedLogo';
import { measureOf } from './measureOf';
import type { UkRow } from './ukBoards';

/**
 * `from` is the kind of board, and `index` counts from zero in the order shown. `first` is the
 * board's first row, which `measureOf` gets along with this one.
 */
type Props = { info: UkRow; first?: UkRow; from: number; index: number; onPress: () => void };

/**
 * The start of two families of picture names, the badge's ground and the measure's icon.
 */
const PICTURES = 'orv-mp-taro/ukaccepted/list-item';

/** A programme on a British board, with the board's measure as a bar. */
export function ListItem({ info, first, from, index, onPress }: Props) {
  const { icon, label, color, value, text } = measureOf(from, info, first);
  // The first three places have a badge picture each, and all later ones share the fourth: index 2
  // takes 3, index 9 takes 4. The place is padded to two digits, 01 or 10. Both names stand in one
  // text, so that the line is cut once at its end. The bar is 10 narrower beside icon 4, which
  // leaves that much more to the texts, and on board 3 the value takes the bar's colour.
  return (
    <Touchable activeOpacity={0.8} onPress={onPress} style={styles.card}>
      <PlainView style={styles.badge}>
        <SizedPicture
          source={`${PICTURES}-top-bg-${Math.min(index + 1, 4)}.png`}
          width={25}
          height={34}
          style={styles.ground}
        />
        <PlainText style={styles.top}>TOP</PlainText>
        <PlainText style={styles.place}>{String(index + 1).padStart(2, '0')}</PlainText>
      </PlainView>
      <PlainView style={styles.body}>
        <RankedLogo logo={info.univ_logo} size={52} />
        <PlainView style={styles.names}>
          <PlainText numberOfLines={1} style={styles.title}>
            {info.univ_name}
            {info.major_cname}
          </PlainText>
          <PlainText numberOfLines={1} style={styles.ename}>
            {info.major_ename}
          </PlainText>
          <ClassTags big={info.class_big_name} small={info.class_small_name} />
        </PlainView>
      </PlainView>
      <PlainView style={styles.measure}>
        <SizedPicture source={`${PICTURES}-icon-${icon}.png`} width={14} />
        <PlainText style={styles.label}>{label}</PlainText>
        <ProgressBar
          value={value}
          color={color}
          width={WIDTH - (icon === 4 ? 180 : 170)}
          height={6}
          bgHeight={6}
          backgroundColor="#E5E5E5"
        />
        <PlainText numberOfLines={1} style={[styles.value, from === 3 && { color }]}>
          {text}
        </PlainText>
      </PlainView>
    </Touchable>
  );
}

/**
 * The badge lies outside the flow and is 25 wide. The body makes room for it: 12 of padding and 19
 * more start the logo at 31, 6 clear of the badge.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: PD_14,
    marginBottom: 10,
    padding: 12,
    gap: 10,
    borderRadius: radii.s,
    backgroundColor: colors.white,
  },
  badge: { position: 'absolute', top: 0, left: 0, width: 25, paddingTop: 2, alignItems: 'center' },
  ground: { position: 'absolute', top: 0 },
  top: { fontSize: 8, lineHeight: 10, color: colors.white },
  place: { fontSize: 13, lineHeight: 15, fontWeight: 'bold', color: colors.white },
  body: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: 19 },
  names: { flex: 1, gap: 3 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '500', color: colors.title },
  ename: { fontSize: 12, lineHeight: 16, color: colors.faint },
  measure: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  label: { fontSize: 12, color: colors.text },
  value: { flex: 1, fontSize: 13, fontWeight: '600', textAlign: 'right', color: colors.accent },
});
