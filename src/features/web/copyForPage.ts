import { copyText } from '#/core/device/copyText';
import { toast } from '#/core/toast/toast';
import { needed, type PageToAppMessage } from './bridge/PageToAppMessage';

/** Copies a page's text, and says so in the page's words. */
export async function copyForPage(
  { text, tip }: PageToAppMessage,
  say: (text: string) => void,
): Promise<void> {
  if (await copyText(needed(text))) say(typeof tip === 'string' ? tip : '复制成功');
  else toast.error('复制失败');
}
