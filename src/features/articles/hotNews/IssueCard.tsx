/*
 * Draws one issue of the hot news as a pressable card, the cover with its numbered tag beside the
 * title, the description and the read count. It keeps no state: the parent passes the item, its
 * number and the press handler, and the text of the count comes from readCount. Picture sizes go
 * through adaptW, while the other measures are given to createAdaptiveStyleSheet.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import { type HotNewsItem, readCount } from './hotNews';

/**
 * A displayOrder of 0 stands for no number and leaves the tag out; it is the value issueLines
 * gives to its date headings.
 */
type Props = { item: HotNewsItem; displayOrder: number; onPress: () => void };

/**
 * Both points share y 0 and x runs from 0 to 1, so the colours change from left to right over the
 * full width of whichever gradient spreads this.
 */
const SIDEWAYS = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

/**
 * The tag's test is a comparison, so it yields false and not a bare 0, which React Native would
 * refuse to render outside a text. The strip's first colour is the second with alpha 00, so it
 * fades in without a change of hue.
 */
export const IssueCard = ({ item, displayOrder, onPress }: Props) => (
  <Touchable activeOpacity={0.7} onPress={onPress} style={styles.card}>
    <PlainView style={styles.cover}>
      <SizedPicture source={item.cover} width={adaptW(84)} height={adaptW(110)} />
      {displayOrder !== 0 && (
        <LinearGradient {...SIDEWAYS} colors={['#FF9A3D', '#FF5A1F']} style={styles.tag}>
          <PlainText style={styles.number}>{`第${displayOrder}期`}</PlainText>
        </LinearGradient>
      )}
    </PlainView>
    <PlainView style={styles.texts}>
      <PlainText numberOfLines={2} style={styles.title}>
        {item.title}
      </PlainText>
      <PlainText numberOfLines={2} style={styles.desc}>
        {item.desc}
      </PlainText>
      <LinearGradient {...SIDEWAYS} colors={['#FFF1E500', '#FFF1E5']} style={styles.strip}>
        <SizedPicture source="orv-app/studyabroadnews/fire.png" width={adaptW(12)} />
        <PlainText style={styles.count}>{readCount(item)}</PlainText>
      </LinearGradient>
    </PlainView>
  </Touchable>
);

/**
 * The auto margin above the strip takes up the spare height of the text column and so holds the
 * count at the bottom, however short the title is. The hidden overflow of the cover cuts the tag's
 * outer corner to the same curve as the picture.
 */
const styles = createAdaptiveStyleSheet({
  card: {
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 14,
    marginBottom: 20,
    padding: 10,
    borderRadius: 8,
    backgroundColor: colors.white,
    boxShadow: '0 2px 12px rgba(120,72,30,0.1)',
  },
  cover: { borderRadius: 9, overflow: 'hidden', backgroundColor: colors.page },
  tag: { position: 'absolute', top: 0, right: 0, paddingHorizontal: 6, borderBottomLeftRadius: 9 },
  number: { fontSize: 10, lineHeight: 18, fontWeight: '600', color: colors.white },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: colors.title },
  desc: { fontSize: 12, lineHeight: 18, color: colors.faint },
  strip: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: 3,
    marginTop: 'auto',
    paddingHorizontal: 8,
    borderRadius: 10,
  },
  count: { fontSize: 12, lineHeight: 20, color: '#F0650E' },
});
