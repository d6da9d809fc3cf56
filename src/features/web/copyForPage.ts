import { copyText } from '#/core/device/copyText';
import { toast } from '#/core/toast/toast';
import { needed, type PageRequest } from '#/navigation/web/PageRequest';

/** Copies a page's text, and says so in the page's words. */
export async function copyForPage(
  { text, tip }: PageRequest,
  say: (text: string) => void,
): Promise<void> {
  if (await copyText(needed(text))) say(tip ?? '复制成功');
  else toast.error('复制失败');
}
