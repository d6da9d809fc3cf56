import { StyleSheet, View } from 'react-native';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { BtMentor } from '../records';
import { Heading } from '../shared/Heading';

export const MentorProfile = ({ mentor }: { mentor: BtMentor }) => (
  <>
    <View style={styles.row}>
      <View style={styles.frame}>
        <SizedPicture source={mentor.pic_mentor} width={86} style={styles.portrait} />
      </View>
      <View style={[styles.lines, styles.besideFrame]}>
        <Text style={[styles.name, styles.large]}>{mentor.name_mentor}</Text>
        <Text style={styles.fact}>{mentor.univ_mentor}</Text>
        <Text style={styles.fact}>研究方向：{mentor.research_mentor}</Text>
      </View>
    </View>
    <Heading title="导师简介" />
    {mentor.background_mentor?.map((line, place) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a line is its place
      <View key={place} style={styles.line}>
        <SizedPicture source="assets/bt_mentor_icon.png" width={14} style={styles.icon} />
        <Text style={styles.career}>{line}</Text>
      </View>
    ))}
  </>
);

export const OtherMentor = ({ mentor, onPress }: { mentor: BtMentor; onPress: () => void }) => (
  <Touchable onPress={onPress} style={[styles.row, styles.other]}>
    <SizedPicture source={mentor.pic_mentor} width={49} style={styles.portrait} />
    <View style={styles.lines}>
      <Text numberOfLines={1} style={styles.name}>
        {mentor.name_mentor}
      </Text>
      <Text numberOfLines={1} style={styles.fact}>
        {mentor.univ_mentor}
      </Text>
      <Text numberOfLines={1} style={styles.fact}>
        研究方向： {mentor.research_mentor}
      </Text>
    </View>
  </Touchable>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, marginHorizontal: 12 },
  other: { height: 76, alignItems: 'center' },
  frame: {
    alignSelf: 'flex-start',
    marginTop: -14,
    padding: 3,
    borderRadius: 11,
    backgroundColor: colors.white,
  },
  portrait: { borderRadius: radii.m },
  lines: { flex: 1 },
  besideFrame: { paddingTop: 12 },
  name: { fontSize: 15, lineHeight: 22, fontWeight: '600', color: colors.title },
  large: { fontSize: 19, lineHeight: 28 },
  fact: { fontSize: 12, lineHeight: 19, color: colors.faint },
  line: { flexDirection: 'row', gap: 8, marginHorizontal: 12, marginBottom: 6 },
  icon: { marginTop: 4 },
  career: { flex: 1, fontSize: 14, lineHeight: 22, color: colors.text },
});
