import { toast } from '#/core/toast/toast';
import { isSet } from '#/core/values/isSet';
import { RootNavigation } from '#/navigation/RootNavigation';
import type { DocExchangeEntry } from '../records';

const ON_OFFER = 10;

export function openEntry({ is_deleted, doc_status, url, title }: DocExchangeEntry) {
  if (isSet(is_deleted) || Number(doc_status) !== ON_OFFER) {
    toast.info('感谢关注，该资料已下架，\r\n兑换积分已退回至您的账户');
  } else {
    RootNavigation.navigate('docread', { url, title });
  }
}
