import { type ComponentProps, useEffect } from 'react';
import { FlatList } from 'react-native';
import Animated from 'react-native-reanimated';
import { Cell } from './Cell';
import { holdBatches } from './holdBatches';

const AnimatedList = Animated.createAnimatedComponent(FlatList);

/** A browser paints all rows anew when one comes or goes. So they come seldom, a page at a time and far ahead. */
export function LongList(props: ComponentProps<typeof AnimatedList>) {
  // One listener serves all lists, however often it is added.
  useEffect(() => document.addEventListener('scroll', holdBatches, { capture: true }), []);
  return (
    <AnimatedList
      scrollEventThrottle={1}
      {...props}
      windowSize={11}
      maxToRenderPerBatch={20}
      CellRendererComponent={Cell}
    />
  );
}
