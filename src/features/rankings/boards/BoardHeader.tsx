import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { HeaderV2 } from '#/ui/page/HeaderV2';
import { useIsScrolledTo } from '../useIsScrolledTo';

type Props = Omit<ComponentProps<typeof HeaderV2>, 'scrollY'> & {
  scrollY: SharedValue<number>;
  solidFrom: number;
  hasBanner: boolean;
};

/** Clear over a board's dark banner, and white once that has moved or where there is none. */
export function BoardHeader({ scrollY, solidFrom, hasBanner, ...header }: Props) {
  const isSolid = useIsScrolledTo(scrollY, solidFrom) || !hasBanner;
  return (
    <HeaderV2
      {...header}
      barStyle={isSolid ? 'dark-content' : 'light-content'}
      style={[styles.over, !isSolid && styles.clear]}
    />
  );
}

const styles = StyleSheet.create({
  over: { position: 'absolute', top: 0 },
  clear: { backgroundColor: 'transparent' },
});
