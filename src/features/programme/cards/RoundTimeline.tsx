/*
 * Lays the steps out as columns in a strip that snaps to them, each with its label, dot, time and
 * tags. `stepGeometry` gives each step's piece of the coloured line, drawn over a grey base, and
 * the place of the rocket in a step under way. Once the content has its size, `place` scrolls to
 * `leftStep`; from then on scrolling only updates `page`, which moves the thumb below. To scroll
 * to another `leftStep`, the caller must mount the component anew.
 */
import { type ComponentRef, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { WIDTH } from '#/core/device/layout';
import { SnapStrip } from '#/ui/lists/SnapStrip';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { ApplyTimeStep } from '../records';
import { RoundTag } from './RoundTag';
import { isInProgress, stepGeometry } from './timeline';

type Props = {
  steps: readonly ApplyTimeStep[];
  /** Stands at the left edge at first. */
  leftStep: number;
  accent: string;
  rocket: string;
};

/**
 * Three columns fill the box, which is also `WIDTH - 30` wide. A screen 390 wide gives columns of
 * 120.
 */
const COLUMN = (WIDTH - 30) / 3;
/**
 * From percent of a column to points: with a column of 120, 50 becomes 60 and -48.5 becomes -58.2,
 * which reaches back into the column before.
 */
const part = (percent: number) => (COLUMN * percent) / 100;

/** The dates of one batch, three at a time, and how far today has come among them. */
export function RoundTimeline({ steps, leftStep, accent, rocket }: Props) {
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  // A ref, as nothing drawn depends on it. Without it each later change of the content's size
  // would pull the strip back to `leftStep`.
  const isPlaced = useRef(false);
  // The index of the column at the left edge. With a column of 120, an offset of 239.6 counts as 2
  // thanks to the added point, and a negative offset from overscrolling counts as 0.
  const [page, setPage] = useState(0);
  const count = steps.length;

  // Runs when the content's size is known, because before that there is nothing to scroll along.
  const place = () => {
    if (!isPlaced.current) strip.current?.scrollTo({ x: COLUMN * leftStep, animated: false });
    isPlaced.current = true;
  };
  // Browsers rest at fractions of a point, a little before a column's start.
  const follow = (x: number) => setPage(Math.max(0, Math.floor((x + 1) / COLUMN)));

  return (
    <View style={styles.box}>
      <SnapStrip
        ref={strip}
        interval={COLUMN}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.x)}
        onContentSizeChange={place}
      >
        <View style={[styles.base, { width: COLUMN * (count === 2 ? 3 : count) }]} />
        {steps.map((step, index) => {
          // Two steps are spread over three columns, with the middle one empty. The base line
          // above is widened to three columns for the same reason, and `stepGeometry` reckons with
          // the gap too.
          const isAfterGap = index === 1 && count === 2;
          // A missing percent counts as 0: no coloured line and no rocket.
          const line = stepGeometry(index, count, step.percent ?? 0);
          // The key needs label and time together to be unique within a batch.
          return (
            <View
              key={`${step.label} ${step.time}`}
              style={[styles.step, isAfterGap && styles.afterGap]}
            >
              <Text numberOfLines={1} style={styles.label}>
                {step.label}
              </Text>
              <View style={styles.track}>
                <View
                  style={[
                    styles.line,
                    { left: part(line.left), width: part(line.width), backgroundColor: accent },
                  ]}
                />
                <View style={[styles.dot, { borderColor: accent }]} />
                {isInProgress(step) && (
                  <SizedPicture
                    source={rocket}
                    width={22.2}
                    height={18}
                    style={{ position: 'absolute', left: part(line.rocket) }}
                  />
                )}
              </View>
              <Text style={styles.time}>{step.time}</Text>
              <View style={styles.badges}>
                {Boolean(step.global) && <RoundTag name="国际生" />}
                {Boolean(step.hold) && <RoundTag name="on hold" />}
              </View>
            </View>
          );
        })}
      </SnapStrip>
      {count > 3 && (
        <View style={styles.indicator}>
          <View
            style={[
              styles.thumb,
              { left: 21 * Math.min(1, page / (count - 3)), backgroundColor: accent },
            ]}
          />
        </View>
      )}
    </View>
  );
}

/**
 * `base` must lie behind the coloured lines: 14 of padding, 16 of label and the 7 of `line` make
 * its top of 37. The thumb is 9 wide in an indicator of 30, hence the 21 it can travel; with five
 * steps, page 1 of 2 puts it at 10.5.
 */
const styles = StyleSheet.create({
  box: {
    width: WIDTH - 30,
    height: 69,
    borderRadius: radii.m,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  step: { width: COLUMN, paddingTop: 14, alignItems: 'center' },
  afterGap: { marginLeft: COLUMN },
  label: { fontSize: 12, lineHeight: 16, color: colors.title },
  track: { width: COLUMN, height: 15, justifyContent: 'center', alignItems: 'center' },
  line: { position: 'absolute', top: 7, height: 1 },
  base: { position: 'absolute', top: 37, left: 0, height: 1, backgroundColor: colors.line },
  dot: { width: 6, height: 6, borderWidth: 1, borderRadius: 3, backgroundColor: colors.white },
  time: { fontSize: 11, lineHeight: 14, fontVariant: ['tabular-nums'], color: colors.faint },
  badges: { position: 'absolute', top: 0, right: 0, flexDirection: 'row' },
  indicator: {
    position: 'absolute',
    bottom: 5,
    alignSelf: 'center',
    width: 30,
    height: 3,
    borderRadius: 2,
    backgroundColor: colors.line,
  },
  thumb: { width: 9, height: 3, borderRadius: 2 },
});
