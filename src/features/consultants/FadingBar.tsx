/*
 * Draws a bar over the top of a page that fades in as the page scrolls. The page owns the scroll
 * offset and passes it as a shared value; two animated styles turn it into opacities through
 * `barAt`, so scrolling needs no new render. The back button and the children lie outside both
 * fades and stay visible throughout.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { HEIGHT_HEADER, HEIGHT_STATUSBAR } from '#/core/device/layout';
import { HeaderButton } from '#/ui/header/HeaderButton';
import { useGoBack } from '#/ui/page/useGoBack';
import { Portrait } from '#/ui/pictures/Portrait';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { barAt } from './barAt';

type Props = {
  scrollY: SharedValue<number>;
  adviser?: { ava?: string | null; name?: string | null } | null;
  backIcon: ReactNode;
  /** The buttons at the right. */
  children?: ReactNode;
};

/** Lies clear over a page's picture; with the scroll it gets a white ground, and the consultant's face and name. */
export function FadingBar({ scrollY, adviser, backIcon, children }: Props) {
  const goBack = useGoBack();
  // The ground comes ahead of the title: at an offset of 40 they stand at 0.5 and 0, at 70 at
  // 0.875 and 0.5, and from 100 on both are full.
  const ground = useAnimatedStyle(() => ({ opacity: barAt(scrollY.get()).ground }));
  const title = useAnimatedStyle(() => ({ opacity: barAt(scrollY.get()).title }));
  return (
    <View style={styles.bar}>
      <Animated.View style={[styles.ground, ground]} />
      <HeaderButton label="返回" onPress={goBack} style={styles.back}>
        {backIcon}
      </HeaderButton>
      <Animated.View style={[styles.title, title]}>
        {adviser && <Portrait uri={adviser.ava} size={30} />}
        <Text numberOfLines={1} style={styles.name}>
          {adviser?.name}
        </Text>
      </Animated.View>
      {children}
    </View>
  );
}

/**
 * The ground is the first child and fills the bar, so the buttons and the title are painted over
 * it. The title takes the free width even while it is clear, which keeps the children at the right
 * edge.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 10,
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT_HEADER,
    paddingTop: HEIGHT_STATUSBAR,
  },
  ground: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  back: { width: 48 },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1, fontSize: 18, lineHeight: 25, fontWeight: '500', color: colors.title },
});
