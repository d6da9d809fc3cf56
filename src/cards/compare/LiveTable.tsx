/*
 * Draws the comparison that scrolls both ways, with parts that hold their place by following the
 * shared offsets `x` and `y`. `usePinRanges` measures where each section starts, and those ranges
 * tell each header when to stay and when to give way. Tapping a header brings it to its line,
 * locks the table and opens a panel of section names; tapping a name scrolls there and closes the
 * panel. The rows are memoised apart from all this, so that opening the panel doesn't rebuild
 * them.
 */
import { Fragment, useMemo, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { WIDTH } from '#/core/device/layout';
import { formatDate } from '#/core/time/formatDate';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { NO_END } from './pinRanges';
import type { TableProps } from './StillTable';
import { AnimatedFileOpen } from './scrolling/AnimatedFileOpen';
import { FixedLeftView } from './scrolling/FixedLeftView';
import { FixedTopView } from './scrolling/FixedTopView';
import { type PanelHandle, SlideDownPanel } from './scrolling/SlideDownPanel';
import type { TableScroll } from './scrolling/useTableScroll';
import { CARDS_HEIGHT, HEADER_HEIGHT, LABEL_WIDTH, LIVE_COLUMN } from './sizes';
import { TableLook } from './TableLook';
import { AdvantagesRow, CardsRow, ValueRows } from './TableRows';
import { tableStyles } from './tableStyles';
import { usePinRanges } from './usePinRanges';

type Props = TableProps & { scroll: TableScroll; isFirstPinned?: boolean };

/**
 * What the pinned cards and one pinned header cover together. The panel hangs below it, and the
 * last section is sized by what it leaves free.
 */
const PINNED_HEIGHT = CARDS_HEIGHT + HEADER_HEIGHT;

/**
 * Programmes side by side, directly in a `TableScroller`. Cards, labels and the header of the section on show
 * stay in place; a header opens the panel that jumps to the others.
 */
export function LiveTable({ columns, sections, cells, card, scroll, isFirstPinned }: Props) {
  const { x, y, isLocked, setLocked } = scroll;
  // `ranges` and `measure()` are read by section index further down, so the ids must go in in the
  // order of `sections`.
  const { place, measure, ranges, top } = usePinRanges(sections.map(({ id }) => id));
  const panel = useRef<PanelHandle>(null);
  /** The header from which the panel hangs is the only one that it doesn't dim. */
  const [tapped, setTapped] = useState(0);

  // A context value of the same identity spares all cells a new render when `isLocked` or `tapped`
  // changes. That holds only while the caller keeps `cells` the same object.
  const look = useMemo(() => ({ ...cells, isStill: false }), [cells]);
  // Having `scrollX` in it is what makes the rows use live columns and pinned labels.
  const grid = useMemo(() => ({ columns, scrollX: x, isFirstPinned }), [columns, x, isFirstPinned]);
  // The same elements for as long as they show the same: measuring and the panel draw no cell anew.
  const bodies = useMemo(
    () => sections.map(({ id, rows }) => <ValueRows key={id} grid={grid} rows={rows} />),
    [sections, grid],
  );

  // Measures afresh at each call and goes one point past the start: an offset of 400 gives 401. A
  // section without a measurement counts as 0 and gives 1.
  const startOf = (index: number) => (measure()[index]?.offsetY ?? 0) + 1;
  const onHeader = (index: number) => {
    const start = startOf(index);
    // Scrolls only forward, to a header that hasn't reached its line yet. With a start of 401, an
    // offset of 250 moves to 401, while 600 stays, as the reader is already inside the section.
    if (y.get() < start) scroll.scrollTo(start);
    setLocked(!isLocked);
    setTapped(index);
    // `isLocked` is still the value of this render, from before the toggle above: true means that
    // the panel was open and must close.
    if (isLocked) panel.current?.close();
    else panel.current?.open();
  };
  // Doesn't unlock by itself; that is left to the panel's `onClosePopup`.
  const onChip = (index: number) => {
    scroll.scrollTo(startOf(index));
    panel.current?.close();
  };

  // An empty View before each header carries the measurement, since the header itself is moved by
  // scrolling; `collapsable={false}` keeps Android from dropping such a View. The last section's
  // rows are drawn after the loop, within the minimum height. Its extra point matches the one in
  // `startOf`, so that the last header can be scrolled to as well.
  return (
    <TableLook value={look}>
      <View
        {...place('table')}
        style={{ width: Math.max(WIDTH, LABEL_WIDTH + LIVE_COLUMN * columns.length) }}
      >
        <FixedTopView scrollY={y} line={0} offsetY={top} endOffsetY={NO_END} style={styles.cards}>
          <CardsRow grid={grid} card={card} />
        </FixedTopView>
        <AdvantagesRow grid={grid} />
        {sections.map(({ id, title }, index) => (
          <Fragment key={id}>
            <View {...place(id)} collapsable={false} />
            <FixedTopView
              scrollY={y}
              line={CARDS_HEIGHT}
              {...ranges[index]}
              style={{ zIndex: isLocked && index === tapped ? 50 : 30 }}
            >
              <Pressable role="button" onPress={() => onHeader(index)} style={styles.header}>
                <FixedLeftView scrollX={x} style={styles.headerLabel}>
                  <Text style={tableStyles.title}>{title}</Text>
                  <AnimatedFileOpen
                    scrollY={y}
                    offsetY={ranges[index]?.offsetY ?? 0}
                    open={!isLocked}
                  />
                </FixedLeftView>
              </Pressable>
            </FixedTopView>
            {index < sections.length - 1 && bodies[index]}
          </Fragment>
        ))}
        {/* High enough for the last header to reach its line, however few rows it has. */}
        <View style={{ minHeight: Math.max(0, scroll.height - PINNED_HEIGHT + 1) }}>
          {bodies.at(-1)}
          <FixedLeftView scrollX={x} style={styles.foot}>
            <Text style={styles.disclaimer}>
              {`免责声明：本信息来源于Orvane留学平台${formatDate('yyyy年MM月dd日')}的专业库信息数据，信息数据仅供参考，具体项目信息以学校官网为准。`}
            </Text>
          </FixedLeftView>
        </View>
        <SlideDownPanel
          ref={panel}
          scrollY={y}
          translateY={PINNED_HEIGHT - top}
          onClosePopup={() => setLocked(false)}
        >
          <FixedLeftView scrollX={x} role="menu" style={styles.chips}>
            {sections.map(({ id, title }, index) => (
              <Touchable key={id} role="menuitem" onPress={() => onChip(index)} style={styles.chip}>
                <Text style={styles.chipText}>{title}</Text>
              </Touchable>
            ))}
          </FixedLeftView>
        </SlideDownPanel>
      </View>
    </TableLook>
  );
}

/**
 * The cards, at 60, lie above the headers, at 30 or 50, so a header that moves up passes beneath
 * them.
 */
const styles = StyleSheet.create({
  cards: { zIndex: 60, boxShadow: '0 2px 6px #0000000F' },
  header: { flexDirection: 'row', height: HEADER_HEIGHT, backgroundColor: '#F7F8F9' },
  headerLabel: { flexDirection: 'row', alignItems: 'center', paddingLeft: 10 },
  foot: { width: WIDTH, padding: 14 },
  disclaimer: { fontSize: 10, lineHeight: 15, color: colors.faint },
  chips: { width: WIDTH, flexDirection: 'row', flexWrap: 'wrap', gap: 8, padding: 12 },
  chip: {
    width: 81,
    height: 30,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: radii.s,
    backgroundColor: '#F3F4F6',
  },
  chipText: { fontSize: 13, lineHeight: 18, color: colors.title },
});
