/*
 * Turns a loader for an animation document into a badge component. The loader is wrapped in a lazy
 * piece that resolves to a player already bound to its document, so callers pass only playback
 * settings.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { lazyPiece } from '../page/lazyPiece';
import type { AnimationDocument, AnimationPlayerProps } from './AnimationPlayerProps';

type Props = Partial<Omit<AnimationPlayerProps, 'source'>> & {
  /** Of its square box. */
  size?: number;
  style?: StyleProp<ViewStyle>;
};

/** A badge that moves. Its document and player are fetched when it is first shown. */
export function badgeAnimation(load: () => Promise<{ default: AnimationDocument }>) {
  const Animation = lazyPiece(
    async () => {
      // Both are fetched side by side, so the wait is that of the slower one.
      const [{ default: source }, { AnimationPlayer }] = await Promise.all([
        load(),
        import('./AnimationPlayer'),
      ]);
      return (props: Omit<AnimationPlayerProps, 'source'>) => (
        <AnimationPlayer {...props} source={source} />
      );
    },
    { missing: () => null },
  );

  // The caller's style comes last: a width or height in it wins over `size`.
  return memo(({ size = 71, autoPlay = true, loop = true, style }: Props) => (
    <View style={[{ width: size, height: size }, style]}>
      <Animation autoPlay={autoPlay} loop={loop} />
    </View>
  ));
}
