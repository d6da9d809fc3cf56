/*
 * Draws one row of a ranking as a card with its mark, logo, names, region and tags, plus optional
 * links to the history and to the comparison. The card holds no data of its own: each tap hands
 * `data` back to one of the three actions. Its height comes from rowHeight, the function with
 * which the list computes its layout, so card and list must agree on it. The memo skips a card as
 * long as its props stay identical.
 */
import { memo, useEffect } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withTiming,
} from 'react-native-reanimated';
import { PD_14 } from '#/core/device/layout';
import { Play } from '#/ui/icons';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { colors, radii } from '#/ui/theme';
import { RankedLogo } from '../RankedLogo';
import type { RankRow } from '../records';
import { QS } from './edition';
import { RankMark } from './RankMark';
import { ROW_GAP, rowHeight } from './rowPlaces';

/**
 * The row is an argument, so one function serves all the cards. The memo compares these by
 * identity: a function made anew at each render would redraw each card, which is why EditionBody
 * wraps them in useLasting.
 */
export type RowActions = Record<'onPress' | 'onPressRank' | 'onPressPk', (row: RankRow) => void>;

type Props = RowActions & {
  data: RankRow;
  showHistory: boolean;
  showPk: boolean;
  showFlag: boolean;
  /** The card swells once when this turns true. */
  showAnimation: boolean;
};

const SWELL = { duration: 600 };

/** A ranked school or programme. Its two links lie over it, since a button can't hold buttons. */
export const RankRowCard = memo(function RankRowCard(props: Props) {
  const { data, showHistory, showPk, showFlag, showAnimation } = props;
  const scale = useSharedValue(1);
  // Grows to 1.1 in 600 ms and shrinks back in another 600. When showAnimation turns false nothing
  // is started or stopped, so a swell under way still ends at 1 after the list has dropped its
  // link.
  useEffect(() => {
    if (showAnimation) scale.set(withSequence(withTiming(1.1, SWELL), withTiming(1, SWELL)));
  }, [showAnimation, scale]);
  // Reads the shared value inside the animated style, so the swell runs without rendering the card
  // again.
  const pulse = useAnimatedStyle(() => ({ transform: [{ scale: scale.get() }] }));
  // Number() lets a brand_id of either type match. The result picks the logo in front of each tag
  // and its width, 27 or 48.
  const isQs = Number(data.brand_id) === QS;

  // Both links are siblings after the Pressable and lie on top of it, so a tap on a link doesn't
  // also run onPress. The name gets major_cname appended only when major_id is above 0, that is
  // for a programme. Tags serve as keys and must differ within a row.
  return (
    <Animated.View style={[styles.place, pulse]}>
      <Pressable
        role="button"
        onPress={() => props.onPress(data)}
        style={[styles.card, { height: rowHeight(data) }]}
      >
        <RankMark row={data} />
        <PlainView style={styles.logo}>
          <RankedLogo logo={data.logo} size={54} />
        </PlainView>
        <PlainView style={styles.texts}>
          <PlainText numberOfLines={1} style={[styles.name, showHistory && styles.besideLink]}>
            {data.uname}
            {Number(data.major_id) > 0 ? data.major_cname : ''}
          </PlainText>
          <PlainText numberOfLines={1} style={[styles.ename, showPk && styles.besideLink]}>
            {data.ename}
          </PlainText>
          <PlainView style={styles.region}>
            {showFlag && data.flag ? (
              <SizedPicture source={data.flag} width={14} height={9} />
            ) : null}
            <PlainText style={styles.area}>{data.area_name}</PlainText>
          </PlainView>
          {data.tags?.map((tag) => (
            <PlainView key={tag} style={styles.tag}>
              <SizedPicture
                source={`orv-app/univ/${isQs ? 'QS' : 'USnews'}.png`}
                width={isQs ? 27 : 48}
                height={18}
                contentFit="contain"
              />
              <PlainText numberOfLines={1} style={styles.tagText}>
                {tag}
              </PlainText>
            </PlainView>
          ))}
        </PlainView>
      </Pressable>
      {showHistory && (
        <Touchable onPress={() => props.onPressRank(data)} style={styles.history}>
          <PlainText style={styles.historyText}>历年排名</PlainText>
          <Play size={8} color={colors.brand} fill={colors.brand} />
        </Touchable>
      )}
      {showPk && (
        <Touchable onPress={() => props.onPressPk(data)} style={styles.pk}>
          <PlainText style={styles.pkText}>学校对比</PlainText>
        </Touchable>
      )}
    </Animated.View>
  );
});

/**
 * These sizes make up the card's height: 25 above, lines of 20, 17 and 19, and 10 below give 91,
 * as much as the logo's 56 with the same paddings. Each tag adds 18 + 4 = 22. A change here has to
 * be matched in rowHeight, or the list places its rows wrongly. The besideLink margin keeps a long
 * name from running under a link.
 */
const styles = StyleSheet.create({
  place: { marginHorizontal: PD_14, marginBottom: ROW_GAP },
  card: {
    flexDirection: 'row',
    gap: 10,
    padding: 10,
    paddingTop: 25,
    borderRadius: radii.m,
    backgroundColor: colors.white,
  },
  logo: {
    width: 56,
    height: 56,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: '#F0F1F3',
    borderRadius: radii.s,
  },
  texts: { flex: 1 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.title },
  besideLink: { marginRight: 70 },
  ename: { fontSize: 12, lineHeight: 17, color: colors.faint },
  region: { height: 19, flexDirection: 'row', alignItems: 'center', gap: 4 },
  area: { fontSize: 10, color: colors.faint },
  tag: {
    alignSelf: 'flex-start',
    height: 18,
    marginTop: 4,
    paddingRight: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    borderRadius: 2,
    backgroundImage: 'linear-gradient(90deg, #FFEBD4, #FFF8F0)',
  },
  tagText: { fontSize: 11, color: '#8A5420' },
  history: {
    position: 'absolute',
    top: 17,
    right: 0,
    height: 36,
    paddingHorizontal: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
  },
  historyText: { fontSize: 12, color: colors.brand },
  pk: {
    position: 'absolute',
    top: 62,
    right: 10,
    paddingHorizontal: 8,
    borderRadius: radii.s,
    backgroundColor: colors.brand,
  },
  pkText: { fontSize: 11, lineHeight: 22, color: colors.white },
});
