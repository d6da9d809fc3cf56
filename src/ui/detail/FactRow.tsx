import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { adaptW } from '#/core/device/layout';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors } from '../theme';
import { ArrowLink } from './ArrowLink';

type Props = {
  label: string;
  value?: ReactNode;
  numberOfLines?: number;
  /** With it the value can be tapped; `link` says where that leads. */
  onPress?: () => void;
  link?: string;
  /** Right after the value. */
  mark?: ReactNode;
  /** Under the value. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
};

/** Narrow phones need the room between two facts side by side. */
const LABEL_WIDTH = Math.min(68, adaptW(72));

/** A grey label with its value, in the head of a programme's or a case's page. */
export function FactRow({ label, value, onPress, link, mark, children, ...props }: Props) {
  const line = (
    <>
      <View style={styles.marked}>
        <Text numberOfLines={props.numberOfLines} style={styles.value}>
          {value}
        </Text>
        {mark}
      </View>
      {link !== undefined && <ArrowLink label={link} />}
    </>
  );
  return (
    <View style={[styles.row, props.style]}>
      <Text style={[styles.label, props.labelStyle]}>{label}</Text>
      <View style={styles.rest}>
        {onPress ? (
          <Touchable onPress={() => onPress()} style={styles.line}>
            {line}
          </Touchable>
        ) : (
          <View style={styles.line}>{line}</View>
        )}
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: 5 },
  label: {
    minWidth: LABEL_WIDTH,
    paddingRight: 4,
    fontSize: 14,
    lineHeight: 20,
    color: colors.faint,
  },
  rest: { flex: 1 },
  line: { flexDirection: 'row', gap: 8 },
  marked: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  value: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: colors.title },
});
