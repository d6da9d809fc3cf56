import type { ReactNode } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { HEIGHT_HEADER } from '#/core/device/layout';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';
import { AnimatedLoading } from './AnimatedLoading';
import { LoadFailure } from './LoadFailure';

export type LoadingStatus = 'loading' | 'error' | 'success';

type Props = {
  loadingStatus: LoadingStatus;
  /** Loads again. Its first parameter is the press, so a reload function's flag "from page 1" counts as set. */
  onRefresh?: (event: GestureResponderEvent) => void;
  /** The room above the failure's picture, where the view begins far down the screen. */
  failureTop?: number;
  children?: ReactNode;
};

/** A screen's content, or what stands in its place until it is there. */
export function LoadingView({ loadingStatus, onRefresh, failureTop, children }: Props) {
  if (loadingStatus === 'success') return children;
  if (loadingStatus === 'loading') {
    return (
      <View style={[styles.frame, styles.centred]}>
        <AnimatedLoading />
      </View>
    );
  }
  return (
    <View style={styles.frame}>
      <LoadFailure top={failureTop ?? HEIGHT_HEADER + 160}>
        <RefreshButton onPress={onRefresh} />
      </LoadFailure>
    </View>
  );
}

type ButtonProps = { onPress: Props['onRefresh']; style?: ViewStyle };

export const RefreshButton = ({ onPress, style }: ButtonProps) => (
  <Touchable onPress={onPress} style={[styles.button, style]}>
    <Text style={styles.label}>刷新</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  frame: { flex: 1, width: '100%', alignItems: 'center' },
  centred: { justifyContent: 'center' },
  button: {
    paddingHorizontal: 36,
    paddingVertical: 9,
    borderWidth: 1,
    borderColor: colors.brand,
    borderRadius: radii.pill,
  },
  label: { fontSize: 15, lineHeight: 20, color: colors.brand },
});
