import type { ApiResponse } from '#/api/types';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { isRecord } from '#/core/values/isRecord';

/** Lets the page that asked show its own result first. */
const DELAY = 200;

/** Any answer may grant points on the way, for what the student has just done. */
export function awardPoints({ code, data }: ApiResponse) {
  // The server writes some codes as text.
  if (String(code) !== '0' || !isRecord(data) || !isRecord(data.integral)) return;
  const { msg, integral } = data.integral;
  clock.after(DELAY, () => {
    toast.text(`${msg ?? ''}${integral ?? ''}`);
    stores.userStore.updateUserIntegral();
  });
}
