/*
 * Combines a search field with suggestions, a scrolling list whose group heads stick, and a
 * draggable button laid over the page. Typed text passes through useLookup, which calls on
 * `suggest`, and the results appear as lines between the field and the list. Scrolling takes
 * another path: the handler writes the offset into a shared value, and every StickyHeader gets
 * that value along with the range of its own group. Moving the heads therefore needs no React
 * state.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { api } from '#/api/catalogue';
import { HEIGHT_STATUSBAR, IS_ANDROID } from '#/core/layout';
import { toast } from '#/core/toast';
import { MessageCircle } from '#/ui/icons';
import type { ServerPage } from '#/ui/lists/readPage';
import { useLookup } from '#/ui/lists/useLookup';
import { Draggable } from '#/ui/scroll/Draggable';
import { SearchBar } from '#/ui/scroll/SearchBar';
import { StickyHeader } from '#/ui/scroll/StickyHeader';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

const GROUPS = ['今天', '昨天', '更早'];
const ROWS = Array.from({ length: 12 }, (_, index) => `第${index + 1}条`);
/**
 * Used in the head's style as well as in GROUP, so that the drawn height and the computed offsets
 * stay equal.
 */
const HEAD = 40;
/**
 * One head and twelve rows: 40 + 12 * 50 = 640. The groups start at 0, 640 and 1280, and their
 * ranges end one short of the next start, at 639, 1279 and 1919, so no two heads claim the same
 * offset.
 */
const GROUP = HEAD + ROWS.length * 50;

type University = { id: number; univ_name: string };

/**
 * The parameter is named after the request field, which lets the shorthand below pass it on.
 */
async function suggest(search_word: string) {
  const { code, data } = await api.getUnivListV3<ServerPage<University>>({ search_word });
  // Tells failure from an empty answer: a code other than 0 gives null, while a success without
  // rows gives an empty array. The outer `data` is the response's payload, the inner one the rows
  // of that page.
  return code === 0 ? (data?.data ?? []) : null;
}

/** Blocks that take each other's place under the search, and a button over everything. */
export function Sample() {
  const [text, setText] = useState('');
  const suggestions = useLookup(text, suggest);
  const scrollY = useSharedValue(0);
  // Runs as a worklet on the UI thread, so it may touch shared values but must not call ordinary
  // functions such as setText directly.
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));

  return (
    <View style={styles.page}>
      {IS_ANDROID && <View style={{ height: HEIGHT_STATUSBAR }} />}
      <SearchBar
        value={text}
        onChange={setText}
        placeholder="请搜索你感兴趣的大学"
        clearVisible={text !== ''}
        clear={() => setText('')}
        searchPress={() => toast.info(`搜索${text}`)}
        leftClick={() => toast.info('返回')}
      />
      {suggestions.map(({ id, univ_name }) => (
        <Text key={id} style={styles.suggestion}>
          {univ_name}
        </Text>
      ))}
      <Animated.ScrollView onScroll={onScroll} scrollEventThrottle={16}>
        {GROUPS.map((group, index) => (
          <View key={group} style={{ zIndex: index }}>
            <StickyHeader
              scrollY={scrollY}
              offsetY={index * GROUP}
              endOffsetY={(index + 1) * GROUP - 1}
              color={colors.brandSoft}
              style={styles.head}
            >
              <Text>{group}</Text>
            </StickyHeader>
            {ROWS.map((row) => (
              <Text key={row} style={styles.row}>
                {row}
              </Text>
            ))}
          </View>
        ))}
      </Animated.ScrollView>
      <Draggable
        label="反馈"
        style={styles.button}
        onPress={() => toast.info('点击')}
        onLongPress={() => toast.info('长按')}
      >
        <MessageCircle size={24} color={colors.white} />
      </Draggable>
    </View>
  );
}

/**
 * The row height of 50 is the same 50 that GROUP multiplies. If rows grew with their text or the
 * number changed here alone, the later heads would stick at the wrong offsets.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  head: { height: HEAD, justifyContent: 'center', paddingHorizontal: 20 },
  row: { height: 50, lineHeight: 50, paddingHorizontal: 20 },
  suggestion: { height: 44, lineHeight: 44, paddingHorizontal: 44, color: colors.brand },
  button: {
    width: 50,
    height: 50,
    borderRadius: 25,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.brand,
  },
});
