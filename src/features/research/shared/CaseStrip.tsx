import { StyleSheet, View } from 'react-native';
import { SchoolLogo } from '#/cards/SchoolLogo';
import { adaptFontSize } from '#/core/device/layout';
import { SmallTag } from '#/ui/detail/SmallTag';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { BtSuccessCase } from '../records';
import { Strip } from './Strip';

const SIZE = { width: 310, height: 190 };

export const CaseStrip = ({ cases }: { cases: readonly BtSuccessCase[] }) => (
  <Strip>
    {cases.map((item) => (
      <MentorCaseItem key={item.id} item={item} />
    ))}
  </Strip>
);

const MentorCaseItem = ({ item }: { item: BtSuccessCase }) => (
  <View style={styles.card}>
    <SizedPicture {...SIZE} source="assets/bt_case_bg.png" style={styles.ground} />
    <View style={[styles.row, styles.student]}>
      <Text style={styles.name}>{item.cname_news}</Text>
      <SmallTag text={item.cuniv_news} tone="outlined" />
      <SmallTag text={item.yy} tone="outlined" />
    </View>
    <Text numberOfLines={2} style={styles.fact}>
      科研导师：{item.name_mentor}·{item.univ_mentor}
    </Text>
    <Text numberOfLines={1} style={styles.fact}>
      参与项目：{item.point_exp}
    </Text>
    <View style={[styles.row, styles.offer]}>
      <SchoolLogo uri={item.logo} size={48} />
      <Text numberOfLines={2} style={styles.headline}>
        {item.title_news}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...SIZE,
    gap: 4,
    padding: 14,
    borderRadius: radii.m,
    overflow: 'hidden',
    backgroundColor: colors.page,
  },
  ground: { position: 'absolute', top: 0, left: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  student: { height: 30, overflow: 'hidden' },
  name: { flexShrink: 0, fontSize: adaptFontSize(14), fontWeight: '600', color: colors.title },
  fact: { fontSize: adaptFontSize(12), lineHeight: 20, color: colors.text },
  offer: { marginTop: 'auto', padding: 8, borderRadius: radii.m, backgroundColor: colors.white },
  headline: {
    flex: 1,
    fontSize: adaptFontSize(12),
    lineHeight: 20,
    fontWeight: '600',
    color: colors.title,
  },
});
