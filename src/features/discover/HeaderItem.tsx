/*
 * Draws one category tab, and behind the active one a ground picture with a shadow and a swoosh
 * under the label. The label reports its width after layout, and the swoosh is sized and centred
 * from that.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ArticleCategoryTab } from '#/api/records/home';
import { contentUrl } from '#/core/addresses/contentUrl';
import { adaptW, BaseStyle } from '#/core/device/layout';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { ActiveTabBgSvg } from './ActiveTabBgSvg';
import { TAB } from './tabPlaces';

type Props = {
  item: ArticleCategoryTab;
  active: boolean;
  /**
   * The outermost tabs let their ground reach further out on their free side: 30 instead of 20 on
   * the left, or 18 on the right.
   */
  isFirst: boolean;
  isLast: boolean;
  titleTabClick: () => void;
};

const GROUND = { uri: contentUrl('orv-app/find/tabActive.png') };
const SWOOSH = { least: 28, most: 54 };

export function HeaderItem({ item, active, isFirst, isLast, titleTabClick }: Props) {
  // 0 until the label is laid out; the swoosh is held back till then, so it doesn't appear in the
  // wrong place.
  const [labelWidth, setLabelWidth] = useState(0);
  // A label of 20 gets a swoosh of 28 that starts at -4, and one of 70 gets 54 starting at 8, so
  // it stays centred either way.
  const swooshWidth = Math.min(SWOOSH.most, Math.max(SWOOSH.least, labelWidth));
  // Negative offsets make the ground wider than its tab, without moving the neighbours.
  const sides = { left: -adaptW(isFirst ? 30 : 20), right: -adaptW(isLast ? 30 : 18) };
  return (
    <Touchable role="tab" aria-selected={active} onPress={titleTabClick} style={styles.tab}>
      {active && (
        <View style={[styles.ground, sides]}>
          <View style={styles.shadow} />
          <CacheImage source={GROUND} resizeMode="stretch" style={styles.picture} />
        </View>
      )}
      <View>
        {active && labelWidth > 0 && (
          <View style={[styles.swoosh, { left: (labelWidth - swooshWidth) / 2 }]}>
            <ActiveTabBgSvg width={swooshWidth} />
          </View>
        )}
        <Text
          numberOfLines={1}
          onLayout={({ nativeEvent }) => setLabelWidth(Math.ceil(nativeEvent.layout.width))}
          style={[BaseStyle.f14, active ? styles.active : styles.quiet]}
        >
          {item.name}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * The size comes from `TAB`, which `barOffset` also counts with; a different width here would make
 * the bar scroll to the wrong place.
 */
const styles = StyleSheet.create({
  tab: { ...TAB, alignItems: 'center', justifyContent: 'center' },
  ground: { position: 'absolute', top: 0, bottom: 0 },
  /** Behind the picture's solid middle: its sides are slanted. */
  shadow: {
    position: 'absolute',
    top: 2,
    bottom: 0,
    left: '20%',
    right: '20%',
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    boxShadow: '0 0 10px 2px #5A6B8A26',
  },
  picture: { width: '100%', height: '100%' },
  swoosh: { position: 'absolute', top: adaptW(5) },
  active: { fontWeight: '900', color: '#14264B' },
  quiet: { fontWeight: '500', color: '#5B6B82' },
});
