/*
 * Renders forty rows in an animated scroll view and writes a word to a log for each phase
 * callback, so the text labelled 记录 shows their order. The hook supplies both the props spread on
 * the scroller and the scrollTo behind two of the buttons.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Page } from '#/ui/page/Page';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';
import { Text } from '#/ui/text/Text';
import { Button } from './parts/Button';

const ROWS = Array.from({ length: 40 }, (_, index) => `第${index + 1}行`);

/** Says what a scroller goes through: screens act on its phases, but none shows their order. */
export function Sample() {
  const [log, setLog] = useState<string[]>([]);
  // The updater form appends to the newest entries, so two callbacks that run before the next
  // render both stay in the log.
  const note = (entry: string) => setLog((entries) => [...entries, entry]);
  const { phases, scrollTo } = useScrollPhases({
    onDragBegin: () => note('拖动'),
    onFlingBegin: () => note('滑行'),
    onSettled: (flung) => note(flung ? '停住' : '松手'),
  });

  return (
    <Page title="滚动">
      <View style={{ flexDirection: 'row' }}>
        <Button label="回到顶部" onPress={() => scrollTo({ y: 0 })} />
        <Button label="到第21行" onPress={() => scrollTo({ y: 20 * 60 })} />
        <Button label="清空" onPress={() => setLog([])} />
      </View>
      <Text aria-label="记录" style={styles.log}>
        {log.join(', ')}
      </Text>
      <Animated.ScrollView {...phases}>
        {ROWS.map((row) => (
          <Text key={row} style={styles.row}>
            {row}
          </Text>
        ))}
      </Animated.ScrollView>
    </Page>
  );
}

/**
 * The row height also fixes a button's target: 20 * 60 = 1200 is the top of index 20, which is
 * 第21行.
 */
const styles = StyleSheet.create({
  log: { height: 20 },
  row: { height: 60, lineHeight: 60, paddingHorizontal: 20 },
});
