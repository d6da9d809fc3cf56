/*
 * Lays out a panel in two scrolling parts that move together: tapping a group scrolls to its
 * choices, and dragging the choices moves the highlight. `useGroupScroll` owns that link and keeps
 * the positions in the caller's `previous`, while this component hands it the group ids and
 * spreads its handlers over both lists. What is chosen stays with the caller.
 */
import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FormScrollView } from '#/ui/page/FormScrollView';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { usePanelKind } from './PanelKind';
import { useBodyHeight } from './useBodyHeight';
import { type GroupScroll, useGroupScroll } from './useGroupScroll';

export type PanelGroup = {
  /**
   * Must be unique in the panel: it is the key of the row and the section, and both are measured
   * under it.
   */
  id: number | string;
  name: string;
  /** Is something of it chosen? */
  isChosen: boolean;
  /** Over its choices, where its name isn't enough. */
  title?: ReactNode;
  choices: ReactNode;
};

/**
 * Highlights a group by its place in `groups` without scrolling to it.
 */
export type GroupPanelHandle = { mark(index: number): void };

type Props = GroupScroll & { ref?: Ref<GroupPanelHandle>; groups: readonly PanelGroup[] };

/** A panel's body: its groups in a column, and beside it the choices of all of them in one list. */
export function GroupPanel({ ref, groups, ...options }: Props) {
  const { blue } = usePanelKind();
  const height = useBodyHeight(options.height);
  // The capped height has to come after `options`, so that it replaces the wanted one. The hook
  // works out from it whether a group's row is in view, so it must be the height that the body
  // really gets.
  const scroll = useGroupScroll(
    groups.map(({ id }) => id),
    { ...options, height },
  );
  useImperativeHandle(ref, () => ({ mark: scroll.mark }));
  return (
    <View style={[styles.body, { height }]}>
      <ScrollView
        {...scroll.column}
        role="tablist"
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        style={styles.column}
      >
        {groups.map(({ id, name, isChosen }, index) => (
          <View key={id} {...scroll.row(id)}>
            <Touchable
              role="tab"
              aria-selected={index === scroll.active}
              onPress={() => scroll.press(index)}
              style={[styles.group, index === scroll.active && styles.active]}
            >
              <View style={[styles.dot, isChosen && { backgroundColor: blue }]} />
              <Text style={styles.name}>{name}</Text>
            </Touchable>
          </View>
        ))}
      </ScrollView>
      <FormScrollView {...scroll.choices} style={styles.choices} contentContainerStyle={styles.end}>
        {groups.map(({ id, name, title = name, choices }) => (
          <View key={id} {...scroll.section(id)} style={styles.section}>
            {typeof title === 'string' ? <Text style={styles.title}>{title}</Text> : title}
            {choices}
          </View>
        ))}
      </FormScrollView>
    </View>
  );
}

/**
 * The column's 100, the section's padding of twice 15 and two gaps of 10 between chips make up the
 * 150 that `CHIP_WIDTH` takes off the screen's width. If one of them grows here, three chips may
 * no longer fit in a row. The white dot keeps its room when nothing is chosen, so names don't
 * shift.
 */
const styles = StyleSheet.create({
  body: { flexDirection: 'row' },
  column: { flexGrow: 0, width: 100, backgroundColor: colors.fill },
  group: {
    minHeight: 42,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 8,
    paddingHorizontal: 10,
  },
  active: { backgroundColor: colors.white },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: colors.white },
  name: { flex: 1, fontSize: 13, lineHeight: 18, color: colors.title },
  choices: { flex: 1 },
  end: { paddingBottom: 14 },
  section: { gap: 10, paddingTop: 14, paddingHorizontal: 15 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.title },
});
