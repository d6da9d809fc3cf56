/*
 * Shows results boards as a horizontal strip that snaps card by card. A tap on a card opens that
 * board; the list of all opens from the tail or by pulling the strip past its end. Touches are
 * reported to the owner, which can then hold still the pager around the strip.
 */
import { StyleSheet } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { usePullPastEnd } from '#/cards/detail/usePullPastEnd';
import { PD_20 } from '#/core/device/layout';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { SnapStrip } from '#/ui/lists/SnapStrip';
import { StripTail } from '#/ui/lists/StripTail';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

export type BannerBoard = { id: Id; pic?: string | null; college_name?: string | null };

/**
 * Card and gap make one snapping step: 150 + 15 = 165, so the third card rests at 330. The styles
 * use the same constants and must go on doing so, or the cards stop out of line.
 */
const CARD = 150;
const GAP = 15;

/**
 * Shared by the tail and the pull, so both lead to the same place.
 */
const openAll = () => newRouteTo('achievementlist');

type Props = { boards: readonly BannerBoard[]; onTouch: (isTouched: boolean) => void };

/** Some results boards side by side, and the way to all. */
export function BoardBanner({ boards, onTouch }: Props) {
  // Asked on each scroll event, and the list of all opens when it says yes.
  const isPulled = usePullPastEnd(80, 1000);
  // Bound to touch end, touch cancel and end of drag, as a touch taken over by scrolling need not
  // finish with a plain touch end. Reporting false twice does no harm, while a missed one would
  // leave the owner's pager locked.
  const release = () => onTouch(false);
  return (
    <SnapStrip
      // Otherwise a quick swipe on Android turns the page around it.
      nestedScrollEnabled
      interval={CARD + GAP}
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => isPulled(nativeEvent) && openAll()}
      onTouchStart={() => onTouch(true)}
      onTouchEnd={release}
      onTouchCancel={release}
      onScrollEndDrag={release}
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {boards.map(({ id, pic, college_name }) => (
        <Touchable
          key={id}
          onPress={() => newRouteTo(addressTo('achievement', { id }))}
          style={styles.card}
        >
          <CacheImage key={pic} source={{ uri: pic ?? '' }} style={styles.picture} />
          <Text numberOfLines={1} style={styles.name}>
            {college_name}
          </Text>
        </Touchable>
      ))}
      <StripTail label="查看更多" onPress={openAll} />
    </SnapStrip>
  );
}

/**
 * A card needs 130 + 10 + 22 = 162, and with the padding of 10 above and below 182, within the
 * strip's 190.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, height: 190, backgroundColor: colors.white },
  content: { gap: GAP, paddingHorizontal: PD_20, paddingVertical: 10 },
  card: { width: CARD, gap: 10 },
  picture: { width: CARD, height: 130, borderRadius: 5, backgroundColor: '#F5F5F5' },
  name: { fontSize: 16, lineHeight: 22, color: colors.title },
});
