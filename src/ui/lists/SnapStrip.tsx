import { ScrollView } from 'react-native';
import type { SnapStripProps } from './SnapStripProps';

/** A row that scrolls sideways and rests at multiples of `interval`. */
export function SnapStrip({ interval, ...others }: SnapStripProps) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      snapToInterval={interval}
      {...others}
    />
  );
}
