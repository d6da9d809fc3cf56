/*
 * Draws the header as separate absolute layers: a white ground, the filter tabs, a bar with the
 * title and its buttons, and the search box. Four animated styles read the same scroll offset and
 * hand it with the same sizes to `libraryHeaderAt`, so the layers stay in step without a render
 * for each movement. Being absolute, the layers take no room in the page, and the list has to
 * leave space for them at its top.
 */
import { Image } from 'expo-image';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { adaptW, HEIGHT_HEADER, HEIGHT_STATUSBAR } from '#/core/device/layout';
import { FocusAwareStatusBar } from '../header/FocusAwareStatusBar';
import { HeaderButton } from '../header/HeaderButton';
import { HeaderIcon } from '../header/HeaderIcon';
import { RedDot } from '../RedDot';
import { Text } from '../text/Text';
import { colors } from '../theme';
import { LibrarySearch, type LibrarySearchProps } from './LibrarySearch';
import { libraryHeaderAt } from './libraryHeaderAt';
import type { LibraryHeaderControl } from './useLibraryHeader';

type Props = {
  header: LibraryHeaderControl;
  /**
   * Shown as text, or read out as the picture's label where the picture is shown.
   */
  title: string;
  /** The title as a picture, 88 by 20: its address. */
  titleImage?: string;
  /** A dot on the button "more". */
  hasNews?: boolean;
  onBack: () => void;
  onShare: () => void;
  onMore: () => void;
  /**
   * Handed on whole to `LibrarySearch`, where the presence of `onPress` decides between a button
   * and a field.
   */
  search: LibrarySearchProps;
  /** The filter tabs. */
  children: ReactNode;
};

/**
 * The header of a library, which shrinks while its list scrolls. It lies over the list; the picture behind it is
 * the screen's. The layers' orders leave room for the screen's own between them.
 */
export function LibraryHeader({
  header: { sizes, scrollY, dropDownTop },
  title,
  titleImage,
  hasNews = false,
  onBack,
  onShare,
  onMore,
  search,
  children,
}: Props) {
  // Turned on by the picture's `onError`, after which the title stands as text. A header without a
  // `titleImage` takes the same branch.
  const [isPictureMissing, setPictureMissing] = useState(false);
  // Runs from 0 at the top to 1 at `sizes.end`: with an end of 72, the offset 36 gives 0.5.
  const ground = useAnimatedStyle(() => ({
    opacity: libraryHeaderAt(scrollY.get(), sizes).groundOpacity,
  }));
  // Fades the title before the search box moves into its row. The faded view keeps its width, so
  // the icons stay at the right.
  const titleFade = useAnimatedStyle(() => ({
    opacity: libraryHeaderAt(scrollY.get(), sizes).titleOpacity,
  }));
  // The layer starts at `top: 0`, so the shift is the filter bar's distance from the top of the
  // parent.
  const filterPlace = useAnimatedStyle(() => ({
    transform: [{ translateY: libraryHeaderAt(scrollY.get(), sizes).filterTop }],
  }));
  // The object is used as a style as it is, so its keys must remain style names: `top`, `height`,
  // `left` and `right`.
  const searchPlace = useAnimatedStyle(() => libraryHeaderAt(scrollY.get(), sizes).search);

  // A fragment leaves the layers as direct children of the screen's view, so their `zIndex` is
  // compared with that of the screen's own layers.
  return (
    <>
      <FocusAwareStatusBar barStyle="dark-content" />
      <Animated.View style={[styles.ground, { height: dropDownTop }, ground]} />
      <Animated.View style={[styles.filters, { height: sizes.filterHeight }, filterPlace]}>
        {children}
      </Animated.View>
      <View style={styles.bar}>
        <HeaderButton label="返回" onPress={onBack} style={styles.back}>
          <HeaderIcon name="back" isDark size={adaptW(24)} />
        </HeaderButton>
        <Animated.View style={[styles.title, titleFade]}>
          {titleImage && !isPictureMissing ? (
            <Image
              source={{ uri: titleImage }}
              accessibilityLabel={title}
              contentFit="contain"
              contentPosition="left"
              onError={() => setPictureMissing(true)}
              style={styles.picture}
            />
          ) : (
            <Text numberOfLines={1} style={styles.text}>
              {title}
            </Text>
          )}
        </Animated.View>
        <HeaderButton label="分享" onPress={onShare} style={styles.action}>
          <HeaderIcon name="share" isDark size={adaptW(24)} />
        </HeaderButton>
        <HeaderButton label="更多" onPress={onMore} style={styles.action}>
          <HeaderIcon name="more" isDark size={adaptW(24)} />
          {hasNews && <RedDot size={7} style={styles.dot} />}
        </HeaderButton>
      </View>
      <Animated.View style={[styles.search, searchPlace]}>
        <LibrarySearch {...search} />
      </Animated.View>
    </>
  );
}

const layer = { position: 'absolute', top: 0, left: 0, right: 0 } as const;

/**
 * The ground lets touches through to the list, and the bar takes them just on its children. The
 * widths leave room for the shrunken search box: before scaling, the back button ends at 12 + 24 =
 * 36 and the box starts at 44, while the two icons take 12 + 2 × 37 = 86 of the 94 left free at
 * the right.
 */
const styles = StyleSheet.create({
  ground: { ...layer, zIndex: 100, backgroundColor: colors.white, pointerEvents: 'none' },
  filters: {
    ...layer,
    zIndex: 110,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: colors.white,
  },
  bar: {
    ...layer,
    zIndex: 120,
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT_HEADER,
    paddingTop: HEIGHT_STATUSBAR,
    paddingHorizontal: adaptW(12),
    pointerEvents: 'box-none',
  },
  back: { width: adaptW(24) },
  title: { flex: 1, marginLeft: adaptW(4) },
  picture: { width: adaptW(88), height: adaptW(20) },
  text: { fontSize: adaptW(18), fontWeight: '700', color: colors.title },
  action: { width: adaptW(37) },
  dot: { top: 9, right: 4 },
  search: {
    position: 'absolute',
    zIndex: 130,
    flexDirection: 'row',
    alignItems: 'center',
    gap: adaptW(7),
    paddingHorizontal: adaptW(13),
    borderWidth: 1,
    borderColor: colors.deepBlue,
    borderRadius: adaptW(18),
    backgroundColor: colors.white,
  },
});
