/*
 * Draws a settings row from `LinkRow`, with a picture in front and either a value or an arrow at
 * its end.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { adaptW, BaseStyle, createAdaptiveStyleSheet } from '#/core/device/layout';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { colors } from '#/ui/theme';
import { LinkRow } from './LinkRow';

type Props = {
  title: string;
  /** An address. */
  icon: string;
  /** A line below, which begins under the title. */
  isShowBottomLine: boolean;
  /** In place of leading on. */
  value?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * Only an undefined `value` brings the arrow; an empty string still counts as a value.
 */
export function SettingMenuCell({ title, icon, isShowBottomLine, value, onPress, style }: Props) {
  return (
    <>
      <LinkRow
        title={title}
        titleStyle={BaseStyle.f14}
        left={<CacheImage source={{ uri: icon }} style={styles.icon} />}
        right={value}
        hasArrow={value === undefined}
        arrowSize={adaptW(12)}
        onPress={onPress}
        style={[styles.row, style]}
      />
      {isShowBottomLine && <View style={styles.line} />}
    </>
  );
}

/**
 * The line starts under the title: 14 of padding, 20 of icon and 11 of margin make 45. At a pixel
 * ratio of 3 a hairline is about 0.33, so 0.4 is used instead.
 */
const styles = createAdaptiveStyleSheet({
  row: { height: 55, paddingHorizontal: 14 },
  icon: { width: 20, height: 20, marginRight: 11 },
  line: {
    height: Math.max(0.4, StyleSheet.hairlineWidth),
    marginLeft: 45,
    backgroundColor: colors.line,
  },
});
