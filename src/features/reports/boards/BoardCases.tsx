/*
 * Lists a board's cases in a box of fixed height within a scrolling page, and tells the page when
 * to hold still. On Android a touch on the box sends `false` through `setPageScrolls`, so that the
 * drag moves the cases; the end of the touch or of the momentum sends `true`. On other platforms
 * the touch itself sends `true`, and the page is not held. The state belongs to the caller.
 */
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { BaseStyle } from '#/core/device/layout';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { Board } from './board';
import { withDetail } from './boardTexts';

/** Only there would the page take the drag away. Browsers count as Android elsewhere, but not here. */
const HOLDS_PAGE = Platform.OS === 'android';

type Props = {
  board: Board;
  /**
   * Gets `id_news`, which is also the key of the row and so must be unique within a board.
   */
  onPress: (id: Id) => void;
  /**
   * May repeat a value: after a fling, `true` comes when the finger lifts and again when the
   * momentum ends.
   */
  setPageScrolls: (scrolls: boolean) => void;
};

/** The cases of a board, in a box that scrolls by itself. */
export function BoardCases({ board: { cases, ground, tint }, onPress, setPageScrolls }: Props) {
  // A touch finishes with either an end or a cancel, so both release the page; without the second,
  // a cancelled touch would leave it held.
  const release = () => setPageScrolls(true);
  return (
    <View style={styles.box}>
      <ScrollView
        nestedScrollEnabled
        onTouchStart={() => setPageScrolls(!HOLDS_PAGE)}
        onTouchEnd={release}
        onTouchCancel={release}
        onMomentumScrollEnd={release}
      >
        {cases.map((one) => (
          <Touchable
            key={one.id_news}
            onPress={() => onPress(one.id_news)}
            style={[styles.item, BaseStyle.bottomLine]}
          >
            <View style={styles.line}>
              <Text style={styles.student}>{one.cname_news}</Text>
              {one.detail_news ? (
                <Text
                  numberOfLines={1}
                  style={[styles.tag, styles.marks, { color: ground, backgroundColor: tint }]}
                >
                  {one.detail_news}
                </Text>
              ) : null}
            </View>
            <Text style={styles.text}>本科背景：{withDetail(one.cuniv_news, one.cmajr_news)}</Text>
            <View style={styles.line}>
              <Text style={[styles.tag, { backgroundColor: ground }]}>Offer</Text>
              <Text style={[styles.text, styles.offer]}>
                {withDetail(one.auniv_news, one.majr_news)}
              </Text>
            </View>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The fixed height is what makes the cases scroll inside: a box free to grow would take the height
 * of its content. `marks` may shrink, so a long tag is cut to its one line instead of pushing out
 * of the row, and `offer` wraps within the width left beside its tag.
 */
const styles = StyleSheet.create({
  box: {
    height: 450,
    marginHorizontal: 15,
    borderRadius: radii.m,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  item: { gap: 6, marginHorizontal: 15, paddingVertical: 14 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  student: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: colors.title },
  tag: {
    paddingHorizontal: 6,
    borderRadius: radii.s,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 18,
    color: colors.white,
  },
  marks: { flexShrink: 1 },
  text: { fontSize: 13, lineHeight: 19, color: colors.text },
  offer: { flex: 1, color: colors.title },
});
