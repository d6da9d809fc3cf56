import { isOrdering } from '#/account/points/placeOrder';
import { stores } from '#/core/state/stores';
import { RootNavigation } from '#/navigation/RootNavigation';

/** What the student would lose if the app started anew: a take, a mock exam, or word of an order. */
export function isBusy(): boolean {
  const { isRecording, isFinish } = stores.audioStore.recordInfo;
  const screens = RootNavigation.getRootState()?.routes ?? [];
  const isInExam = screens.some(({ name }) => name === 'mockstart');
  return isRecording || isFinish || isInExam || isOrdering();
}
