/*
 * Frames one question with a numbered strip above a body that holds the caller's content. The
 * number goes into the names of the strip's pictures: card 1 uses `header-bg-1` and
 * `header-sort-1`.
 */
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { CostPicture } from '../CostPicture';

type Props = Pick<ViewProps, 'onLayout'> & {
  /** From 1. */
  number: number;
  /**
   * Picks the ground for a taller body, as the country card has with its cities open.
   */
  isLong?: boolean;
  children: ReactNode;
};

/**
 * The pictures without a style fill their parent and come first, so the rest is drawn over them.
 */
export const QuestionCard = ({ number, isLong, onLayout, children }: Props) => (
  <View onLayout={onLayout} style={[styles.card, number === 1 && styles.first]}>
    <View style={styles.strip}>
      <CostPicture name={`header-bg-${number}`} />
      <CostPicture name={`header-sort-${number}`} style={styles.ordinal} />
    </View>
    <View style={styles.body}>
      <CostPicture name={isLong ? 'card-bg-long' : 'card-bg'} />
      {children}
    </View>
  </View>
);

/**
 * The words are part of the picture, so `alt` carries them for screen readers.
 */
export const QuestionTitle = ({ picture, words }: { picture: string; words: string }) => (
  <CostPicture name={picture} alt={words} style={styles.title} />
);

const styles = createAdaptiveStyleSheet({
  card: { width: 355, marginTop: 6 },
  first: { marginTop: 14 },
  strip: { height: 48 },
  ordinal: { width: 64, height: 28, marginTop: 15, marginLeft: 16 },
  body: { paddingHorizontal: 18, paddingBottom: 22 },
  title: { alignSelf: 'center', width: 260, height: 28, marginVertical: 14 },
});
