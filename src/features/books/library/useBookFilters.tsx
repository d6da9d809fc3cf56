/*
 * Builds the filter bar and its drop-down panel as two separate elements, because the caller has
 * to place them apart: the bar may scroll with a list while the panel lies over it. Both share one
 * menu and one current tab. The hook holds no choice itself; it reads `filter` and reports
 * changes.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { BaseStyle } from '#/core/device/layout';
import { SelectItem } from '#/filters/SelectItem';
import { DropDownMenu } from '#/ui/dialogs/DropDownMenu';
import { FilterTab } from '#/ui/dialogs/FilterTab';
import { useDropDown } from '#/ui/dialogs/useDropDown';
import { useFilterTabs } from '#/ui/dialogs/useFilterTabs';
import { colors } from '#/ui/theme';
import { type BookFilter, useHandbookOptionsQuery } from '../queries';

const BAR_HEIGHT = 40;
const LOOK = {
  activeColor: colors.link,
  titleColor: colors.text,
  arrowSize: 10,
  cell: { flex: 1 },
};

/** The bar of category and order, and its `panel`, which belongs into a view at whose top the bar stands. */
export function useBookFilters(
  filter: BookFilter,
  onChange: (change: BookFilter) => void,
  onTabPress?: () => void,
) {
  const { types, order } = useHandbookOptionsQuery();
  const menu = useDropDown();
  const tabs = useFilterTabs(menu);
  const filters = [
    { field: 'type', title: '资料类别', options: types?.ebook ?? [] },
    { field: 'order', title: '资料排序', options: order ?? [] },
  ] as const;
  // Falls back to the first filter when the current tab matches none, so the panel has options to
  // draw even before a tab was pressed.
  const current = filters[tabs.current] ?? filters[0];

  const bar = (
    <View style={[styles.bar, BaseStyle.bottomLine]}>
      {filters.map(({ field, title, options }, index) => {
        const { isOpen, onPress } = tabs.tab(index);
        // Comparing as texts lets a type of '2' from an address find the option with code 2. With
        // nothing chosen, no name is passed.
        return (
          <FilterTab
            key={field}
            title={title}
            name={options.find(({ code }) => String(code) === String(filter[field]))?.label}
            look={LOOK}
            isOpen={isOpen}
            onPress={() => {
              // Comes first, so the caller can move the bar into place before the menu opens.
              onTabPress?.();
              onPress();
            }}
          />
        );
      })}
    </View>
  );

  const panel = (
    <View style={styles.underBar}>
      <DropDownMenu menu={menu} translateY={0}>
        <ScrollView keyboardShouldPersistTaps="handled" style={styles.options}>
          {current.options.map(({ code, label }) => (
            <SelectItem
              key={code}
              data={{ key: code, name: label }}
              selectId={filter[current.field]}
              onPress={() => {
                // Reports just the one changed field, such as `{ type: 2 }`; the caller merges it
                // with the rest.
                onChange({ [current.field]: code });
                menu.close();
              }}
            />
          ))}
        </ScrollView>
      </DropDownMenu>
    </View>
  );

  return { bar, panel, isOpen: menu.isShown };
}

/**
 * The panel begins right where the bar ends and clips its content there. `box-none` lets touches
 * outside the menu reach the list beneath.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: BAR_HEIGHT, backgroundColor: colors.white },
  underBar: {
    ...StyleSheet.absoluteFill,
    top: BAR_HEIGHT,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  options: { maxHeight: 400 },
});
