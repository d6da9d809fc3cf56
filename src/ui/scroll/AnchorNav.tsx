/*
 * Shows section names as tabs and reports a chosen index to the page, which hands back
 * `currentIndex`. A short list is one plain row; a longer one becomes a scrolling strip with a
 * button that opens a panel of all names over a dark layer. The only state of its own is whether
 * that panel is open, and the strip follows the current index.
 */
import { type ComponentRef, useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { BaseStyle, HEIGHT, HEIGHT_HEADER, WIDTH } from '#/core/device/layout';
import { ChevronUp } from '../icons';
import { CacheImage } from '../pictures/CacheImage';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors } from '../theme';

/**
 * Shared by the bar, its tabs, the square toggle, the strip's right padding and the top of the
 * panel, so these move together.
 */
const HIGH = 40;
const GREY = '#9A9FA3';
/** More sections than this don't stand side by side. */
const MOST = 5;

type Props = {
  list: readonly { name: string }[];
  currentIndex: number;
  onPress: (index: number) => void;
  /** Told when the panel of all sections opens or closes. */
  cancelOtherPopupVisible?: (isOpen: boolean) => void;
};

/** The sections of a detail page, just under its header. The page decides which one is current. */
export function AnchorNav({ list, currentIndex, onPress, cancelOtherPopupVisible }: Props) {
  const [isOpen, setOpen] = useState(false);
  // Stays null for a short list, where no strip is drawn and `showCurrent` does nothing.
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  // Its identity changes only with the index. Were it new on each render, the effect would run
  // each time and pull back a strip that somebody has scrolled by hand.
  const showCurrent = useCallback(() => {
    // A fixed step for each section, not a measured one: index 3 scrolls to 180, however long the
    // names are.
    strip.current?.scrollTo({ x: 60 * currentIndex, animated: false });
  }, [currentIndex]);
  useEffect(showCurrent, [showCurrent]);

  // Every opening and closing goes through here, so that the page hears of each.
  const show = (open: boolean) => {
    setOpen(open);
    cancelOtherPopupVisible?.(open);
  };
  // Serves the tabs as well as the panel, so the page is told `false` after each choice, even when
  // the panel wasn't open.
  const choose = (index: number) => {
    onPress(index);
    show(false);
  };
  // The name is the key, here and in the panel, so two sections of one list must not share a name.
  const tabs = list.map(({ name }, index) => (
    <Tab key={name} name={name} isCurrent={index === currentIndex} onPress={() => choose(index)} />
  ));

  // Five sections still stand in a row; the sixth brings the strip and the toggle. The hooks stand
  // above this return because they must run in the same order when the list grows.
  if (list.length <= MOST) {
    return (
      <View role="tablist" style={[styles.bar, styles.row]}>
        {tabs}
      </View>
    );
  }
  // The layer and the panel have the same `zIndex`, so the panel must come after the layer to lie
  // on top of it. The bar has a higher one and stays visible above both. Touching the layer or
  // dragging on it closes the panel.
  return (
    <>
      {isOpen && (
        <View style={styles.layer} onTouchMove={() => show(false)}>
          <Touchable
            role="none"
            aria-label="收起"
            activeOpacity={1}
            onPress={() => show(false)}
            style={StyleSheet.absoluteFill}
          />
        </View>
      )}
      {isOpen && (
        <View style={styles.grid}>
          {list.map(({ name }, index) => (
            <Touchable key={name} onPress={() => choose(index)} style={styles.cell}>
              <Text
                numberOfLines={1}
                style={[BaseStyle.f14, styles.cellText, index === currentIndex && styles.current]}
              >
                {name}
              </Text>
            </Touchable>
          ))}
        </View>
      )}
      <View style={styles.bar}>
        <ScrollView
          ref={strip}
          horizontal
          role="tablist"
          // A strip that is new, or on a covered page, doesn't scroll until it has a size.
          onLayout={showCurrent}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.strip}
        >
          {tabs}
        </ScrollView>
        <Touchable
          aria-label={isOpen ? '收起' : '全部栏目'}
          aria-expanded={isOpen}
          onPress={() => show(!isOpen)}
          style={styles.toggle}
        >
          {isOpen ? (
            <ChevronUp size={20} color={GREY} />
          ) : (
            <CacheImage
              source={{ uri: contentUrl('orv-app/univ/icon-menu-open.png') }}
              style={styles.menu}
            />
          )}
        </Touchable>
      </View>
    </>
  );
}

type TabProps = { name: string; isCurrent: boolean; onPress: () => void };

/**
 * The marker is an empty box with only a bottom border, which its rounded corners bend into a
 * small arc. It is positioned absolutely, so it doesn't shift the name when the tab becomes
 * current.
 */
const Tab = ({ name, isCurrent, onPress }: TabProps) => (
  <Touchable role="tab" aria-selected={isCurrent} onPress={onPress} style={styles.tab}>
    <Text style={[BaseStyle.f14, styles.tabText, isCurrent && styles.current]}>{name}</Text>
    {isCurrent && <View style={styles.marker} />}
  </Touchable>
);

const top = HEIGHT_HEADER;

/**
 * Four cells fit in a row of the panel: at a width of 375 each is 78.75, which makes 315, and with
 * three gaps of 10 and twice 14 of padding 373. A larger gap or padding would push the fourth onto
 * the next row. The strip's right padding of 14 + 40 lets the last tab scroll clear of the toggle
 * that covers its end.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    zIndex: 10,
    top,
    left: 0,
    right: 0,
    height: HIGH,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 14 },
  strip: { gap: 20, paddingLeft: 14, paddingRight: 14 + HIGH },
  tab: { height: HIGH, justifyContent: 'center', alignItems: 'center' },
  tabText: { fontWeight: '400', color: GREY },
  current: { fontWeight: '600', color: colors.brand },
  marker: {
    position: 'absolute',
    bottom: 4,
    width: 16,
    height: 10,
    borderBottomWidth: 3,
    borderColor: colors.brand,
    borderBottomLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
  toggle: {
    position: 'absolute',
    zIndex: 12,
    right: 0,
    width: HIGH,
    height: HIGH,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.white,
  },
  menu: { width: 10, height: 10 },
  layer: {
    position: 'absolute',
    zIndex: 9,
    top,
    left: 0,
    right: 0,
    height: HEIGHT,
    backgroundColor: 'rgba(0,0,0,0.56)',
  },
  grid: {
    position: 'absolute',
    zIndex: 9,
    top: top + HIGH,
    left: 0,
    right: 0,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: 10,
    padding: 14,
    backgroundColor: colors.white,
  },
  cell: {
    width: WIDTH / 4 - 15,
    height: 26,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: 4,
    backgroundColor: '#F8F8F8',
  },
  cellText: { color: colors.title },
});
