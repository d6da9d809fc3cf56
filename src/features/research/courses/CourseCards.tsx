import { StyleSheet, View } from 'react-native';
import { BaseStyle, PD_20 } from '#/core/device/layout';
import { isSet } from '#/core/values/isSet';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { BtCase, BtProject } from '../records';
import type { StudentStory } from './studentStories';

type Props<Item> = { item: Item; onPress: () => void };

export const CourseCard = ({ item, onPress, isLast }: Props<BtProject> & { isLast: boolean }) => (
  <Touchable onPress={onPress} style={[styles.card, styles.sides, !isLast && BaseStyle.bottomLine]}>
    <View style={styles.cover}>
      <SizedPicture source={item.pic_url} width={92} height={80} style={styles.picture} />
      {[item.pro_second_name, item.pro_first_name].filter(Boolean).map((name) => (
        <Text key={name} numberOfLines={1} style={styles.coverName}>
          {name}
        </Text>
      ))}
    </View>
    <View style={styles.lines}>
      <Text style={styles.heading}>{item.pro_name}</Text>
      <Text numberOfLines={1} style={styles.fact}>
        {item.title}
      </Text>
      <Text numberOfLines={1} style={[styles.fact, styles.blue]}>
        {item.tags?.join('  |  ')}
      </Text>
      <View style={[BaseStyle.row, BaseStyle.space]}>
        <Text style={styles.note}>
          <Places {...item} />
        </Text>
        {item.date_format ? <Text style={styles.note}>{item.date_format}开课</Text> : null}
      </View>
    </View>
  </Touchable>
);

function Places({ date_format, is_expired, enroll, quota }: BtProject) {
  if (!date_format) return '名额有限，先到先得';
  if (Number(is_expired)) return '报名已结束';
  return (
    <>
      已报名人数：<Text style={[styles.note, styles.red]}>{enroll}</Text> /{quota}
    </>
  );
}

export const StoryCard = ({ item, onPress }: Props<StudentStory>) => (
  <Touchable activeOpacity={0.8} onPress={onPress} style={styles.block}>
    <View style={styles.row}>
      <SizedPicture source={encodeURI(item.avatar)} width={24} style={styles.avatar} />
      <Text style={styles.strong}>{item.name}</Text>
      <Text numberOfLines={1} style={[styles.note, styles.rest]}>
        参与项目：{item.project}
      </Text>
    </View>
    <View style={styles.quote}>
      <Text numberOfLines={1} style={styles.strong}>
        {item.bg}
      </Text>
      <Text style={styles.account}>{item.des}</Text>
    </View>
  </Touchable>
);

export const CaseCard = ({ item, onPress, onCourse }: Props<BtCase> & { onCourse: () => void }) => (
  <View style={styles.block}>
    <Touchable onPress={onPress} style={styles.sides}>
      <View style={styles.student}>
        <SizedPicture source={item.logo_univ} width={60} contentFit="contain" />
        <Text numberOfLines={1} style={styles.note}>
          {item.cname_news}
        </Text>
      </View>
      <View style={styles.lines}>
        <Text numberOfLines={2} style={styles.strong}>
          {item.title_news}
        </Text>
        <Text style={styles.fact}>本科背景：{item.cuniv_news}</Text>
        <Text style={styles.fact}>语言成绩：{item.language_score}</Text>
      </View>
    </Touchable>
    <Touchable
      disabled={!isSet(item.course_show_id)}
      onPress={onCourse}
      style={[styles.row, styles.strip]}
    >
      <SizedPicture source="assets%2Fproject.png" alt="参与项目" width={49} height={10} />
      <View style={styles.divider} />
      <Text numberOfLines={1} style={[styles.fact, styles.rest]}>
        {item.point_exp}
      </Text>
    </Touchable>
  </View>
);

const styles = StyleSheet.create({
  card: { marginHorizontal: PD_20, paddingVertical: 14 },
  block: { gap: 8, marginHorizontal: PD_20, marginBottom: 18 },
  sides: { flexDirection: 'row', gap: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  lines: { flex: 1, justifyContent: 'space-between', gap: 2 },
  rest: { flex: 1 },
  cover: { width: 92, height: 80, justifyContent: 'center', alignItems: 'center' },
  picture: { position: 'absolute', top: 0, left: 0, borderRadius: radii.m },
  coverName: { fontSize: 14, lineHeight: 20, fontWeight: '700', color: colors.white },
  heading: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: colors.title },
  strong: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: colors.title },
  fact: { fontSize: 12, lineHeight: 18, color: colors.text },
  note: { fontSize: 11, lineHeight: 17, color: colors.faint },
  blue: { color: colors.brand },
  red: { color: colors.danger },
  avatar: { borderRadius: 12 },
  quote: { gap: 6, padding: 12, borderRadius: radii.m, backgroundColor: colors.page },
  account: { fontSize: 13, lineHeight: 21, textAlign: 'justify', color: colors.text },
  student: { width: 60, alignItems: 'center' },
  strip: {
    height: 32,
    paddingHorizontal: 10,
    borderRadius: radii.s,
    backgroundColor: colors.brandSoft,
  },
  divider: { width: 1, height: 12, backgroundColor: '#BFD4FF' },
});
