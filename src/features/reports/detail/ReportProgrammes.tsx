/*
 * Lists a report's programmes, only the first few until the reader unfolds the rest, and hands a
 * tapped one to onPress.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { BaseStyle, PD_20 } from '#/core/device/layout';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { ReportProgramme } from './admissionReport';

/**
 * Both the cut and the toggle go by this number, so the toggle appears only when there is
 * something to hide: five programmes show without it, six show five and the toggle.
 */
const FOLDED = 5;

/**
 * onPress gets the whole programme; ReportDetail takes the id from it to record the tap and open
 * the page.
 */
type Props = { list: readonly ReportProgramme[]; onPress: (programme: ReportProgramme) => void };

export function ReportProgrammes({ list, onPress }: Props) {
  // The list starts folded, and the choice lasts as long as the component stays mounted.
  const [isExpanded, setExpanded] = useState(false);
  return (
    <>
      {(isExpanded ? list : list.slice(0, FOLDED)).map((programme) => (
        <Touchable
          key={programme.id}
          onPress={() => onPress(programme)}
          style={[styles.row, BaseStyle.bottomLine]}
        >
          <Text numberOfLines={1} style={styles.name}>
            {programme.major_cname}
          </Text>
          <Text numberOfLines={1} style={styles.english}>
            {programme.major_ename}
          </Text>
        </Touchable>
      ))}
      {list.length > FOLDED && (
        <Touchable onPress={() => setExpanded(!isExpanded)}>
          <Text style={styles.toggle}>{isExpanded ? '收起' : '展开全部'}</Text>
        </Touchable>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  row: { height: 74, justifyContent: 'center', gap: 4, marginHorizontal: PD_20 },
  name: { fontSize: 16, lineHeight: 22, color: colors.title },
  english: { fontSize: 13, lineHeight: 18, color: colors.faint },
  toggle: { paddingVertical: 14, fontSize: 14, textAlign: 'center', color: colors.link },
});
