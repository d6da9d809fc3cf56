/*
 * Adds the distance between resting places to a scroller's own props.
 */
import type { ComponentProps } from 'react';
import type { ScrollView } from 'react-native';

export type SnapStripProps = ComponentProps<typeof ScrollView> & { interval: number };
