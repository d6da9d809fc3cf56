import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { keepsFocus } from '../page/keepsFocus';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';

type Suggestion = {
  key: string | number;
  name: ReactNode;
  detail?: string;
  onPress: () => void;
};

type Props = {
  rows: readonly Suggestion[];
  /** Stands in the place of rows. */
  whenEmpty?: string;
  /** More rows than fit scroll. */
  maxHeight?: number;
  /** Where it lies. */
  style: StyleProp<ViewStyle>;
};

/** The box that drops from a field, over what follows it. */
export const Suggestions = ({ rows, whenEmpty, maxHeight = 200, style }: Props) => (
  <View {...keepsFocus} style={[styles.box, style]}>
    {/* The toolkit's own scroller gets no touches on Android where it lies outside its parents. */}
    <ScrollView nestedScrollEnabled keyboardShouldPersistTaps="always" style={{ maxHeight }}>
      {rows.map(({ key, name, detail, onPress }) => (
        <Touchable key={key} role="option" onPress={onPress} style={styles.row}>
          <Text style={styles.name}>{name}</Text>
          {detail !== undefined && <Text style={styles.detail}>{detail}</Text>}
        </Touchable>
      ))}
      {rows.length === 0 && whenEmpty !== undefined && (
        <Text style={[styles.row, styles.name, styles.none]}>{whenEmpty}</Text>
      )}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    left: 0,
    right: 0,
    borderRadius: radii.m,
    backgroundColor: colors.white,
    boxShadow: '0 4px 16px #0000001F',
  },
  row: { paddingHorizontal: 12, paddingVertical: 10 },
  name: { fontSize: 14, lineHeight: 20, color: colors.title },
  detail: { fontSize: 12, lineHeight: 18, color: colors.faint },
  none: { color: colors.faint },
});
