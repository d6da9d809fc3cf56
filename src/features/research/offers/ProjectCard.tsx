import { StyleSheet, View } from 'react-native';
import { adaptFontSize, WIDTH } from '#/core/device/layout';
import { SmallTag } from '#/ui/detail/SmallTag';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { ResearchProjectItem } from '../records';
import { ContactIcon } from '../shared/ContactIcon';
import { ProjectCover } from '../shared/ProjectCover';
import { useAskCount } from '../shared/useAskCount';

type Props = {
  project: ResearchProjectItem;
  onPress: () => void;
  /** Gets what counts the consultation. */
  onContact: (count: () => void) => void;
};

const CARD_WIDTH = WIDTH / 2 - 18;

export function ProjectCard({ project, onPress, onContact }: Props) {
  const counter = useAskCount(project);
  const mentor = project.name_mentor && `${project.name_mentor} · ${project.univ_mentor ?? ''}`;
  return (
    <Touchable
      role="link"
      accessible={false}
      activeOpacity={0.8}
      onPress={onPress}
      style={styles.card}
    >
      <ProjectCover project={project} width={CARD_WIDTH} height={116} />
      <View style={styles.lines}>
        <Text numberOfLines={2} style={styles.title}>
          {project.title}
        </Text>
        <View style={styles.row}>
          <Text numberOfLines={1} style={styles.note}>
            {counter.text}
          </Text>
          <ContactIcon onPress={() => onContact(counter.raise)} />
        </View>
        <View style={styles.row}>
          <SizedPicture source={project.pic_mentor} width={16} style={styles.avatar} />
          <Text numberOfLines={1} style={[styles.note, styles.mentor]}>
            {mentor}
          </Text>
        </View>
        <View style={[styles.row, styles.tags]}>
          {project.tags?.map((tag) => (
            <SmallTag key={tag} text={tag} />
          ))}
        </View>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    height: 231,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    borderRadius: radii.m,
    overflow: 'hidden',
  },
  lines: { flex: 1, justifyContent: 'space-between', paddingHorizontal: 8, paddingVertical: 6 },
  title: {
    height: 40,
    fontSize: adaptFontSize(14),
    lineHeight: 20,
    fontWeight: '600',
    color: colors.title,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  note: { flex: 1, fontSize: 11, lineHeight: 16, color: colors.faint },
  avatar: { borderRadius: 8 },
  mentor: { color: colors.text },
  tags: { height: 17, overflow: 'hidden' },
});
