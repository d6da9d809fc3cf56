/*
 * Draws options as a radio group without keeping a choice. The caller marks the chosen one through
 * `isChosen`, and a tap runs that option's own `onPress`; nothing here prevents two marks at once.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { palette } from '../palette';

type Option = {
  /**
   * Has to be unique within the list, as React tells the options apart by it.
   */
  key: number | string;
  label: string;
  icon?: ReactNode;
  isChosen: boolean;
  onPress: () => void;
};

/** Rows, or tiles in two columns. */
export const Options = ({ options, columns }: { options: readonly Option[]; columns?: 2 }) => (
  <View role="radiogroup" style={styles.options}>
    {options.map(({ key, label, icon, isChosen, onPress }) => (
      <Touchable
        key={key}
        role="radio"
        aria-checked={isChosen}
        onPress={onPress}
        style={[styles.option, columns === 2 && styles.tile, isChosen && styles.chosen]}
      >
        {icon}
        <Text style={[styles.label, isChosen && styles.chosenLabel]}>{label}</Text>
      </Touchable>
    ))}
  </View>
);

/**
 * Two tiles of 48.4% leave 3.2% between them, and a third wraps to the next row. `tile` and
 * `chosen` come later in the style array, so they override the width and ground of `option`.
 */
const styles = createAdaptiveStyleSheet({
  options: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: adaptW(10),
  },
  option: {
    width: '100%',
    alignItems: 'center',
    gap: adaptW(5),
    paddingVertical: 12,
    borderRadius: 10,
    backgroundColor: palette.cream,
  },
  tile: { width: '48.4%' },
  chosen: { backgroundColor: palette.yellow },
  label: { fontSize: 14, lineHeight: 20, color: '#6B524C' },
  chosenLabel: { fontWeight: '600', color: palette.ink },
});
