import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { adaptFontSize } from '#/core/device/layout';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { FooterRecord } from '#/ui/detail/footerRecord';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { ResearchStory } from '../records';
import { Strip } from './Strip';

type Props = { stories: readonly ResearchStory[]; record: FooterRecord };

export function StoryStrip({ stories, record }: Props) {
  const open = ({ id }: ResearchStory) => {
    record(ClickTypes.ArticleDetail, { related_id: id });
    newRouteTo(addressTo('article', { id }));
  };
  return (
    <Strip>
      {stories.map((item) => (
        <StoryItem key={item.id} item={item} onPress={() => open(item)} />
      ))}
    </Strip>
  );
}

const StoryItem = ({ item, onPress }: { item: ResearchStory; onPress: () => void }) => (
  <Touchable activeOpacity={0.8} onPress={onPress} style={styles.card}>
    <SizedPicture
      source="assets/research_icon_left.png"
      width={33}
      height={30}
      style={styles.opening}
    />
    <SizedPicture
      source="assets/research_icon_right.png"
      width={21}
      height={20}
      style={styles.closing}
    />
    <Text numberOfLines={4} style={styles.excerpt}>
      {item.desc}
    </Text>
    <Text numberOfLines={1} style={styles.title}>
      {item.title}
    </Text>
    <View style={styles.student}>
      <SizedPicture source={item.img} width={16} style={styles.avatar} />
      <Text style={styles.name}>{item.name}</Text>
      <Text numberOfLines={1} style={styles.project}>
        参与项目：{item.project}
      </Text>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  card: { width: 310, height: 168, padding: 14, borderRadius: radii.m, backgroundColor: '#F3F7FF' },
  opening: { position: 'absolute', top: 6, left: 6 },
  closing: { position: 'absolute', top: 81, right: 8 },
  excerpt: {
    marginHorizontal: 16,
    fontSize: adaptFontSize(12),
    lineHeight: 20,
    color: colors.text,
  },
  title: {
    marginTop: 8,
    marginLeft: 16,
    fontSize: adaptFontSize(10),
    lineHeight: 16,
    fontWeight: '600',
    color: colors.title,
  },
  student: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 'auto' },
  avatar: { borderRadius: 8 },
  name: { fontSize: adaptFontSize(12), fontWeight: '600', color: colors.title },
  project: { flex: 1, fontSize: adaptFontSize(10), color: colors.faint },
});
