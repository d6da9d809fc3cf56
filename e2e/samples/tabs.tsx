/*
 * Shows four tab strips and a horizontal filter list. The strips set one common selection, which
 * is handed back to the three that have tabs; the fourth gets neither tabs nor a selection. The
 * filter list keeps its own index, set by a press on an item or by two buttons.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import { AutoScrollFilterList } from '#/ui/lists/AutoScrollFilterList';
import { TabStrip } from '#/ui/lists/TabStrip';
import { Page } from '#/ui/page/Page';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { Button } from './parts/Button';
import { Case } from './parts/Case';

/**
 * Ids run from 0 to 5 here and in LONG_TABS, so one selection fits both: 3 is 视频 here and 录取报告
 * there.
 */
const TABS = ['简介', '专业', '去向', '视频', '资讯', '案例'].map((name, id) => ({ id, name }));
const LONG_TABS = ['学校简介', '专业列表', '择校理由', '录取报告', '视频讲座', '留学资讯'].map(
  (name, id) => ({ id, name }),
);
const CHOICES = Array.from({ length: 60 }, (_, index) => `方向${index + 1}`);

export function Sample() {
  // Starts as the string '3' although the tab ids are numbers; the state type admits both.
  const [tab, setTab] = useState<number | string>('3');
  // An index into CHOICES, not the number in the label: 44 is 方向45, and the button for 第31个 sets
  // 30.
  const [choice, setChoice] = useState(44);

  return (
    <Page title="标签">
      <Case name="TabStrip: 固定, 固定红色, 滚动, 空">
        <TabStrip tabsList={TABS} selected={tab} onPress={setTab} type={1} />
        <TabStrip
          tabsList={TABS}
          selected={tab}
          onPress={setTab}
          type={1}
          style={{ color: 'red', fontSize: 16 }}
          viewStyle={{ marginTop: 10 }}
        />
        <TabStrip tabsList={LONG_TABS} selected={tab} onPress={setTab} style={{ color: 'red' }} />
        <TabStrip onPress={setTab} />
      </Case>
      <Case name="AutoScrollFilterList">
        <AutoScrollFilterList
          data={CHOICES}
          selectedIndex={choice}
          showsHorizontalScrollIndicator={false}
          renderItem={({ item, index }) => (
            <TouchableOpacity
              onPress={() => setChoice(index)}
              style={[styles.choice, index === choice && styles.chosen]}
            >
              <Text>{item}</Text>
            </TouchableOpacity>
          )}
        />
        <Button label="选第一个" onPress={() => setChoice(0)} />
        <Button label="选第31个" onPress={() => setChoice(30)} />
      </Case>
    </Page>
  );
}

const styles = StyleSheet.create({
  choice: {
    margin: 6,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: radii.s,
    backgroundColor: colors.page,
  },
  chosen: { backgroundColor: colors.brandSoft },
});
