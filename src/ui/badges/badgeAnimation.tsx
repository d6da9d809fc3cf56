import { lazy, memo, Suspense } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { AnimationDocument, AnimationPlayerProps } from './AnimationPlayerProps';

type Props = Partial<Omit<AnimationPlayerProps, 'source'>> & {
  /** Of its square box. */
  size?: number;
  style?: StyleProp<ViewStyle>;
};

/** A badge that moves. Its document and player are fetched when it is first shown. */
export function badgeAnimation(load: () => Promise<{ default: AnimationDocument }>) {
  const Animation = lazy(async () => {
    const [{ default: source }, { AnimationPlayer }] = await Promise.all([
      load(),
      import('./AnimationPlayer'),
    ]);
    return {
      default: (props: Omit<AnimationPlayerProps, 'source'>) => (
        <AnimationPlayer {...props} source={source} />
      ),
    };
  });

  return memo(({ size = 71, autoPlay = true, loop = true, style }: Props) => (
    <View style={[{ width: size, height: size }, style]}>
      <Suspense fallback={null}>
        <Animation autoPlay={autoPlay} loop={loop} />
      </Suspense>
    </View>
  ));
}
