/*
 * Draws a tab for each history kind and reports a press as the kind itself, not its index.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { TextTabs } from '#/ui/lists/TextTabs';
import { colors } from '#/ui/theme';
import { HISTORY_KINDS, type HistoryKind } from './historyKinds';

type Props = { shown: HistoryKind; onChange: (kind: HistoryKind) => void };

/**
 * The current tab is found by identity, so shown must be an object out of HISTORY_KINDS; a copy
 * would give -1.
 */
export const KindTabs = ({ shown, onChange }: Props) => (
  <TextTabs
    names={HISTORY_KINDS.map(({ name }) => name)}
    current={HISTORY_KINDS.indexOf(shown)}
    onPress={(index) => {
      const kind = HISTORY_KINDS[index];
      // A press on the current tab is dropped, so it neither posts a click nor loads the list
      // again.
      if (kind && kind !== shown) onChange(kind);
    }}
    look={styles}
    mark={
      <LinearGradient
        colors={[colors.brand, '#9CC2FF']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 0 }}
        style={styles.bar}
      />
    }
  />
);

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', height: 48 },
  tab: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  name: { fontSize: 18, lineHeight: 28, color: colors.faint },
  currentName: { fontSize: 20, fontWeight: '600', color: colors.title },
  bar: { position: 'absolute', bottom: 4, width: 24, height: 4, borderRadius: 2 },
});
