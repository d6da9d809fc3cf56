import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useKeptScroll } from '#/filters/frame/useKeptScroll';
import type { FilterOption, PanelMemory } from '#/filters/types';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { TickFoot } from './TickFoot';
import { TickRows } from './TickRows';
import { type Ids, inListOrder } from './ticks';
import { usePending } from './usePending';

const ROW = 52.5;

export type ColumnsChoice = {
  /** The place of the shown group; null for the left 不限. */
  index: number | null;
  /** In the order of the rows. */
  ids: string;
  /** How far the right column is scrolled. */
  offset: number;
  /** Nothing was chosen since 重置. */
  isReset: boolean;
};

type Props = {
  groups: readonly { name: string; child: readonly FilterOption[] }[];
  /** The group to begin with. What is no group's place stands for the left 不限, else for the first group. */
  index?: number | null;
  ids: Ids;
  /** A left 不限 that shows the options of all groups. */
  withAll?: boolean;
  /** The group after 重置. */
  resetIndex?: number;
  offset?: number;
  blue?: string;
  onConfirm: (choice: ColumnsChoice) => void;
};

/** A panel with groups on the left, and the options of one of them to tick. Another group drops the ticks. */
export function TwoColumns({
  groups,
  index,
  ids,
  withAll = false,
  resetIndex,
  offset = 0,
  blue = colors.link,
  onConfirm,
}: Props) {
  const [wanted, setWanted] = useState(index);
  const [pending, setPending] = usePending(ids);
  const [isReset, setReset] = useState(false);
  /** Every tap on the left starts the right column at its top. */
  const [round, setRound] = useState(0);
  const [memory] = useState<PanelMemory>({ offset });

  const shown = wanted != null && groups[wanted] ? wanted : withAll ? null : 0;
  const options =
    shown === null ? groups.flatMap(({ child }) => child) : (groups[shown]?.child ?? []);
  const chosen = inListOrder(options, pending);

  const show = (group: number | null | undefined, byReset = false) => {
    memory.offset = 0;
    setRound(round + 1);
    setWanted(group);
    setPending('');
    setReset(byReset);
  };
  const tick = (next: string) => {
    setPending(next);
    if (next) setReset(false);
  };
  const entry = (name: string, group: number | null) => (
    <Touchable
      key={group}
      role="tab"
      aria-selected={group === shown}
      onPress={() => show(group)}
      style={[styles.group, group === shown && [styles.shown, { borderLeftColor: blue }]]}
    >
      <Text numberOfLines={2} style={[styles.name, group === shown && { color: blue }]}>
        {name}
      </Text>
    </Touchable>
  );

  return (
    <View style={styles.panel}>
      <View style={styles.columns}>
        <ScrollView role="tablist" showsVerticalScrollIndicator={false} style={styles.groups}>
          {withAll && entry('不限', null)}
          {groups.map(({ name }, group) => entry(name, group))}
        </ScrollView>
        <Options key={round} memory={memory}>
          <TickRows options={options} ids={chosen} onChange={tick} rowHeight={ROW} blue={blue} />
        </Options>
      </View>
      <TickFoot
        blue={blue}
        onReset={() => show(resetIndex, true)}
        onConfirm={() =>
          onConfirm({ index: shown, ids: chosen, offset: memory.offset ?? 0, isReset })
        }
      />
    </View>
  );
}

const Options = ({ memory, children }: { memory: PanelMemory; children: ReactNode }) => (
  <ScrollView {...useKeptScroll(memory, 'offset')} style={styles.options}>
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  panel: { height: 315 },
  columns: { flex: 1, flexDirection: 'row' },
  groups: { flexGrow: 0, flexShrink: 0, width: '33.3%', backgroundColor: '#F7F7F7' },
  group: {
    height: ROW,
    justifyContent: 'center',
    paddingRight: 5,
    borderLeftWidth: 5,
    borderLeftColor: 'transparent',
  },
  shown: { backgroundColor: colors.white },
  name: { fontSize: 16, textAlign: 'center', color: '#020E19' },
  options: { flex: 1 },
});
