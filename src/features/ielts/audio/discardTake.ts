import { stores } from '#/core/state/stores';

/** Switches microphone and sound off and forgets the take, also one that is still starting. */
export async function discardTake() {
  const { onStopPlayer, onStopRecord, clearRecordInfo } = stores.audioStore;
  void onStopPlayer();
  await onStopRecord();
  clearRecordInfo();
}
