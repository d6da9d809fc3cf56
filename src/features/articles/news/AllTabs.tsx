/*
 * Lays a panel with all categories over the articles, with a shade behind it that closes the panel
 * when touched. The parent owns isOpen and the current page; a tap on a cell reports its index
 * through onPick, and a touch on the shade calls onClose. The one state kept here makes the layer
 * outlive the panel until shortly after the finger has left.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ArticleCategoryTab } from '#/api/records/home';
import { PD_14, WIDTH } from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { STRIP_HEIGHT } from './ScrollTabBar';

type Props = {
  isOpen: boolean;
  tabs: readonly ArticleCategoryTab[];
  page: number;
  onPick: (index: number) => void;
  onClose: () => void;
};

/** A browser's tap comes this soon after the finger has left. */
const TAP = 100;

/** All categories at a glance, below the strip. */
export function AllTabs({ isOpen, tabs, page, onPick, onClose }: Props) {
  // The shade goes at a touch, but stays unseen under the finger: else the card below would get the tap.
  const [isTouched, setTouched] = useState(false);
  // Closed by a touch, the layer goes through isOpen false with isTouched true, where it is
  // invisible but still takes touches, and is removed TAP after the release.
  if (!isOpen && !isTouched) return null;
  // Both the release and a touch taken over by another responder must end here. Otherwise
  // isTouched would stay true and the unseen layer would go on catching touches.
  const letGo = () => void clock.after(TAP, () => setTouched(false));

  return (
    <View style={styles.layer}>
      <View
        onStartShouldSetResponder={() => true}
        onResponderGrant={() => {
          // Has to be set together with the closing: with isOpen false and this still false, the
          // component would return null under the finger.
          setTouched(true);
          onClose();
        }}
        onResponderRelease={letGo}
        onResponderTerminate={letGo}
        style={[StyleSheet.absoluteFill, isOpen && styles.shade]}
      />
      {isOpen && (
        <View style={styles.panel}>
          {tabs.map(({ type, name }, index) => (
            <Touchable key={type} onPress={() => onPick(index)} style={styles.cell}>
              <Text numberOfLines={1} style={[styles.name, index === page && styles.current]}>
                {name}
              </Text>
            </Touchable>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Four cells fill a row: the 30 stands for the three gaps of 10 between them, and the two PD_14
 * for the margins at both sides. The layer begins below the strip, which therefore stays uncovered
 * and can be pressed while the panel is open.
 */
const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, top: STRIP_HEIGHT },
  shade: { backgroundColor: colors.veil },
  panel: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: 10,
    paddingTop: 4,
    paddingBottom: 6,
    paddingLeft: PD_14,
    backgroundColor: colors.white,
  },
  cell: {
    width: (WIDTH - 2 * PD_14 - 30) / 4,
    height: 32,
    marginBottom: 8,
    borderRadius: radii.s,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.page,
  },
  name: { fontSize: 12, lineHeight: 17, color: colors.text },
  current: { fontWeight: '500', color: colors.brand },
});
