import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { addToAlbum } from './addToAlbum';
import { RNPatharPushBridge } from './modules';

/** Saves the picture as it is stored: what follows the "?" only asks for a smaller copy. */
export async function saveImageToAlbum(url: string): Promise<void> {
  try {
    if (await addToAlbum(url.replace(/\?.*/s, ''))) {
      toast.text('已保存到相册');
      return;
    }
    toast.error('保存失败,请开启允许访问照片权限再保存');
    clock.after(1000, () => RNPatharPushBridge.patharPushJump());
  } catch {
    toast.error('保存失败,请重试');
  }
}
