/*
 * Draws placeholder rows while `status` is 'loading', and otherwise a failure view whose refresh
 * calls `onRefresh` without arguments.
 */
import { View } from 'react-native';
import { SkeletonRows } from '#/cards/schools/SkeletonRows';
import { LoadingView } from '#/ui/loading/LoadingView';
import { radii } from '#/ui/theme';
import { ROW_GAP } from './heights';

/**
 * 'success' is left out, so the caller has to draw the rows itself once they are there.
 */
type Props = { status: 'loading' | 'error'; onRefresh: () => void };

/** Stands for cases that haven't come. */
export const Waiting = ({ status, onRefresh }: Props) =>
  status === 'loading' ? (
    <View style={{ marginTop: ROW_GAP, borderRadius: radii.s, overflow: 'hidden' }}>
      <SkeletonRows />
    </View>
  ) : (
    <View style={{ height: 340 }}>
      <LoadingView loadingStatus={status} failureTop={10} onRefresh={() => onRefresh()} />
    </View>
  );
