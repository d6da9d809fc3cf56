import { type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Swipeable, { type SwipeableMethods } from 'react-native-gesture-handler/ReanimatedSwipeable';
import { WIDTH } from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import type { Icon } from '../icons';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors } from '../theme';
import { dropDragClick } from './dropDragClick';

const ACTION_WIDTH = 64;
/** The left half of the screen stays free for the swipe that goes back. */
const RIGHT_HALF = { left: -WIDTH / 2 };

export type SwipeableHandle = Pick<SwipeableMethods, 'close'>;

type Props = {
  rightMenu: readonly { text: string; color: string; icon?: Icon; onPress: () => void }[];
  actionWidth?: number;
  /** The buttons don't close the row. */
  staysOpen?: boolean;
  /** The row begins to open: the moment to close the one that stands open. */
  onSwipeableWillOpen?: (row: SwipeableHandle) => void;
  onSwipeableRightOpen?: (row: SwipeableHandle) => void;
  children: ReactNode;
};

/** A row that slides aside from the buttons that lie under its right end. */
export function AppleStyleSwipeableRow({
  rightMenu,
  actionWidth = ACTION_WIDTH,
  staysOpen = false,
  onSwipeableWillOpen,
  onSwipeableRightOpen,
  children,
}: Props) {
  const row = useRef<SwipeableMethods>(null);
  const [isOpen, setOpen] = useState(false);
  // The library's own handle may be another one after any render, and lists know their rows by it.
  const [handle] = useState<SwipeableHandle>({ close: () => row.current?.close() });

  return (
    <Swipeable
      ref={row}
      friction={2}
      rightThreshold={40}
      hitSlop={isOpen ? undefined : RIGHT_HALF}
      onSwipeableOpenStartDrag={dropDragClick}
      onSwipeableCloseStartDrag={dropDragClick}
      onSwipeableWillOpen={() => onSwipeableWillOpen?.(handle)}
      onSwipeableOpen={() => {
        setOpen(true);
        onSwipeableRightOpen?.(handle);
      }}
      onSwipeableClose={() => setOpen(false)}
      renderRightActions={() => (
        <View style={styles.strip}>
          {rightMenu.map(({ text, color, icon: Mark, onPress }) => {
            const act = () => {
              onPress();
              if (staysOpen) return;
              setOpen(false);
              // Later, since the action may have removed this very row.
              clock.after(0, handle.close);
            };
            return (
              <Touchable
                key={text}
                style={[styles.action, { width: actionWidth, backgroundColor: color }]}
                onPress={act}
                // VoiceOver finds it under the closed row, too, and its tap would reach only the row.
                onAccessibilityTap={act}
              >
                {Mark && <Mark size={18} color={colors.white} />}
                <Text style={styles.text}>{text}</Text>
              </Touchable>
            );
          })}
        </View>
      )}
    >
      {children}
    </Swipeable>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row' },
  action: { gap: 4, padding: 10, justifyContent: 'center', alignItems: 'center' },
  text: { fontSize: 14, color: colors.white },
});
