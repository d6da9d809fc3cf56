import { copyText } from '#/core/device/copyText';
import { getMemoryInfo } from '#/core/native/getMemoryInfo';
import { getInstallParams } from '#/core/native/installCode';
import { DEVICE_INFO } from '#/core/settings/globals';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { hideCard, showCard } from '#/core/toast/toastCards';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';

/** Testers paste it into reports, so the token stays out. */
export async function copyLoginRecord() {
  const { id_guest = null, token: _token, ...profile } = stores.userStore.info ?? {};
  const record = { uid: id_guest, ...profile, ...DEVICE_INFO };
  if (await copyText(JSON.stringify(record))) toast.text('复制成功');
}

export const showInstallData = async () => toast.text(JSON.stringify(await getInstallParams()));

export function copyPushId() {
  const { cid } = stores.appStore;
  toast.text(cid || '未获取到 cid');
  if (cid) void copyText(cid);
}

export function showNewsToast() {
  showCard({
    type: 'newsToast',
    text1: `多所英国名校公布新一轮硕士申请截止时间，热门专业提前关闭${Math.floor(Math.random() * 100)}`,
    text2: '商科与计算机方向的名额最为紧张，建议尽早准备文书和语言成绩…',
    props: { time: clock.now() },
    onPress() {
      hideCard();
      newRouteTo(addressTo('univ', { id: 5 }));
    },
  });
}

export function showMemory() {
  const memory = getMemoryInfo();
  if (memory) toast.text(`使用率 ${(memory.usageRatio * 100).toFixed(1)}%`);
  else toast.error('未能获取内存信息');
}
