/*
 * Draws one job as a checkbox row with a tick, its name and, if it has one, a description that
 * unfolds. It keeps no state: the parent says whether the job is chosen and acts on the press.
 */
import { StyleSheet, View } from 'react-native';
import type { PositionGroup } from '#/api/appConfig';
import { usePanelKind } from '#/filters/frame/PanelKind';
import { Tick } from '#/filters/frame/Tick';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { FoldableDescription } from './FoldableDescription';

type Props = {
  job: PositionGroup['children'][number];
  isChosen: boolean;
  onPress: () => void;
};

export function EmploymentOptionRow({ job, isChosen, onPress }: Props) {
  const { blue } = usePanelKind();
  // `!!` turns an empty description into `false`. A bare empty string inside a `View` is text
  // outside `Text`, which React Native does not accept.
  return (
    <Touchable role="checkbox" aria-checked={isChosen} onPress={onPress} style={styles.row}>
      <Tick checked={isChosen} />
      <View style={styles.texts}>
        <Text style={[styles.name, isChosen && { color: blue }]}>{job.name_subtype}</Text>
        {!!job.desc_subtype && (
          <FoldableDescription
            id={job.id}
            text={job.desc_subtype}
            color={isChosen ? blue : colors.faint}
          />
        )}
      </View>
    </Touchable>
  );
}

/**
 * `flex: 1` on `texts` makes long names wrap beside the tick.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 8,
    padding: 10,
    borderRadius: 4,
    backgroundColor: '#FAFAFA',
  },
  texts: { flex: 1, gap: 4 },
  name: { fontSize: 13, lineHeight: 20, color: colors.title },
});
