import { copyText } from '#/core/device/copyText';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';

/** The sheet leaves first, so that its going doesn't hide the message. */
const TOAST_DELAY = 300;

/** Copies a shared link and says how it went. Answers whether it is on the clipboard. */
export async function copyLink(link: string): Promise<boolean> {
  const copied = link !== '' && (await copyText(link));
  if (copied) clock.after(TOAST_DELAY, () => toast.text('复制成功'));
  else toast.error('分享失败！');
  return copied;
}
