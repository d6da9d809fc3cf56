import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { useIsPast } from '#/ui/scroll/useIsPast';

type Props = Omit<ComponentProps<typeof HeaderV2>, 'scrollY'> & {
  scrollY: SharedValue<number>;
  clearUpTo: number;
  hasBanner: boolean;
};

/** Clear over a board's dark banner, and white once that has moved or where there is none. */
export function BoardHeader({ scrollY, clearUpTo, hasBanner, ...header }: Props) {
  const isSolid = useIsPast(scrollY, clearUpTo) || !hasBanner;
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
