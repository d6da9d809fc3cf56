/*
 * Hangs a panel of option columns under the report's filter buttons. `scrollOffset` moves the
 * panel along with the page, two unseen masks close it on a tap outside, and the back press closes
 * it too. The caller decides what an option does, including whether its tap closes the panel.
 */
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { adaptW, createAdaptiveStyleSheet, HEIGHT_HEADER } from '#/core/device/layout';
import { useBackPress } from '#/ui/layers/useBackPress';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { palette } from '../palette';
import { TITLE_HEIGHT } from './BudgetCard';
import { FOOTER_HEIGHT } from './ReportFooter';

const UNDER_BUTTONS = HEIGHT_HEADER + adaptW(70 + TITLE_HEIGHT);
/** No mask lies over the buttons, so that one filter leads straight to the other. */
const BUTTON_BAND = adaptW(30);

type Option = {
  key: number | string;
  name?: string | null;
  isCurrent: boolean;
  onPress: () => void;
};

type Props = {
  /** Their least widths and `right` are design units. */
  columns: readonly { width: number; options: readonly Option[] }[];
  right: number;
  /**
   * In screen points, unlike `right`: it is subtracted from a place that adaptW has already
   * converted.
   */
  scrollOffset: number;
  onClose: () => void;
};

export function FilterDropdown({ columns, right, scrollOffset, onClose }: Props) {
  // The panel rises with the scroll but stops at the header. If UNDER_BUTTONS were 200 and
  // HEIGHT_HEADER 80, an offset of 50 would give 150, and one of 150 would give 80 instead of 50.
  const top = Math.max(HEIGHT_HEADER, UNDER_BUTTONS - scrollOffset);
  // Keeps the panel 8 design units above the footer; a longer list scrolls inside it.
  const bottom = useSafeAreaInsets().bottom + adaptW(FOOTER_HEIGHT + 8);
  useBackPress(() => {
    onClose();
    return true;
  });
  const mask = { accessible: false, tabIndex: -1, onPress: onClose } as const;

  // The layer and the room are `box-none`, so a touch in the uncovered band reaches the buttons
  // below, and one beside the panel falls through to a mask. Columns are keyed by their width, so
  // two columns of one panel must differ in it.
  return (
    <View style={[StyleSheet.absoluteFill, styles.layer]}>
      <Pressable {...mask} style={{ height: top - BUTTON_BAND }} />
      <Pressable {...mask} style={{ flex: 1, marginTop: BUTTON_BAND }} />
      <View style={[styles.room, { top, bottom, right: adaptW(right) }]}>
        <View style={styles.panel}>
          {columns.map(({ width, options }, index) => (
            <ScrollView
              key={width}
              showsVerticalScrollIndicator={false}
              style={index > 0 && styles.second}
            >
              <View role="list" style={{ minWidth: adaptW(width) }}>
                {options.map(({ key, name, isCurrent, onPress }) => (
                  <Touchable key={key} role="option" aria-selected={isCurrent} onPress={onPress}>
                    <Text style={[styles.option, isCurrent && styles.current]}>{name}</Text>
                  </Touchable>
                ))}
              </View>
            </ScrollView>
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = createAdaptiveStyleSheet({
  layer: { zIndex: 20, pointerEvents: 'box-none' },
  room: { position: 'absolute', pointerEvents: 'box-none' },
  panel: {
    maxHeight: '100%',
    flexDirection: 'row',
    overflow: 'hidden',
    borderRadius: 6,
    backgroundColor: '#FFE98C',
    boxShadow: '0 4px 14px #7A3C0033',
  },
  second: { backgroundColor: '#FFF3BD' },
  option: {
    paddingVertical: 8,
    paddingHorizontal: 10,
    fontSize: 12,
    lineHeight: 17,
    color: palette.faint,
    textAlign: 'center',
  },
  current: { fontWeight: '600', color: palette.ink },
});
