import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { HISTORY_KINDS, type HistoryKind } from './historyKinds';

type Props = { shown: HistoryKind; onChange: (kind: HistoryKind) => void };

export const KindTabs = ({ shown, onChange }: Props) => (
  <View role="tablist" style={styles.row}>
    {HISTORY_KINDS.map((kind) => (
      <Touchable
        key={kind.type}
        role="tab"
        aria-selected={kind === shown}
        onPress={() => kind !== shown && onChange(kind)}
        style={styles.tab}
      >
        <Text style={[styles.name, kind === shown && styles.shown]}>{kind.name}</Text>
        {kind === shown && (
          <LinearGradient
            colors={[colors.brand, '#9CC2FF']}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 0 }}
            style={styles.bar}
          />
        )}
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: 48 },
  tab: { flex: 1, justifyContent: 'center', alignItems: 'center' },
  name: { fontSize: 18, lineHeight: 28, color: colors.faint },
  shown: { fontSize: 20, fontWeight: '600', color: colors.title },
  bar: { position: 'absolute', bottom: 4, width: 24, height: 4, borderRadius: 2 },
});
