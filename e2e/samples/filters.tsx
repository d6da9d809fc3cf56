/*
 * Draws a bar of filter tabs over a list of rows, with two drop-down panels in the same body. The
 * tabs share one panel: useFilterTabs supplies the index of the current tab, that index picks the
 * options to list, and a pressed option is stored under it and handed back to the tab as its name.
 * The search panel has a separate drop-down state, opened by the button in the page. Its input has
 * no value in React state, so the text survives only while the panel stays mounted.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, TextInput, View } from 'react-native';
import { WIDTH } from '#/core/layout';
import { toast } from '#/core/toast';
import { DropDownMenu } from '#/ui/dialogs/DropDownMenu';
import { FilterTab } from '#/ui/dialogs/FilterTab';
import { useDropDown } from '#/ui/dialogs/useDropDown';
import { useFilterTabs } from '#/ui/dialogs/useFilterTabs';
import { Page } from '#/ui/page/Page';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { Button } from './parts/Button';

/**
 * A filter's position here is the index used by the tabs, by `current` and by the keys of
 * `chosen`. Titles and options double as React keys, so they must not repeat within their list.
 */
const FILTERS = [
  { title: '地区', options: ['英国', '美国', '中国香港', '澳大利亚'] },
  { title: '专业类别', options: ['商科', '工科'] },
  { title: '排名', options: ['前50', '前100', '前200'] },
];
const ROWS = Array.from({ length: 20 }, (_, index) => `第${index + 1}所学校`);
/**
 * The 28 is the bar's padding of 14 on both sides, and the divisor is the number of filters. With
 * a WIDTH of 388 a cell is (388 - 28) / 3 = 120 wide.
 */
const LOOK = { fontSize: 13, isActiveWhileOpen: true, cell: { width: (WIDTH - 28) / 3 } };

/** A filter bar with its panel, and a panel that keeps what was typed. */
export function Sample() {
  const menu = useDropDown();
  const { current, tab } = useFilterTabs(menu);
  // Sparse by design: a filter without a choice has no entry, and its tab gets undefined as its
  // name.
  const [chosen, setChosen] = useState<Record<number, string>>({});
  const search = useDropDown(() => toast.info('已收起'));

  return (
    <Page title="筛选">
      <Button label="搜索" onPress={search.changePopup} />
      <View style={styles.body}>
        <View style={styles.bar}>
          {FILTERS.map(({ title }, index) => (
            <FilterTab key={title} title={title} name={chosen[index]} look={LOOK} {...tab(index)} />
          ))}
        </View>
        <ScrollView>
          {ROWS.map((row) => (
            <Touchable key={row} onPress={() => toast.info(row)}>
              <Text style={styles.row}>{row}</Text>
            </Touchable>
          ))}
        </ScrollView>
        <DropDownMenu menu={menu} translateY={44} startY={0} maskStyle={{ top: 44 }}>
          {FILTERS[current]?.options.map((option) => (
            <Touchable
              key={option}
              onPress={() => {
                // Copying the record keeps the other tabs' choices: { 0: '英国' } and then 商科 on tab
                // 1 gives { 0: '英国', 1: '商科' }.
                setChosen((before) => ({ ...before, [current]: option }));
                menu.close();
              }}
            >
              <Text style={styles.row}>{option}</Text>
            </Touchable>
          ))}
        </DropDownMenu>
        <DropDownMenu menu={search} translateY={44} maskStyle={{ top: 44 }} keepMounted>
          <TextInput placeholder="学校名称" style={styles.row} />
        </DropDownMenu>
      </View>
    </Page>
  );
}

/**
 * The bar's height of 44 is repeated as translateY and mask top of both panels, so these numbers
 * must change together.
 */
const styles = StyleSheet.create({
  body: { flex: 1 },
  bar: {
    zIndex: 10,
    height: 44,
    flexDirection: 'row',
    paddingHorizontal: 14,
    backgroundColor: 'white',
  },
  row: { height: 50, lineHeight: 50, paddingHorizontal: 20, fontSize: 15 },
});
