import { Linking } from 'react-native';
import { clock } from '#/core/clock';
import { copyText } from '#/core/copyText';
import { openMeiqia } from '#/core/native/openMeiqia';
import { IS_IOS } from '#/core/platform';
import { toast } from '#/core/toast';
import { needed, type PageRequest } from '#/navigation/web/PageRequest';

/** What the full web page and the one inside other screens do alike. */

export async function copyForPage({ text, tip }: PageRequest, say: (text: string) => void) {
  if (await copyText(needed(text))) say(tip ?? '复制成功');
  else toast.error('复制失败');
}

/** Opens the dialler, a browser or another app. */
export async function openLink(url: string): Promise<void> {
  try {
    await Linking.openURL(url);
  } catch {
    toast.error('打开链接失败，请重试');
  }
}

/** On iPhones a page that is still loading would go on over the chat. */
export async function openChat(from: string, message?: string, stopLoading?: () => void) {
  if (IS_IOS && stopLoading) clock.after(100, stopLoading);
  await openMeiqia(from, message);
}
