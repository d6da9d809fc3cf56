/*
 * Draws a card at the bottom of a detail page that introduces an adviser and offers a
 * consultation. The page opens it through the ref, and useSlideUp decides when it is drawn, when
 * it is up and how it moves. Both buttons close the card, but only the consultation one hands
 * gotoClue to the closing, so that the next step begins after the card has left.
 */
import { type Ref, useImperativeHandle } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { contentUrl } from '#/core/addresses/contentUrl';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { WIDTH } from '#/core/device/layout';
import { IS_ANDROID } from '#/core/device/platform';
import { X } from '#/ui/icons';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';
import { useSlideUp } from './useSlideUp';

export type MarketingSlideUpHandle = {
  /** Comes up as soon as nothing lies over the page. */
  open: (onOpened?: () => void) => void;
  close: (after?: () => void) => void;
};

type Props = {
  ref?: Ref<MarketingSlideUpHandle>;
  /** Of the page: cases, or programmes. */
  type: 'case' | 'major';
  /**
   * Any text may be missing. Level and position are joined into one badge, each falling back to an
   * empty string so that no "null" is printed; the other texts simply render nothing.
   */
  datas: {
    adviser: Partial<Record<'name' | 'level' | 'position' | 'ava', string | null>>;
    almaMater?: string | null;
    applicationTarget?: string | null;
  };
  /** Runs once the card has gone. */
  gotoClue: () => void;
  /** The page is on show. */
  active?: boolean;
};

/**
 * The 14 are two side margins of 7, the same 7 as `left` in the styles, so change them together.
 * On a screen 375 wide the card is 361 by about 123, and the portrait about 90 square.
 */
const CARD = { width: WIDTH - 14, height: (WIDTH - 14) * 0.34 };
const PORTRAIT = CARD.width / 4;
/**
 * Room for the shadow above the card, which reaches at most 14 with its blur of 12 and offset of
 * 2.
 */
const SHADOW = 20;

/**
 * The endings complete a sentence that starts with the alma mater, 申请 and the target. Tags have a
 * single row, so later ones drop out of sight on narrow cards.
 */
const TEXTS = {
  case: { ending: '最新情况分析', tags: ['申请人数', '录取率', '专业分布', 'GPA分布'] },
  major: { ending: '方向如何选校?', tags: ['录取学校', '录取率', 'GPA分布'] },
};

/** Introduces the page's consultant to students who keep coming back to it. */
export function MarketingSlideUp({ ref, type, datas, gotoClue, active = true }: Props) {
  const insets = useSafeAreaInsets();
  // Outside Android the card sits 10 lower than the safe area asks, but never below the edge: an
  // inset of 34 gives 24, an inset of 0 gives 0.
  const bottom = IS_ANDROID ? 10 : Math.max(0, insets.bottom - 10);
  // The last argument is the distance that takes the card and its shadow wholly below the edge.
  // With a width of 375 and a bottom of 24 it is about 123 + 24 + 20 = 167.
  const { isUp, isDrawn, slide, open, close } = useSlideUp(
    'consultant-marketing-popup',
    active,
    CARD.height + bottom + SHADOW,
  );
  // Without a dependency list the handle is renewed on each render, so the page always calls the
  // current open and close. It has to stand above the early return, because a card that is not
  // drawn yet must still be possible to open.
  useImperativeHandle(ref, () => ({ open, close }));
  // The guard keeps a double press from asking for the consultation twice.
  const consult = usePressGuard(() => close(gotoClue));

  if (!isDrawn) return null;
  const { adviser, almaMater, applicationTarget } = datas;
  const { ending, tags } = TEXTS[type];
  const ground = optimizedImage(contentUrl('orv-mp-taro/case/consultantBg.png'), CARD);
  const portrait = optimizedImage(adviser.ava, { width: PORTRAIT, height: PORTRAIT });

  // Drawn and up are separate states. While the card is drawn but not up, it is hidden from screen
  // readers and takes neither touches nor focus. The close button wraps its call so that no press
  // argument can pass for the callback that follows the closing.
  return (
    <Animated.View
      aria-hidden={!isUp}
      // Browsers would push the whole page up to show a button of it that gets the focus.
      {...(!isUp && { inert: true })}
      style={[styles.card, { bottom, pointerEvents: isUp ? 'auto' : 'none' }, slide]}
    >
      <CacheImage source={{ uri: ground }} style={styles.ground} />
      <View style={styles.texts}>
        <View style={styles.adviser}>
          <Text numberOfLines={1} style={styles.name}>
            {adviser.name}
          </Text>
          <View style={styles.badge}>
            <CacheImage
              source={{ uri: contentUrl('orv-mp-taro/case/consultantFollow.png') }}
              style={styles.badgeIcon}
            />
            <Text numberOfLines={1} style={styles.badgeText}>
              {`${adviser.level ?? ''}${adviser.position ?? ''}`}
            </Text>
          </View>
        </View>
        <Text numberOfLines={2} style={styles.title}>
          <Text style={styles.bold}>{almaMater}</Text>
          申请
          <Text style={styles.bold}>{applicationTarget}</Text>
          {ending}
        </Text>
        <View style={styles.tags}>
          {tags.map((tag) => (
            <Text key={tag} style={styles.tag}>
              {tag}
            </Text>
          ))}
        </View>
      </View>
      <Touchable aria-label="咨询" onPress={() => consult()} style={styles.portrait}>
        <CacheImage key={portrait} source={{ uri: portrait }} style={StyleSheet.absoluteFill} />
        <Text style={styles.consult}>咨询</Text>
      </Touchable>
      <Touchable aria-label="关闭" onPress={() => close()} style={styles.close}>
        <X size={16} color="#9A9FA3" />
      </Touchable>
    </Animated.View>
  );
}

/**
 * The tag row is as high as one tag, 18, and clips the rest, so a tag that wraps disappears whole
 * instead of being cut. The portrait's right margin of 26 is the close icon's 16 plus its padding
 * of 10, which keeps the icon off the picture.
 */
const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: 7,
    zIndex: 1,
    ...CARD,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    borderRadius: radii.m,
    backgroundColor: colors.white,
    boxShadow: '0 2px 12px #0000001F',
  },
  ground: { ...StyleSheet.absoluteFill, borderRadius: radii.m },
  texts: { flex: 1 },
  adviser: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { flexShrink: 1, fontSize: 16, lineHeight: 22, fontWeight: '600', color: colors.title },
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    height: 18,
    paddingHorizontal: 6,
    borderRadius: radii.pill,
    backgroundColor: '#FBE3B5',
  },
  badgeIcon: { width: 12, height: 12 },
  badgeText: { fontSize: 11, lineHeight: 15, color: '#8A5A1B' },
  title: { marginTop: 6, fontSize: 13, lineHeight: 18, color: colors.text },
  bold: { fontWeight: '600', color: colors.title },
  tags: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 6,
    height: 18,
    marginTop: 8,
    overflow: 'hidden',
  },
  tag: {
    paddingHorizontal: 6,
    borderRadius: radii.s,
    fontSize: 11,
    lineHeight: 18,
    color: colors.brand,
    backgroundColor: colors.brandSoft,
  },
  portrait: {
    width: PORTRAIT,
    height: PORTRAIT,
    marginLeft: 10,
    marginRight: 26,
    borderRadius: radii.m,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    backgroundColor: colors.brandSoft,
  },
  consult: {
    fontSize: 13,
    lineHeight: 22,
    fontWeight: '500',
    color: colors.white,
    textAlign: 'center',
    backgroundColor: colors.brand,
  },
  close: { position: 'absolute', top: 0, right: 0, padding: 10 },
});
