/*
 * Shows a small menu next to the item it belongs to, joined to it by a dot and a line. The caller
 * owns the open state and passes it as a LayerControl, along with the item's height on the screen,
 * from which the menu picks its direction. A press on an entry goes straight to the caller's
 * handler.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { HEIGHT } from '#/core/device/layout';
import { Layer } from '#/ui/layers/Layer';
import type { LayerControl } from '#/ui/layers/useLayer';
import { useModalLock } from '#/ui/layers/useModalLock';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

type Props = {
  menu: LayerControl;
  /** Where the item stands, from the top of the screen. */
  anchor: number;
  /** Only for items that come from a followed school or programme. */
  onUnfollow?: () => void;
  /**
   * Required, unlike onUnfollow, so the box has at least one entry.
   */
  onNoLike: () => void;
};

/** Closer to the bottom the menu opens upwards. */
const ROOM = 200;

/** What a student can do about one item of a feed. */
export function ItemMenu({ menu, anchor, onUnfollow, onNoLike }: Props) {
  // Only the backdrop and the back action are wired to close; an entry calls its handler and
  // nothing else.
  const { isOpen, close } = menu;
  useModalLock('home-item-menu', isOpen);
  // With a HEIGHT of 800, an anchor of 700 leaves 100, so the menu's lower edge is set 103 from
  // the bottom, 3 above the anchor. An anchor of 600 leaves exactly 200 and still opens downwards,
  // from 603. With both entries the menu is 12 + 14 + 2 × 42 = 110 high, which fits into ROOM.
  const place =
    HEIGHT - anchor < ROOM
      ? [styles.upwards, { bottom: HEIGHT - anchor + 3 }]
      : { top: anchor + 3 };
  return (
    <Layer isOpen={isOpen} backdropColor="#00000066" onBackdrop={close} onBack={close}>
      <View style={[styles.menu, place]}>
        <View style={styles.ring}>
          <View style={styles.dot} />
        </View>
        <View style={styles.line} />
        <View style={styles.box}>
          {onUnfollow && <Entry label="移出选校清单" picture="noguanzhu" onPress={onUnfollow} />}
          <Entry label="不喜欢这条内容" picture="nolike" onPress={onNoLike} />
        </View>
      </View>
    </Layer>
  );
}

/**
 * `picture` is a bare file name: folder and ending are added in Entry, so "nolike" becomes
 * orv-app/common/nolike.png.
 */
type EntryProps = { label: string; picture: string; onPress: () => void };

const Entry = ({ label, picture, onPress }: EntryProps) => (
  <Touchable onPress={onPress} style={styles.entry}>
    <Image source={contentUrl(`orv-app/common/${picture}.png`)} style={styles.picture} />
    <Text style={styles.label}>{label}</Text>
  </Touchable>
);

/**
 * Ring and line share an axis 12 from the right: 6 + 12 / 2 for the ring, 11.5 + 1 / 2 for the
 * line. column-reverse puts the dot at the bottom, next to the anchor, when the menu opens
 * upwards.
 */
const styles = StyleSheet.create({
  menu: { position: 'absolute', right: 16, alignItems: 'flex-end' },
  upwards: { flexDirection: 'column-reverse' },
  ring: {
    width: 12,
    height: 12,
    marginRight: 6,
    borderRadius: 6,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: '#FFFFFF66',
  },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.white },
  line: { width: 1, height: 14, marginRight: 11.5, backgroundColor: colors.white },
  box: { borderRadius: radii.m, backgroundColor: colors.white },
  entry: {
    width: 146,
    height: 42,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 10,
  },
  picture: { width: 22, height: 22 },
  label: { fontSize: 14, lineHeight: 20, color: colors.title },
});
