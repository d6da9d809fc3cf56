/*
 * Composes the picture that stands for a comparison when it is shared as a mini-program card. The
 * kind picks the background and the proportions, and the first two contenders fill two boxes laid
 * over it. The ref goes straight to the card, through which the caller asks for the image.
 */
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { MiniProgramShareCard } from '#/ui/pictures/MiniProgramShareCard';
import type { PictureHandle } from '#/ui/pictures/PictureHandle';
import { AwaitedLogo, AwaitedPicture } from '#/ui/share/report/AwaitedPicture';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { ComparisonKind } from './miniProgramAddress';

/**
 * The key has to differ between contenders, as it names their boxes to React. A missing logo or
 * name still leaves a box.
 */
export type Contender = { key: string; logo?: string | null; name?: string | null };

type Props = { ref: Ref<PictureHandle>; kind: ComparisonKind; contenders: readonly Contender[] };

/**
 * A box of 86 keeps 80 inside its border and padding. A panel of 48 leaves 32, enough for two name
 * lines of 15; a panel of 58 leaves 22, enough for one.
 */
const LOOKS = {
  programmes: { ground: '/orv-app/major/bg-pk-share.png', panel: 48, lines: 2 },
  universities: { ground: '/mobile/new-logo/new2/univ-bg-pk-share.png', panel: 58, lines: 1 },
};

/** The cover of a comparison's mini-program card: its first two. */
export function ShareCard({ ref, kind, contenders }: Props) {
  const { ground, panel, lines } = LOOKS[kind];
  return (
    <MiniProgramShareCard ref={ref}>
      <AwaitedPicture path={ground} style={StyleSheet.absoluteFill} />
      <View style={styles.row}>
        {contenders.slice(0, 2).map(({ key, logo, name }) => (
          <View key={key} style={styles.box}>
            <View style={[styles.panel, { height: panel }]}>
              <AwaitedLogo uri={logo} style={styles.logo} />
            </View>
            <Text numberOfLines={lines} style={styles.name}>
              {name}
            </Text>
          </View>
        ))}
      </View>
    </MiniProgramShareCard>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginTop: 108,
    marginHorizontal: 12,
  },
  box: {
    width: 109,
    height: 86,
    padding: 2,
    borderWidth: 1,
    borderColor: '#EAEAEA',
    borderRadius: 5,
    backgroundColor: colors.white,
  },
  panel: {
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: radii.m,
    backgroundColor: '#F7F8F9',
  },
  logo: { width: 44, height: 44 },
  name: {
    marginVertical: 'auto',
    fontSize: 12,
    lineHeight: 15,
    textAlign: 'center',
    color: colors.title,
  },
});
