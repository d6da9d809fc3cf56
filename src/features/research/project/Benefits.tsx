import { StyleSheet, View } from 'react-native';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { Figure } from '../shared/Figure';

const BENEFITS = [
  { name: '名校推荐信', path: 'assets/bt_detail_recommend.png', less: 48 },
  { name: '国际会议英文论文', path: 'pc/img/backgroundup/lunwen2.png', less: 48 },
  { name: '留学申请竞争力提升', path: 'assets/bt_detail_jzl.png', less: 24 },
];

export const Benefits = () =>
  BENEFITS.map(({ name, ...figure }, index) => (
    <View key={name}>
      <View style={styles.row}>
        <Text style={styles.number}>{`0${index + 1}`}</Text>
        <Text style={styles.name}>{name}</Text>
      </View>
      <Figure {...figure} alt={name} />
    </View>
  ));

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginVertical: 12,
    marginHorizontal: 24,
  },
  number: {
    paddingHorizontal: 6,
    borderRadius: radii.s,
    overflow: 'hidden',
    fontSize: 12,
    lineHeight: 18,
    fontWeight: '600',
    color: colors.white,
    backgroundColor: colors.brand,
  },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: colors.title },
});
