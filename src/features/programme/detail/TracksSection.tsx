/*
 * Shows the specialisations of a programme, optionally under an introduction and split into
 * groups. Two pieces of state drive it: the position of the chosen group, which selects the
 * tracks, and whether the list is unfolded. Choosing a group changes only the first, so an
 * unfolded list stays unfolded when the reader switches groups.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionBox } from '#/ui/detail/SectionBox';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { folded } from '../cards/FoldedText';
import type { TrackGroup } from '../records';

type Props = { introduction?: string | null; groups: readonly TrackGroup[] };

/**
 * The number of tracks shown while folded. The toggle appears only above it: 5 tracks are shown
 * whole without a toggle, while 7 show 5 and offer the other two.
 */
const FEW = 5;

/** The specialisations of a programme that publishes no courses. */
export function TracksSection({ introduction, groups }: Props) {
  // A position in `groups`, starting at the first. With a single group no choice is drawn, so it
  // stays 0 and that group's tracks are shown directly.
  const [chosen, setChosen] = useState(0);
  const [isExpanded, setExpanded] = useState(false);
  // The fallback covers an empty `groups`, a group without a list, and a position past the end
  // after `groups` has become shorter. In each case the box and the toggle disappear instead of
  // the render failing.
  const tracks = groups[chosen]?.list ?? [];

  return (
    <SectionBox title="细分方向">
      {Boolean(introduction) && <Text style={[folded.text, styles.above]}>{introduction}</Text>}
      {groups.length > 1 && (
        <View style={[styles.groups, styles.above]}>
          {groups.map(({ type_cname, type_name }, index) => (
            <Touchable
              key={`${type_cname} ${type_name}`}
              role="radio"
              aria-checked={index === chosen}
              onPress={() => setChosen(index)}
              style={[styles.group, index === chosen && styles.chosen]}
            >
              <Text style={[styles.name, index === chosen && styles.blue]}>{type_cname}</Text>
              <Text style={[styles.english, index === chosen && styles.blue]}>{type_name}</Text>
            </Touchable>
          ))}
        </View>
      )}
      {tracks.length > 0 && (
        <View style={styles.box}>
          {(isExpanded ? tracks : tracks.slice(0, FEW)).map(({ cname_track, ename_track }) => (
            <View key={`${cname_track} ${ename_track}`}>
              <Text style={styles.name}>{cname_track}</Text>
              <Text style={styles.english}>{ename_track}</Text>
            </View>
          ))}
        </View>
      )}
      {tracks.length > FEW && (
        <Touchable onPress={() => setExpanded(!isExpanded)} style={styles.toggle}>
          <Text style={[styles.name, styles.blue]}>{isExpanded ? '收起' : '展开全部'}</Text>
        </Touchable>
      )}
    </SectionBox>
  );
}

const styles = StyleSheet.create({
  above: { marginBottom: 10 },
  groups: { flexDirection: 'row', gap: 10 },
  group: {
    flex: 1,
    alignItems: 'center',
    padding: 6,
    borderRadius: radii.m,
    backgroundColor: colors.page,
  },
  chosen: { backgroundColor: colors.brandSoft },
  name: { fontSize: 14, lineHeight: 20, color: colors.title },
  english: { fontSize: 12, lineHeight: 17, color: colors.faint },
  blue: { color: colors.brand },
  box: { gap: 12, padding: 12, borderWidth: 1, borderColor: colors.line, borderRadius: radii.m },
  toggle: { alignItems: 'center', paddingTop: 12 },
});
