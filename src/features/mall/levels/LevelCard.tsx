/*
 * Draws one membership level as a card in that level's own colours, seen from where the member
 * stands. cardTexts compares the card with the standing and yields the texts and, for some cards,
 * an ascent; with an ascent the verdict sits below a progress bar between two level names,
 * otherwise it stands alone. The button only calls onUpgrade and leaves the rest to the page.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { adaptW, WIDTH } from '#/core/device/layout';
import { Crown } from '#/ui/icons';
import { ProgressBar } from '#/ui/ProgressBar';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii, spaces } from '#/ui/theme';
import type { MemberLevel } from './memberLevels';
import { cardTexts, type Standing } from './standing';

/** Leaves room for the edges of its neighbours. */
export const CARD_WIDTH = WIDTH - 50;

/**
 * card is the level drawn and standing is that of the member, so the same standing goes to every
 * card.
 */
type Props = { card: MemberLevel; standing: Standing; onUpgrade: () => void };

/**
 * The tag for the current level compares objects, not level numbers: card has to be the very
 * object that standing.current holds, and a copy with equal fields would lose the tag.
 */
export function LevelCard({ card, standing, onUpgrade }: Props) {
  // This ascent belongs to the card and decides whether a bar is drawn. The button looks at
  // standing.ascent instead, so its label is the same on all cards.
  const { own, verdict, ascent } = cardTexts(card, standing);
  // The accent colours texts, bar and button; the button's label takes the first ground colour to
  // stand out against it.
  const ink = { color: card.accent };
  return (
    <LinearGradient
      colors={card.ground}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      style={styles.card}
    >
      <View style={styles.crown}>
        <Crown size={84} strokeWidth={1.25} color={card.accent} />
      </View>
      {card === standing.current && <Text style={styles.tag}>当前等级</Text>}
      <Text style={[styles.name, ink]}>{card.name}</Text>
      {own && <Text style={[styles.own, ink]}>{own}</Text>}
      {ascent ? (
        <View style={styles.ascent}>
          <ProgressBar
            value={ascent.progress}
            width={WIDTH / 2}
            color={card.accent}
            backgroundColor={colors.white}
          />
          <View style={styles.ends}>
            <Text style={[styles.small, ink]}>{card.name}</Text>
            <Text style={[styles.small, ink]}>{verdict}</Text>
            <Text style={[styles.small, ink]}>{ascent.to}</Text>
          </View>
        </View>
      ) : (
        <Text style={[styles.verdict, ink]}>{verdict}</Text>
      )}
      <Touchable onPress={onUpgrade} style={[styles.button, { backgroundColor: card.accent }]}>
        <Text style={[styles.label, { color: card.ground[0] }]}>
          {standing.ascent ? '去升级' : '提升排名'}
        </Text>
      </Touchable>
    </LinearGradient>
  );
}

/**
 * The height keeps the card at 335 to 160: a screen 385 wide gives a card of 335 by 160. The auto
 * margin under the name pushes the texts after it to the bottom edge, while crown, tag and button
 * are placed absolutely and take no room from them.
 */
const styles = StyleSheet.create({
  card: {
    height: (CARD_WIDTH * 160) / 335,
    padding: spaces.l,
    borderRadius: radii.l,
    overflow: 'hidden',
  },
  crown: { position: 'absolute', top: 22, right: 18, opacity: 0.22 },
  tag: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 10,
    borderBottomLeftRadius: radii.l,
    overflow: 'hidden',
    backgroundColor: '#00000066',
    fontSize: 11,
    lineHeight: 22,
    color: colors.white,
  },
  name: {
    marginBottom: 'auto',
    fontSize: 34,
    lineHeight: 40,
    fontWeight: '800',
    fontStyle: 'italic',
  },
  own: { fontSize: 15, lineHeight: 21, fontWeight: '600' },
  verdict: { marginTop: spaces.xs, fontSize: 12, lineHeight: 17 },
  ascent: { alignSelf: 'flex-start' },
  ends: { flexDirection: 'row', justifyContent: 'space-between', gap: spaces.xs },
  small: { fontSize: Math.min(11, adaptW(12)), lineHeight: 15 },
  button: {
    position: 'absolute',
    right: spaces.l,
    bottom: spaces.l,
    paddingHorizontal: spaces.m,
    borderRadius: radii.pill,
  },
  label: { fontSize: 12, lineHeight: 26, fontWeight: '600' },
});
