import { copyText } from '#/core/device/copyText';
import { toast } from '#/core/toast/toast';

/** Answers whether the text is on the clipboard, and tells the student if it isn't. */
export async function copyOrComplain(text: string) {
  const isCopied = await copyText(text);
  if (!isCopied) toast.error('复制失败');
  return isCopied;
}
