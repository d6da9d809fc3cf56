/*
 * Draws a card's title as SVG text, because the letters are filled with a gradient running from
 * corner to corner. The surrounding view carries the title for screen readers.
 */
import { useId } from 'react';
import { View } from 'react-native';
import Svg, { Defs, LinearGradient, Stop, Text } from 'react-native-svg';
import { adaptW } from '#/core/device/layout';
import { CARD_WIDTH } from './cardStyles';

/**
 * The 24 are the 12 of padding that `cardStyles.body` has on either side.
 */
const WIDE = CARD_WIDTH - 24;
const HIGH = adaptW(56);

export function CardHeading({ title }: { title: string }) {
  // In browsers the screens underneath stay in the document, with their gradients.
  const fill = useId();
  // The gradient's `id` and the `url(#…)` of the text must stay the same string, or the letters
  // lose their fill.
  return (
    <View accessible role="heading" aria-label={title}>
      <Svg width={WIDE} height={HIGH}>
        <Defs>
          <LinearGradient id={fill} x1="0" y1="0" x2="1" y2="1">
            <Stop offset="0" stopColor="#12306B" />
            <Stop offset="1" stopColor="#1F56C9" />
          </LinearGradient>
        </Defs>
        <Text
          x={WIDE / 2}
          y={adaptW(37)}
          fontFamily="sans-serif"
          fontSize={adaptW(20)}
          fontWeight="bold"
          textAnchor="middle"
          fill={`url(#${fill})`}
        >
          {title}
        </Text>
      </Svg>
    </View>
  );
}
