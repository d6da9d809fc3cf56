import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';

/**
 * Opens a consultant's or a study group's contact in WeCom, whose links open the other app by themselves once
 * they are loaded. Answers whether there is such a link: only then is the tap recorded.
 */
export function openContactLink(id?: number): boolean {
  const { appStore } = stores;
  const link = appStore.customerAcquisition.find((one) => Number(one.id) === id);
  if (!link?.url) {
    toast.error('没有获客链接');
    return false;
  }
  appStore.openHiddenWebview(link.url);
  return true;
}
