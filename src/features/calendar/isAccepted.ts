import type { ApiResponse } from '#/api/types';
import { watchSession } from '#/core/state/inThisSession';
import { toast } from '#/core/toast/toast';

/** Waits for a change of follows and tells the student how it ended. The next student hears nothing of it. */
export async function isAccepted(request: Promise<ApiResponse>, success = '操作成功') {
  const isCurrent = watchSession();
  const { code, message } = await request;
  if (!isCurrent()) return false;
  if (code === 0) toast.text(success, 500);
  else toast.text(message);
  return code === 0;
}
