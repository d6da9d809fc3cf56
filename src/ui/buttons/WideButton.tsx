import { StyleSheet } from 'react-native';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';

type Props = {
  label: string;
  onPress: () => unknown;
  height?: number;
  hasLargeLabel?: boolean;
  isBusy?: boolean;
};

/** The one thing that a page or a form leads to. At the foot of a page it lies in a `FootButton`. */
export const WideButton = ({ label, onPress, height = 46, hasLargeLabel, isBusy }: Props) => (
  <Touchable aria-busy={isBusy} onPress={() => void onPress()} style={[styles.button, { height }]}>
    <Text style={[styles.label, hasLargeLabel && styles.large, isBusy && styles.busy]}>
      {label}
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: {
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: radii.m,
    backgroundColor: colors.brand,
  },
  label: { fontSize: 16, fontWeight: '600', color: colors.white },
  large: { fontSize: 18, lineHeight: 25, fontWeight: '500' },
  busy: { opacity: 0.5 },
});
