import { StyleSheet, View } from 'react-native';
import { WIDTH } from '#/core/device/layout';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { BtResearch } from '../records';
import { ProjectCover } from '../shared/ProjectCover';
import { useAskCount } from '../shared/useAskCount';

type Props = {
  project: BtResearch;
  onPress: () => void;
  /** Gets what counts the consultation. */
  onContact: (count: () => void) => void;
};

const CARD_WIDTH = Math.floor(WIDTH / 2 - 29);

export function MentorProjectCard({ project, onPress, onContact }: Props) {
  const counter = useAskCount(project);
  return (
    <Touchable
      role="link"
      accessible={false}
      activeOpacity={0.8}
      onPress={onPress}
      style={styles.card}
    >
      <ProjectCover project={project} width={CARD_WIDTH} height={108} />
      <Text numberOfLines={1} style={styles.title}>
        {project.title}
      </Text>
      <View style={styles.foot}>
        <Text numberOfLines={1} style={styles.count}>
          {counter.text}
        </Text>
        <Touchable hitSlop={8} onPress={() => onContact(counter.raise)} style={styles.button}>
          <Text style={styles.label}>咨询</Text>
        </Touchable>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    height: 183,
    borderRadius: radii.m,
    overflow: 'hidden',
    backgroundColor: colors.page,
  },
  title: { margin: 8, fontSize: 14, lineHeight: 20, fontWeight: '600', color: colors.title },
  foot: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 8 },
  count: { flex: 1, fontSize: 11, color: colors.faint },
  button: { paddingHorizontal: 9, borderRadius: radii.pill, backgroundColor: colors.brand },
  label: { fontSize: 12, lineHeight: 24, color: colors.white },
});
