import { stores } from '#/core/state/stores';
import { RootNavigation } from '#/navigation/RootNavigation';
import { isOrdering } from '../points/placeOrder';

/** What a restart or a login would cost the student: a take, a mock exam, or word of an order. */
export function isBusy(): boolean {
  const { isRecording, isFinish } = stores.audioStore.recordInfo;
  const screens = RootNavigation.getRootState()?.routes ?? [];
  const isInExam = screens.some(({ name }) => name === 'mockstart');
  return isRecording || isFinish || isInExam || isOrdering();
}
