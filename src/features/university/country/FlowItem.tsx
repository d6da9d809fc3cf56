/*
 * Draws one step as a line with its number, name and acl_name, and the texts of its children below
 * while it is open. Each item keeps its own open state, so several steps can be open at once. The
 * whole item is the touch target, so a tap on one of the opened texts folds it again.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseStyle, PD_20 } from '#/core/device/layout';
import { ChevronDown, ChevronUp } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { FlowStep } from './CountryHomeData';

/**
 * The index counts from 0 and is shown from 01, so index 2 reads 03. isLast leaves out the line
 * that parts a step from the next.
 */
type Props = { data: FlowStep; index: number; isLast: boolean };

/** One step of the service, which folds open. */
export function FlowItem({ data, index, isLast }: Props) {
  // Only the first step starts open. The index is read for this at mount alone, so a later change
  // of it folds or opens nothing.
  const [isOpen, setOpen] = useState(index === 0);
  const Chevron = isOpen ? ChevronUp : ChevronDown;
  return (
    <Touchable
      aria-expanded={isOpen}
      onPress={() => setOpen(!isOpen)}
      style={[styles.step, !isLast && BaseStyle.bottomLine]}
    >
      <View style={styles.line}>
        <Text style={styles.title}>
          <Text style={styles.number}>{`0${index + 1}`}</Text> {data.step}
        </Text>
        <Text style={styles.who}>{data.acl_name}</Text>
        <Chevron size={16} color={colors.faint} />
      </View>
      {isOpen &&
        data.children?.map((text) => (
          <View key={text} style={styles.line}>
            <View style={styles.dot} />
            <Text style={styles.text}>{text}</Text>
          </View>
        ))}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  step: { gap: 8, marginHorizontal: PD_20, paddingVertical: 14 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  title: { flex: 1, fontSize: 16, lineHeight: 25, fontWeight: '700', color: colors.title },
  number: { fontSize: 18, color: colors.brand },
  who: { fontSize: 13, color: colors.faint },
  dot: { width: 6, height: 6, marginHorizontal: 7, borderRadius: 3, backgroundColor: '#A9C7FF' },
  text: { flex: 1, fontSize: 14, lineHeight: 20, color: colors.text },
});
