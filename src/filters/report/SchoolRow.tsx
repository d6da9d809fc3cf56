/*
 * Draws one row for a school, or for a 不限 entry, with optional logo, note and rank. It holds no
 * state: the caller says whether it is chosen and changes that in onPress.
 */
import { StyleSheet } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Picture } from '#/ui/pictures/Picture';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import { Tick } from '../frame/Tick';

/**
 * The rank is shown only if it reads as a number other than zero: "12" gives 第12名, while null, "0"
 * and plain words give nothing.
 */
type Props = {
  name: string;
  /**
   * Null, undefined and "" all leave the picture out, and the name moves to the left edge.
   */
  logo?: string | null;
  /** In the QS ranking. */
  rank?: number | string | null;
  /** A line under the name. */
  note?: string;
  /**
   * Sets both the visible tick and the state told to screen readers, so the two agree.
   */
  isChosen: boolean;
  tickColor?: string;
  onPress: () => void;
};

/** A school that can be chosen. */
export const SchoolRow = ({ name, logo, rank, note, isChosen, tickColor, onPress }: Props) => (
  <Touchable role="checkbox" aria-checked={isChosen} onPress={onPress} style={styles.row}>
    {!!logo && <CacheImage key={logo} source={{ uri: logo }} style={styles.logo} />}
    <PlainView style={styles.words}>
      <PlainText numberOfLines={1} style={styles.name}>
        {name}
      </PlainText>
      {note ? <PlainText style={styles.note}>{note}</PlainText> : null}
    </PlainView>
    {Boolean(Number(rank)) && (
      <PlainView style={styles.rank}>
        <Picture source={contentUrl('orv-app/univ/QS.png')} style={styles.qs} />
        <PlainText style={styles.place}>{`第${rank}名`}</PlainText>
      </PlainView>
    )}
    <Tick checked={isChosen} color={tickColor} />
  </Touchable>
);

/**
 * The words take all spare width, which pushes rank and tick to the right edge.
 */
const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 8 },
  logo: { width: 28, height: 28, borderRadius: 14 },
  words: { flex: 1 },
  note: { fontSize: 11, lineHeight: 15, color: colors.faint },
  name: { fontSize: 14, lineHeight: 20, color: colors.title },
  rank: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  qs: { width: 21, height: 14 },
  place: { fontSize: 11, color: colors.text },
});
