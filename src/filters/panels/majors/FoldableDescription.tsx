import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChevronDown } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { MeasuredText } from '#/ui/text/MeasuredText';
import { Text } from '#/ui/text/Text';

type Props = { id: number; text: string; color: string };

const LINES = 2;

/** Which texts are longer, so that a panel that opens again has its arrows at once. */
const isLong = new Map<string, boolean>();

/** A description of two lines. An arrow shows the rest, and there is no way back. */
export function FoldableDescription({ id, text, color }: Props) {
  const key = `${id}_${text}`;
  const [hasArrow, setArrow] = useState(isLong.get(key));
  const [isOpen, setOpen] = useState(false);
  const style = [styles.text, { color }];
  return (
    <View style={styles.row}>
      <Text numberOfLines={isOpen ? undefined : LINES} style={[styles.fill, style]}>
        {text}
      </Text>
      {hasArrow && !isOpen && (
        <Touchable aria-label="展开" hitSlop={10} onPress={() => setOpen(true)}>
          <ChevronDown size={12} color={color} />
        </Touchable>
      )}
      {hasArrow === undefined && (
        <MeasuredText
          aria-hidden
          onLines={({ length }) => {
            isLong.set(key, length > LINES);
            setArrow(length > LINES);
          }}
          style={[styles.measure, style]}
        >
          {text}
        </MeasuredText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
  fill: { flex: 1 },
  text: { fontSize: 11, lineHeight: 16 },
  measure: { position: 'absolute', top: 0, left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
});
