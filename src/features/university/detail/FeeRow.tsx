/*
 * Shows tuition, room and living costs side by side, with a thin rule between the columns.
 * Tuition, its rule and its help button appear only when showsConsultEntries accepts the current
 * user. The help button opens a dialog whose open state is kept by useLayer.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { contentUrl } from '#/core/addresses/contentUrl';
import { useUserStore } from '#/core/state/useStores';
import { TipsModal } from '#/ui/dialogs/TipsModal';
import { useLayer } from '#/ui/layers/useLayer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { FeeText, UnivBaseInfo } from './UnivBaseInfo';

/**
 * The last two digits of the outer colours are an alpha of 00, so the rule fades out at both ends.
 */
const RULE = ['#D9DCE100', '#D9DCE1', '#D9DCE100'] as const;

/** What a year costs. */
export const FeeRow = observer(function FeeRow({ baseInfo }: { baseInfo: UnivBaseInfo }) {
  const { tuition_fee_text: tuition, room_fee_text: room, living_fee_text: living } = baseInfo;
  // This hook and useLayer stand before the early return, so that they run in the same order on
  // each render.
  const showsTuition = showsConsultEntries(useUserStore().info);
  const tips = useLayer();
  // One fee is enough to show the row, and a currency without a fee does not count. With a room
  // fee of 800 alone, the columns read "/", "约800" and "约/" for a user who sees tuition.
  if (!tuition?.fee && !room?.fee && !living?.fee) return null;

  // One element can stand in two places below, since a React element is only a description of what
  // to draw.
  const rule = <LinearGradient colors={RULE} style={styles.rule} />;
  return (
    <View style={styles.row}>
      {showsTuition && (
        <Fee label="学费" amount={tuition}>
          <Touchable aria-label="学费说明" hitSlop={12} onPress={() => tips.open()}>
            <Image source={contentUrl('orv-app/univ/icon-question.png')} style={styles.question} />
          </Touchable>
        </Fee>
      )}
      {showsTuition && rule}
      <Fee label="住宿费" before="约" amount={room} />
      {rule}
      <Fee label="生活费" before="约" amount={living} />
      <TipsModal
        lockName="univ-tuition-tips"
        modalVisible={tips.isOpen}
        onClose={tips.close}
        title="学费说明"
        desc="学费因学校所设立的不同项目而有所差异，各项目的收费标准各异。"
      />
    </View>
  );
});

type FeeProps = { label: string; before?: string; amount?: FeeText | null; children?: ReactNode };

/**
 * The || also replaces an empty fee with the slash, which ?? would not. The amount is nested in
 * the smaller Text, so it stays on one line of text with the word before it.
 */
const Fee = ({ label, before, amount, children }: FeeProps) => (
  <View style={styles.column}>
    <View style={styles.fee}>
      <Text style={styles.unit}>
        {before}
        <Text style={styles.amount}>{amount?.fee || '/'}</Text>
      </Text>
      <Text style={styles.unit}>{amount?.coin}</Text>
    </View>
    <View style={styles.labelLine}>
      <Text style={styles.label}>{label}</Text>
      {children}
    </View>
  </View>
);

/**
 * The fee line stretches over its whole column and may wrap, so a long amount pushes its currency
 * onto the next line instead of out of the column.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    marginBottom: 14,
    paddingVertical: 12,
    borderRadius: radii.m,
    backgroundColor: colors.page,
  },
  column: { flex: 1, alignItems: 'center', gap: 2 },
  rule: { width: 1 },
  amount: { fontSize: 17, fontWeight: '700' },
  fee: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignItems: 'baseline',
  },
  unit: { fontSize: 11, lineHeight: 24, textAlign: 'center', color: colors.title },
  labelLine: { flexDirection: 'row', alignItems: 'center', gap: 3 },
  label: { fontSize: 12, lineHeight: 17, color: colors.faint },
  question: { width: 12, height: 12 },
});
