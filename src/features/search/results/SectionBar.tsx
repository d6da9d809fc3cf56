import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { adaptW, PD_14 } from '#/core/device/layout';
import { TurningDots } from '#/ui/loading/TurningDots';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { KINDS } from '../store/listKinds';
import { type Found, TOPICS } from '../store/searchAll';

type Props = Pick<Found, 'headlist' | 'isPartial'> & {
  active?: number;
  onPress: (type: number) => void;
};

const iconOf = (type: number) =>
  contentUrl(`orv-app/search/section-${type === TOPICS ? KINDS.info.type : type}.png`);

export const SectionBar = ({ headlist, isPartial, active, onPress }: Props) => (
  <View role="tablist" style={styles.bar}>
    {headlist.map(({ type, name }) => (
      <Touchable
        key={type}
        role="tab"
        aria-selected={type === active}
        onPress={() => onPress(type)}
        style={[styles.chip, type === active && styles.activeChip]}
      >
        <CacheImage source={{ uri: iconOf(type) }} style={styles.icon} />
        <Text style={[styles.name, type === active && styles.activeName]}>{name}</Text>
      </Touchable>
    ))}
    {isPartial && (
      <View role="progressbar" aria-label="加载中" style={styles.more}>
        <TurningDots size={19} />
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    height: 30,
    flexDirection: 'row',
    gap: adaptW(10),
    marginTop: 8,
    marginBottom: 5,
    marginHorizontal: PD_14,
  },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: adaptW(12),
    borderRadius: radii.pill,
    backgroundColor: colors.fill,
  },
  activeChip: { backgroundColor: colors.brandSoft },
  more: { justifyContent: 'center' },
  icon: { width: 15, height: 15 },
  name: { fontSize: 14, lineHeight: 20, color: colors.text },
  activeName: { fontWeight: '500', color: colors.brand },
});
