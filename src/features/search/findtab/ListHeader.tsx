/*
 * Draws the header over the pages: an optional back button, a row of tabs and a search pill. The
 * shown page is not kept here: `current` comes in as a prop, and a tapped tab goes out through
 * `onTitle`. The one state held here is whether the school list has scrolled far enough to need a
 * white ground. The parent reports that through the ref handle, so a scroll can change this header
 * without new props.
 */
import { type ComponentRef, type Ref, useImperativeHandle, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { adaptW, HEIGHT_HEADER, HEIGHT_STATUSBAR, PD_14 } from '#/core/device/layout';
import { LIST_NAME } from '#/filters/listFilterTables';
import { FocusAwareStatusBar } from '#/ui/header/FocusAwareStatusBar';
import { ChevronLeft } from '#/ui/icons';
import { useGoBack } from '#/ui/page/useGoBack';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

/** It hides the schools' sky from here on. */
const OPAQUE_FROM = 20;

/**
 * Meant to be called with the vertical offset of the school list on each scroll; the header turns
 * the number into a yes or no itself.
 */
export type ListHeaderHandle = { onSchoolScroll: (offset: number) => void };

type Props = {
  ref: Ref<ListHeaderHandle>;
  /**
   * Index into `LIST_NAME`, counted from 0. Page 0 is the one page that lets the header be
   * transparent.
   */
  current: number;
  hasBack: boolean;
  onTitle: (page: number) => void;
  onSearch: () => void;
  /** Gets the title of the programmes. */
  majorTitleRef: Ref<ComponentRef<typeof View>>;
};

/**
 * Both sources are made once, outside the component, so the images get the same object on every
 * render.
 */
const UNDERLINE = { uri: contentUrl('orv-app/find/title_line.png') };
const GLASS = { uri: contentUrl('orv-app/find/search_icon_1.png') };

/** Lies over the top of the three pages. */
export function ListHeader({ ref, current, hasBack, onTitle, onSearch, majorTitleRef }: Props) {
  const goBack = useGoBack();
  const [isScrolled, setScrolled] = useState(false);
  // The comparison is strict: an offset of 20 leaves the header transparent, 21 makes it white.
  // Setting the same boolean again brings no new state, so frequent scroll calls cost little.
  // There is no dependency list, so the handle is made anew on every render, which is harmless
  // since it closes over nothing but the state setter.
  useImperativeHandle(ref, () => ({ onSchoolScroll: (y) => setScrolled(y > OPAQUE_FROM) }));
  // The other pages have no sky behind the header, so there it is white at any offset.
  // `isScrolled` is kept while they are on show, and page 0 comes back with the look that fits
  // where its list was left.
  const isOpaque = current !== 0 || isScrolled;
  return (
    <View style={[styles.header, isOpaque && styles.opaque]}>
      <FocusAwareStatusBar barStyle="dark-content" />
      {hasBack && (
        <Touchable aria-label="返回" hitSlop={10} onPress={() => goBack()}>
          <ChevronLeft size={25} color={colors.title} />
        </Touchable>
      )}
      <View role="tablist" aria-label="列表" style={styles.titles}>
        {LIST_NAME.map((name, page) => (
          <Touchable
            key={name}
            ref={page === 1 ? majorTitleRef : undefined}
            role="tab"
            aria-selected={page === current}
            onPress={() => onTitle(page)}
            style={styles.title}
          >
            {page === current && (
              <CacheImage source={UNDERLINE} resizeMode="stretch" style={styles.underline} />
            )}
            <Text style={page === current ? styles.currentName : styles.name}>{name}</Text>
          </Touchable>
        ))}
      </View>
      <Touchable onPress={onSearch} style={[styles.pill, isOpaque && styles.opaquePill]}>
        <CacheImage source={GLASS} style={styles.glass} />
        <Text style={styles.hint}>搜一搜</Text>
      </Touchable>
    </View>
  );
}

/**
 * The header's height includes the status bar, which its top padding leaves free. With a height of
 * 64 and a status bar of 20, the tabs and the pill share the remaining 44.
 */
const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: HEIGHT_HEADER,
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: HEIGHT_STATUSBAR,
    paddingLeft: 10,
    paddingRight: PD_14,
  },
  opaque: { backgroundColor: colors.white },
  titles: { flex: 1, flexDirection: 'row', alignSelf: 'stretch' },
  title: { width: 58, justifyContent: 'center', alignItems: 'center' },
  name: { fontSize: 16, lineHeight: 28, color: colors.text },
  currentName: { fontSize: 20, lineHeight: 28, fontWeight: '600', color: colors.title },
  underline: { position: 'absolute', bottom: 4, width: adaptW(40), height: adaptW(8) },
  pill: {
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 14,
    borderRadius: radii.pill,
    backgroundColor: '#FFFFFF80',
  },
  opaquePill: { backgroundColor: colors.fill },
  glass: { width: 15, height: 15 },
  hint: { fontSize: 13, lineHeight: 18, color: colors.text },
});
