import type { ApiResponse } from '#/api/types';
import { clock } from '#/core/clock';
import { isRecord } from '#/core/isRecord';
import { stores } from '#/core/stores';
import { toast } from '#/core/toast';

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
