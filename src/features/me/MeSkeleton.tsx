/*
 * Draws grey blocks in the shape of a bar, tabs, options and six list cells, and lets them fade
 * and return together. The one thing to press is the search icon, which opens the search page
 * without needing any loaded data.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { newRouteTo } from '#/navigation/newRouteTo';
import { ChevronDown, Search } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';

/**
 * These names and the two lists below serve as React keys and set how many blocks are drawn. They
 * are not shown.
 */
const TABS = ['one', 'two', 'three', 'four'];
const OPTIONS = ['left', 'right'];
const CELLS = ['one', 'two', 'three', 'four', 'five', 'six'];

/**
 * GREY is declared further down. That works because it is read when a block is rendered, after the
 * module has been evaluated.
 */
const Block = ({ width, height }: { width: number; height: number }) => (
  <View style={{ width, height, backgroundColor: GREY }} />
);

/** The outline of a page for the moment in which there is no menu yet. Students can search meanwhile. */
export const MeSkeleton = () => (
  <View style={styles.page}>
    <Animated.View style={pulse.page}>
      <View style={styles.bar}>
        <Block width={100} height={20} />
        <Touchable aria-label="搜索" hitSlop={8} onPress={() => newRouteTo('searchv2')}>
          <Search size={25} color={colors.title} />
        </Touchable>
      </View>
      <View style={styles.line} />
      <View style={[styles.row, { height: 36 }]}>
        {TABS.map((tab) => (
          <Block key={tab} width={40} height={16} />
        ))}
      </View>
      <View style={styles.line} />
      <View style={[styles.row, { height: 44 }]}>
        {OPTIONS.map((option) => (
          <View key={option} style={styles.option}>
            <Block width={50} height={16} />
            <ChevronDown size={10} color={colors.faint} />
          </View>
        ))}
      </View>
      <View style={styles.band} />
      {CELLS.map((cell) => (
        <View key={cell}>
          <View style={styles.cell}>
            <Block width={100} height={10} />
            <Block width={170} height={10} />
            <View style={styles.last}>
              <Block width={170} height={10} />
              <Block width={45} height={10} />
            </View>
            <View style={styles.circle} />
          </View>
          <View style={styles.band} />
        </View>
      ))}
    </Animated.View>
  </View>
);

/**
 * There is no frame for 100%, so the animation returns to the normal opacity of 1: it is full at 0
 * ms, 0.6 at 600 ms and full again at 1200 ms, and the repeat shows no jump.
 */
const pulse = css.create({
  page: {
    animationName: css.keyframes({ '0%': { opacity: 1 }, '50%': { opacity: 0.6 } }),
    animationDuration: 1200,
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  },
});

/**
 * Must stay above the styles, which read it while the module is being evaluated.
 */
const GREY = '#e7e7e8';

/**
 * The circle lies outside the flow of its cell. It spans 10 to 55 from the top, and the third line
 * starts at 59 (15 of padding, two blocks of 10, two gaps of 12), so its right block stays clear
 * of the circle. What doesn't fit the screen is cut off by the page's hidden overflow.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    height: 44,
    paddingHorizontal: 15,
  },
  line: { height: 1, backgroundColor: GREY },
  row: { flexDirection: 'row', justifyContent: 'space-around', alignItems: 'center' },
  option: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  band: { height: 4, backgroundColor: GREY },
  cell: { gap: 12, padding: 15 },
  last: { flexDirection: 'row', justifyContent: 'space-between' },
  circle: {
    position: 'absolute',
    top: 10,
    right: 15,
    width: 45,
    height: 45,
    borderRadius: 23,
    backgroundColor: GREY,
  },
});
