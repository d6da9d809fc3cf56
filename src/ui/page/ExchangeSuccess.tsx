import { ScrollView, StyleSheet, View } from 'react-native';
import { BaseStyle, PD_20 } from '#/core/device/layout';
import { Check } from '../icons';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii, spaces } from '../theme';
import { BottomSafeSpacer } from './BottomSafeSpacer';
import { Page } from './Page';

type Props = {
  /** Values by their labels. */
  facts: Record<string, string | number | null | undefined>;
  /** What leads nowhere has no button. */
  onRecords?: () => void;
  homeName: string;
  onHome?: () => void;
};

/** What points were spent on, and the ways on from there. */
export function ExchangeSuccess({ facts, onRecords, homeName, onHome }: Props) {
  return (
    <Page title="兑换成功">
      <ScrollView contentContainerStyle={styles.content}>
        <View style={[BaseStyle.center, styles.halo]}>
          <View style={[BaseStyle.center, styles.disc]}>
            <Check size={48} strokeWidth={3} color={colors.white} />
          </View>
        </View>
        <Text style={styles.cheer}>恭喜您，兑换成功</Text>
        <View style={styles.facts}>
          {Object.entries(facts).map(([label, value]) => (
            <View key={label} style={styles.fact}>
              <Text style={styles.label}>{label}</Text>
              <Text numberOfLines={2} style={styles.value}>
                {value}
              </Text>
            </View>
          ))}
        </View>
        {onRecords && (
          <Touchable onPress={onRecords} style={[BaseStyle.center, styles.button, styles.filled]}>
            <Text style={[styles.action, { color: colors.white }]}>查看兑换记录</Text>
          </Touchable>
        )}
        {onHome && (
          <Touchable onPress={onHome} style={[BaseStyle.center, styles.button]}>
            <Text style={styles.action}>{homeName}</Text>
          </Touchable>
        )}
      </ScrollView>
      <BottomSafeSpacer />
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { padding: PD_20, paddingTop: 36 },
  halo: {
    alignSelf: 'center',
    width: 133,
    height: 133,
    borderRadius: radii.pill,
    backgroundColor: colors.brandSoft,
  },
  disc: { width: 89, height: 89, borderRadius: radii.pill, backgroundColor: colors.link },
  cheer: {
    marginTop: spaces.l,
    fontSize: 20,
    lineHeight: 28,
    fontWeight: '600',
    color: colors.title,
    textAlign: 'center',
  },
  facts: {
    gap: spaces.m,
    marginVertical: spaces.xl,
    paddingVertical: PD_20,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  fact: { flexDirection: 'row', gap: spaces.xl },
  label: { fontSize: 15, lineHeight: 22, color: colors.faint },
  value: { flex: 1, fontSize: 15, lineHeight: 22, color: colors.title, textAlign: 'right' },
  button: {
    height: 44,
    marginBottom: spaces.m,
    borderWidth: 1,
    borderColor: colors.link,
    borderRadius: radii.m,
  },
  filled: { backgroundColor: colors.link },
  action: { fontSize: 16, lineHeight: 22, color: colors.link },
});
