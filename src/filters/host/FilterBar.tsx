import { type ComponentRef, type Ref, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PD_20 } from '#/core/device/layout';
import { colors } from '#/ui/theme';
import { DEFAULT_SORT } from '../listFilterTables';
import { loadOptionTables } from '../optionTables';
import { AnimatedDropDown } from '../titles/AnimatedDropDown';
import type { ListFilterQuery } from '../types';
import { type FilterKind, filtersOf } from './panelFor';

export const FILTER_BAR_HEIGHT = 46;

type Props = {
  kind: FilterKind;
  query: ListFilterQuery;
  show: boolean;
  currentTab: number;
  onPress: (wantOpen: boolean, tab: number) => void;
  /** What the titles read, for a screen that keeps this apart from the query. */
  labels?: readonly (string | undefined)[];
  /** To measure where a title stands. */
  titleRef?: (tab: number) => Ref<ComponentRef<typeof View>>;
  style?: StyleProp<ViewStyle>;
};

/** The titles of a list's filters. */
export function FilterBar({ kind, query, currentTab, labels, titleRef, style, ...bar }: Props) {
  useEffect(loadOptionTables, []);
  return (
    <View style={[styles.bar, style]}>
      {filtersOf(kind).map(({ title, label }, tab) => (
        <AnimatedDropDown
          {...bar}
          key={title}
          ref={titleRef?.(tab)}
          type={2}
          title={title}
          name={String((labels ? labels[tab] : label(query)) ?? '')}
          defaultName={DEFAULT_SORT.recommend_name}
          index={tab}
          curTab={currentTab}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  // Over the menu, which slides out from under it.
  bar: {
    zIndex: 10,
    height: FILTER_BAR_HEIGHT,
    flexDirection: 'row',
    gap: 10,
    paddingHorizontal: PD_20,
    backgroundColor: colors.white,
  },
});
