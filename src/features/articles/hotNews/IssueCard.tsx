import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { adaptW, createAdaptiveStyleSheet } from '#/core/layout';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { type HotNewsItem, readCount } from './hotNews';

type Props = { item: HotNewsItem; displayOrder: number; onPress: () => void };

const SIDEWAYS = { start: { x: 0, y: 0 }, end: { x: 1, y: 0 } };

export const IssueCard = ({ item, displayOrder, onPress }: Props) => (
  <Touchable activeOpacity={0.7} onPress={onPress} style={styles.card}>
    <View style={styles.cover}>
      <SizedPicture source={item.cover} width={adaptW(84)} height={adaptW(110)} />
      {displayOrder !== 0 && (
        <LinearGradient {...SIDEWAYS} colors={['#FF9A3D', '#FF5A1F']} style={styles.tag}>
          <Text style={styles.number}>{`第${displayOrder}期`}</Text>
        </LinearGradient>
      )}
    </View>
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.title}>
        {item.title}
      </Text>
      <Text numberOfLines={2} style={styles.desc}>
        {item.desc}
      </Text>
      <LinearGradient {...SIDEWAYS} colors={['#FFF1E500', '#FFF1E5']} style={styles.strip}>
        <SizedPicture source="orv-app/studyabroadnews/fire.png" width={adaptW(12)} />
        <Text style={styles.count}>{readCount(item)}</Text>
      </LinearGradient>
    </View>
  </Touchable>
);

const styles = createAdaptiveStyleSheet({
  card: {
    flexDirection: 'row',
    gap: 12,
    marginHorizontal: 14,
    marginBottom: 20,
    padding: 10,
    borderRadius: 8,
    backgroundColor: colors.white,
    boxShadow: '0 2px 12px rgba(120,72,30,0.1)',
  },
  cover: { borderRadius: 9, overflow: 'hidden', backgroundColor: colors.page },
  tag: { position: 'absolute', top: 0, right: 0, paddingHorizontal: 6, borderBottomLeftRadius: 9 },
  number: { fontSize: 10, lineHeight: 18, fontWeight: '600', color: colors.white },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: colors.title },
  desc: { fontSize: 12, lineHeight: 18, color: colors.faint },
  strip: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: 3,
    marginTop: 'auto',
    paddingHorizontal: 8,
    borderRadius: 10,
  },
  count: { fontSize: 12, lineHeight: 20, color: '#F0650E' },
});
