/*
 * Wraps a favourite in a row that opens it on a press and offers sharing and removal when swiped.
 * The row keeps no state: it hands the item back to the list's handlers.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { PD_14 } from '#/core/device/layout';
import { newRouteTo } from '#/navigation/newRouteTo';
import { AppleStyleSwipeableRow, type SwipeableHandle } from '#/ui/lists/AppleStyleSwipeableRow';
import { PlainView } from '#/ui/lists/PlainView';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import type { CollectItem } from './CollectItem';
import { CollectionItem } from './CollectionItem';
import { addressOf, type Place } from './favouriteLinks';

type Props = {
  item: CollectItem;
  place: Place;
  activeIndex: number;
  onShare: (item: CollectItem) => void;
  onRemove: (item: CollectItem) => void;
  /**
   * Gets the row's handle as it is about to open, so the list can deal with the row opened before.
   */
  onSwipe: (row: SwipeableHandle) => void;
};

/**
 * memo compares props shallowly, so handlers made anew on each render would redraw every row.
 */
export const FavouriteRow = memo(function FavouriteRow({
  item,
  place,
  activeIndex,
  onShare,
  onRemove,
  onSwipe,
}: Props) {
  // Without an address the press does nothing, but the swipe menu still works.
  const address = addressOf(item, place);
  return (
    <AppleStyleSwipeableRow
      onSwipeableWillOpen={onSwipe}
      rightMenu={[
        { text: '分享', color: colors.brand, onPress: () => onShare(item) },
        { text: '删除', color: colors.danger, onPress: () => onRemove(item) },
      ]}
    >
      <PlainView style={styles.row}>
        <Touchable activeOpacity={0.7} onPress={() => address && newRouteTo(address)}>
          <CollectionItem item={item} activeIndex={activeIndex} />
        </Touchable>
      </PlainView>
    </AppleStyleSwipeableRow>
  );
});

const styles = StyleSheet.create({
  row: { paddingHorizontal: PD_14, backgroundColor: colors.white },
});
