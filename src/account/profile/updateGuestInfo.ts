import { aiPickApi } from '#/api/catalogue';
import type { Fields } from '#/api/types';
import { toast } from '#/core/toast/toast';

/** `scence`, which names the form, and then that form's fields in the server's order. */
export type GuestInfo = { scence: 1 | 2 } & Fields;

const FIRST_ONLY = 1;
const OVERWRITE = 2;

const send = (update_force: number, fields: GuestInfo) =>
  aiPickApi.updateguestinfowithpre({ update_force, ...fields });

/** Goes along with a query: the server keeps the values only for a student who has none yet. */
export const offerGuestInfo = (fields: GuestInfo) => void send(FIRST_ONLY, fields).catch(() => {});

/** Makes the values the student's own, and says how that went. */
export async function updateGuestInfo(fields: GuestInfo): Promise<void> {
  try {
    const { code, message } = await send(OVERWRITE, fields);
    if (code === 0) toast.info('个人信息已更新');
    else toast.text(message);
  } catch {
    toast.info('更新失败，请稍后重试');
  }
}
