/*
 * Plays an animation document in browsers by drawing each layer as an SVG image and moving it with
 * the Web Animations API. `stepsOf` fills each track up to the full length, `STYLES` turns its
 * values into CSS, and the effect starts one animation per layer and movement.
 */
import { useLayoutEffect, useRef } from 'react';
import type { AnimationDocument, AnimationPlayerProps, Step, Track } from './AnimationPlayerProps';

/** Opacity, rotation, position and scale as the page's own properties. */
const STYLES = {
  o: ([opacity = 0]: number[]) => ({ opacity: opacity / 100 }),
  r: ([angle]: number[]) => ({ rotate: `${angle}deg` }),
  p: ([x, y]: number[]) => ({ translate: `${x}px ${y}px` }),
  s: ([x = 0, y = 0]: number[]) => ({ scale: `${x / 100} ${y / 100}` }),
};
/**
 * Each movement drives a CSS property of its own, so a layer's four animations don't override one
 * another.
 */
const MOVES = ['o', 'r', 'p', 's'] as const;

/**
 * A track with steps holds objects, not numbers, and gives an empty list.
 */
const stillValue = ({ k }: Track) =>
  typeof k === 'number' ? [k] : k.filter((part) => typeof part === 'number');

/** The steps of a movement from the first frame to the last. What stands still makes one, too. */
function stepsOf(track: Track, { ip, op }: AnimationDocument): Step[] {
  const steps =
    typeof track.k === 'number' ? [] : track.k.filter((part) => typeof part === 'object');
  const first = steps.at(0)?.s ?? stillValue(track);
  // With frames 0 to 60 and steps at 20 and 40, this gives 0, 20, 40, 60; the outer two hold the
  // nearest value.
  return [{ t: ip, s: first }, ...steps, { t: op, s: steps.at(-1)?.s ?? first }];
}

/** The phones' player needs a download of its own in browsers, which can move pictures themselves. */
export function AnimationPlayer({ source, autoPlay, loop }: AnimationPlayerProps) {
  const drawing = useRef<SVGSVGElement>(null);
  const { fr, ip, op, w, h, assets, layers } = source;

  // Before the first paint, so no layer flashes up unplaced.
  useLayoutEffect(() => {
    const timing: KeyframeAnimationOptions = {
      duration: ((op - ip) / fr) * 1000,
      iterations: loop ? Number.POSITIVE_INFINITY : 1,
      fill: 'both',
    };
    const animations = layers.flatMap(({ ind, ks }) =>
      MOVES.map((move) => {
        // Frame 15 of 0 to 60 gets offset 0.25. The easing leads from this step to the next.
        const frames = stepsOf(ks[move], source).map(({ t, s, o, i }) => ({
          ...STYLES[move](s),
          offset: (t - ip) / (op - ip),
          easing: o && i ? `cubic-bezier(${o.x[0]},${o.y[0]},${i.x[0]},${i.y[0]})` : 'linear',
        }));
        return drawing.current?.querySelector(`[data-layer="${ind}"]`)?.animate(frames, timing);
      }),
    );
    // `animate` starts by itself; paused, it stays on the first frame.
    for (const animation of autoPlay ? [] : animations) animation?.pause();
    return () => {
      for (const animation of animations) animation?.cancel();
    };
  }, [source, fr, ip, op, layers, autoPlay, loop]);

  return (
    <svg ref={drawing} viewBox={`0 0 ${w} ${h}`} aria-hidden>
      {layers.toReversed().map(({ ind, refId, ks }) => {
        const picture = assets.find(({ id }) => id === refId);
        const [x = 0, y = 0] = stillValue(ks.a);
        return (
          <image
            key={ind}
            data-layer={ind}
            href={picture?.p}
            width={picture?.w}
            height={picture?.h}
            x={-x}
            y={-y}
          />
        );
      })}
    </svg>
  );
}
