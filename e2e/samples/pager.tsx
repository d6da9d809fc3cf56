/*
 * Shows a pager and a snapping strip on one scrolling page. Buttons turn the pager through its ref
 * or lock its swipe, while the pager reports back in two ways: a shared value that moves the bar,
 * and a callback whose results are written out as text. The strip stands alone and shares no state
 * with the pager.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { WIDTH } from '#/core/layout';
import { Pager, type PagerHandle } from '#/ui/lists/Pager';
import { SnapStrip } from '#/ui/lists/SnapStrip';
import { Page } from '#/ui/page/Page';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { Button } from './parts/Button';
import { Case } from './parts/Case';

/**
 * One entry makes one button and one page, and a third of the bar's track with three. The colours
 * are also React keys, so they must differ. The pager's list of page heights is written by hand
 * and needs an entry for each colour added here.
 */
const COLOURS = ['#EAF1FF', '#FFF4E8', '#E9F8F0'];
const CARDS = Array.from({ length: 8 }, (_, index) => `卡片${index + 1}`);

/** A pager as high as its page, with a bar that follows the finger, and a strip that rests at its cards. */
export function Sample() {
  // Pages are counted from zero through this handle, while the labels count from one: 第3页 calls
  // setPage(2).
  const pager = useRef<PagerHandle>(null);
  const [swipe, setSwipe] = useState(true);
  // Each settling adds an entry through an updater, so quick ones do not overwrite each other.
  // Index 2 is logged as 3新 when changed is true and as 3 when it is not.
  const [log, setLog] = useState<string[]>([]);
  // Must agree with the pager's initialPage, which is also 1, or the bar would start under another
  // page than the one shown.
  const progress = useSharedValue(1);
  // Runs on the shared value, so the bar moves without rendering the page again. With a width of
  // 390 and three pages a step is 130: progress 1 gives 130, and 1.5, halfway to the last page,
  // gives 195.
  const bar = useAnimatedStyle(() => ({
    transform: [{ translateX: (progress.get() * WIDTH) / COLOURS.length }],
  }));

  return (
    <Page title="翻页">
      <ScrollView>
        <Case name="Pager">
          <View style={{ flexDirection: 'row' }}>
            {COLOURS.map((colour, index) => (
              <Button
                key={colour}
                label={`第${index + 1}页`}
                onPress={() => pager.current?.setPage(index)}
              />
            ))}
            <Button label={swipe ? '锁定' : '解锁'} onPress={() => setSwipe(!swipe)} />
          </View>
          <Animated.View style={[styles.bar, bar]} />
          <Text aria-label="记录">{log.join(', ')}</Text>
          <Pager
            ref={pager}
            initialPage={1}
            swipe={swipe}
            progress={progress}
            heights={{ pages: [120, 200, 320], least: 160 }}
            onSettled={(index, changed) =>
              setLog((entries) => [...entries, `${index + 1}${changed ? '新' : ''}`])
            }
          >
            {COLOURS.map((backgroundColor, index) => (
              <View key={backgroundColor} style={{ flex: 1, backgroundColor }}>
                <Text style={styles.text}>{`页面${index + 1}`}</Text>
              </View>
            ))}
          </Pager>
        </Case>
        <Case name="SnapStrip">
          <SnapStrip interval={300} contentContainerStyle={styles.strip}>
            {CARDS.map((card) => (
              <View key={card} style={styles.card}>
                <Text>{card}</Text>
              </View>
            ))}
          </SnapStrip>
        </Case>
      </ScrollView>
    </Page>
  );
}

/**
 * A card's width of 285 and the gap of 15 add up to the strip's interval of 300. Change one and
 * the interval must change too, or the resting points drift from the cards.
 */
const styles = StyleSheet.create({
  bar: { width: WIDTH / COLOURS.length, height: 3, backgroundColor: colors.brand },
  text: { padding: 20, fontSize: 18 },
  strip: { gap: 15, paddingHorizontal: 20 },
  card: {
    width: 285,
    height: 120,
    padding: 16,
    borderRadius: radii.m,
    backgroundColor: colors.page,
  },
});
