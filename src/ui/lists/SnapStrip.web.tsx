/*
 * Scrolls a row sideways in a browser and lays invisible marks over its content for the scroller
 * to snap to. The measured content width decides how many marks there are, so they follow when
 * cards come or go.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { SnapStripProps } from './SnapStripProps';
import { SNAP_HERE, SNAPPING, STOP_HERE } from './snapping';

/** Browsers rest at the edges of elements, so an empty one marks every multiple. */
export function SnapStrip({
  interval,
  disableIntervalMomentum = false,
  style,
  onContentSizeChange,
  children,
  ...others
}: SnapStripProps) {
  const [length, setLength] = useState(0);
  // A width of 250 with an interval of 100 gives marks at 0, 100 and 200; before the first
  // measurement there are none.
  const places = Array.from(
    { length: Math.ceil(length / interval) },
    (_, index) => index * interval,
  );
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      {...others}
      style={[SNAPPING, style]}
      onContentSizeChange={(width, height) => {
        setLength(width);
        // This handler replaces the caller's, so it has to pass the size on.
        onContentSizeChange?.(width, height);
      }}
    >
      {children}
      {places.map((left) => (
        <View
          key={left}
          style={[styles.place, { left }, disableIntervalMomentum ? STOP_HERE : SNAP_HERE]}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ place: { position: 'absolute', width: 1, height: 1 } });
