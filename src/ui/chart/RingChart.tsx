import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { colors } from '../theme';
import { ringSweeps, sliceAt, slicePath } from './ringGeometry';
import { useTween } from './useTween';

type RingSlice = {
  value: number | string | null | undefined;
  color: string;
  /** Where it differs from the ring's. */
  radius?: number;
  cornerRadius?: number;
  /** The width of a white line around it. */
  outline?: number;
  opacity?: number;
};

type Props = {
  slices: readonly RingSlice[];
  width: number;
  height: number;
  radius: number;
  innerRadius: number;
  /** Between two slices, in degrees. */
  gap?: number;
  /** Of a change, in milliseconds. */
  duration?: number;
  /** A finger comes down on the slice at this place of the list. */
  onPressIn?: (index: number) => void;
};

/** Shares as slices of a ring, clockwise from 12 o'clock. */
export function RingChart({
  slices,
  width,
  height,
  radius,
  innerRadius: inner,
  gap = 0,
  duration = 0,
  onPressIn,
}: Props) {
  const aims = slices.map((slice) => [
    Number(slice.value) || 0,
    slice.radius ?? radius,
    slice.cornerRadius ?? 0,
    slice.outline ?? 0,
    slice.opacity ?? 1,
  ]);
  const numbers = useTween(aims.flat(), duration);
  const looks = aims.map(({ length }, index) =>
    numbers.slice(index * length, (index + 1) * length),
  );
  const drawn = ringSweeps(looks.map(([value]) => value)).map((sweep, index) => {
    const [, outer = radius, corner = 0, outline, opacity] = looks[index] ?? [];
    return { ...sweep, outer, corner, outline, opacity };
  });

  const press = ({ nativeEvent: { locationX, locationY } }: GestureResponderEvent) => {
    const index = sliceAt(drawn, inner, { x: locationX - width / 2, y: locationY - height / 2 });
    if (index >= 0) onPressIn?.(index);
  };

  return (
    <View
      onStartShouldSetResponder={() => onPressIn !== undefined}
      onResponderGrant={press}
      style={[styles.box, { width, height }]}
    >
      <Svg
        width={width}
        height={height}
        viewBox={`${-width / 2} ${-height / 2} ${width} ${height}`}
      >
        {drawn.map((slice, index) => (
          <Path
            // biome-ignore lint/suspicious/noArrayIndexKey: a slice is its place
            key={index}
            d={slicePath(slice, { ...slice, inner, gap })}
            fill={slices[index]?.color}
            stroke={colors.white}
            strokeWidth={slice.outline}
            opacity={slice.opacity}
          />
        ))}
      </Svg>
    </View>
  );
}

// Touches are measured from what they hit.
const styles = StyleSheet.create({ box: { pointerEvents: 'box-only' } });
