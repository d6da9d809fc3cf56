import { type PopupMockScenario, setPopupMockScenario } from '#/api/catalogue/testScenarios';
import { contentUrl } from '#/core/addresses/contentUrl';
import { globals } from '#/core/settings/globals';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { newRouteTo } from '#/navigation/newRouteTo';
import { FOLLOW_GUIDE_POPUP_STORAGE_KEY } from '#/popups/guides/GuidePopup';
import type { MissionPage } from '#/popups/missions/missionRules';
import {
  batchFollowUserKey,
  clearBatchFollowModalLimit,
  PROGRAMME,
  setBatchFollowCandidates,
} from '#/popups/overlays/batchFollow/batchFollowCandidates';
import {
  BATCH_FOLLOW_NAMES,
  type PageKind,
  PHONE_STYLES,
  TEST_PAGES,
  testAddress,
} from './popupSamples';

const ARRIVAL_CHECKS = 16;
const CHECK_INTERVAL = 200;
const STAY = 3000;

const FOR_STUDENTS: Partial<Record<PopupMockScenario, string>> = {
  'new-user': '新用户引导',
  'old-user': '老用户问卷',
};

/** Answers whether a test can go on, and tells the tester why not. */
function requires(condition: unknown, complaint: string): boolean {
  if (!condition) toast.text(complaint);
  return Boolean(condition);
}

const requiresLogin = (complaint: string) => requires(stores.userStore.info?.token, complaint);

const isScreenFree = () => !globals.SHOW_MODAL && !stores.popupSchedulerStore.activePopup;

export async function configurePopupMock(scenario: PopupMockScenario) {
  const name = FOR_STUDENTS[scenario];
  if (name && !requiresLogin(`${name} Mock 需要先登录`)) return;
  await setPopupMockScenario(scenario, stores.userStore.info?.id_guest);
  toast.done(`${scenario === 'off' ? '已关闭' : `已设置${scenario}`}，重启 App 生效`);
}

function openMessageBox(): boolean {
  const { appStore } = stores;
  const isFree = appStore.initialized === 'complete' && isScreenFree();
  if (!requires(isFree, '请先关闭当前弹窗后再启动客服消息测试')) return false;
  appStore.pushMessage({ type: 'CHAT', title: '', descript: '', extra: 'debug-popup-scheduler' });
  return true;
}

function openScreenshotShare(): boolean {
  const { appStore } = stores;
  const isFree = isScreenFree() && !appStore.showShare;
  if (!requires(isFree, '请先关闭当前弹窗后再启动截图分享测试')) return false;
  appStore.openShareModal(
    contentUrl('/orv-app/h5/customForm/wenjuan_pop1.png'),
    contentUrl('/orv-app/major/wx-mini-program-qrcode.jpeg'),
  );
  return true;
}

/** It outlives the debug page, which is covered or closed by then. */
function awaitArrival(page: MissionPage, checksLeft: number) {
  const { pushStore } = stores;
  if (pushStore.isMission3PageActive(page)) {
    clock.after(STAY, () => pushStore.showMission3DebugWhenIdle(page));
  } else if (checksLeft > 1) {
    clock.after(CHECK_INTERVAL, () => awaitArrival(page, checksLeft - 1));
  } else {
    toast.text('未进入目标详情页，任务 3 测试已取消');
  }
}

/** The phone pop-up on a detail page, after the `extra` layer if there is one. */
export function startMission3PageTest(kind: PageKind, extra?: 'message' | 'share') {
  if (extra === 'message' && !openMessageBox()) return;
  if (extra === 'share' && !openScreenshotShare()) return;
  stores.pushStore.resetMission3Status();
  newRouteTo(testAddress(kind));
  awaitArrival(TEST_PAGES[kind], ARRIVAL_CHECKS);
}

function prepareBatchFollowCandidates(): boolean {
  if (!requiresLogin('请先登录后测试批量关注弹窗')) return false;
  const now = clock.now();
  setBatchFollowCandidates(
    batchFollowUserKey(stores.userStore.info),
    BATCH_FOLLOW_NAMES.map((name, index) => ({
      id: String(900001 + index),
      type: PROGRAMME,
      name,
      viewedAt: now - index,
    })),
  );
  return true;
}

export function openBatchFollowModal() {
  if (!prepareBatchFollowCandidates()) return;
  newRouteTo(testAddress('major'));
  toast.done('已准备批量关注数据；页面加载后轻触或滚动一次，再停留 5 秒');
}

export function openMajorThreePopupTest() {
  if (!prepareBatchFollowCandidates()) return;
  stores.userStore.setRatingModalVisible(true);
  startMission3PageTest('major');
  toast.done('好评关闭后等待任务3；关闭任务3后轻触或滚动页面一次，展示批量关注');
}

export function openRatingTest(kind: PageKind) {
  stores.userStore.setRatingModalVisible(true);
  newRouteTo(testAddress(kind));
}

/** Without the payloads, which may hold a student's messages. */
export function printPopupDebugState() {
  const { activeId, requests, blockers } = stores.popupSchedulerStore;
  const queued = requests.map(({ id }) => id);
  console.info('[popups]', JSON.stringify({ activeId, queued, blockers }));
  toast.text('弹窗状态已打印到日志');
}

export async function clearFollowPromptRecords() {
  if (!requiresLogin('请先登录后清空关注弹窗记录')) return;
  const userKey = batchFollowUserKey(stores.userStore.info);
  await appStorage.removeItem(FOLLOW_GUIDE_POPUP_STORAGE_KEY);
  await clearBatchFollowModalLimit(userKey);
  stores.pushStore.clearFollowNotificationPromptRecords();
  toast.done('已清空关注相关弹窗记录');
}

export const showPhoneModal = (kind: PageKind) =>
  stores.pushStore.showMission3Debug(PHONE_STYLES[kind]);

export function resetPhoneMissions() {
  stores.pushStore.resetMission3Status();
  toast.text('电话弹窗任务记录已重置');
}
