import { crashReporter } from '#/core/crashes/crashReporter';
import { IS_ANDROID } from '#/core/device/platform';
import { setBadgeNumber } from '#/core/native/badge';
import { UtilModule } from '#/core/native/modules';
import { config } from '#/core/settings/config';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { newRouteTo } from '#/navigation/newRouteTo';
import {
  ArrowLeftRight,
  BellRing,
  BookOpen,
  Bug,
  CardSim,
  CircleX,
  Clock,
  Compass,
  Download,
  Eye,
  FileText,
  GraduationCap,
  House,
  type Icon,
  Info,
  Layers,
  Link2,
  Menu,
  MessageCircle,
  Newspaper,
  RefreshCw,
  School,
  Settings,
  Share2,
  ShieldCheck,
  Star,
  Tag,
  ThumbsUp,
  Trash2,
  UserRound,
  UsersRound,
} from '#/ui/icons';
import {
  copyLoginRecord,
  copyPushId,
  showInstallData,
  showMemory,
  showNewsToast,
} from './deviceTools';
import {
  clearGuideRecords,
  goToHomePopupTest,
  openGuideModalTest,
  openMajorListGuide,
  removeStageChoice,
  switchAbTest,
} from './guideReplays';
import {
  clearFollowPromptRecords,
  configurePopupMock,
  openBatchFollowModal,
  openMajorThreePopupTest,
  openRatingTest,
  printPopupDebugState,
  resetPhoneMissions,
  showPhoneModal,
  startMission3PageTest,
} from './popupTrials';
import { clearAppData, HOSTS, switchHost } from './switchHost';
import type { useDiskCache } from './useDiskCache';

export type DebugEntry = {
  icon: Icon;
  title: string;
  onPress: () => unknown;
  /** At the right end. */
  value?: string;
  /** A band parts it from the rows above. */
  isApart?: boolean;
};

type PageState = {
  apiHost: string;
  setApiHost: (base: string) => void;
  diskCache: ReturnType<typeof useDiskCache>;
};

const row = (icon: Icon, title: string, onPress: () => unknown): DebugEntry => ({
  icon,
  title,
  onPress,
});

/** The rows of the debug page, by their group's title. */
export const debugGroups = ({
  apiHost,
  setApiHost,
  diskCache,
}: PageState): Record<string, DebugEntry[]> => ({
  环境切换: [
    row(ArrowLeftRight, '切换到测试线', () => switchHost(HOSTS.test, apiHost, setApiHost)),
    row(Layers, '切换到沙箱环境', () => switchHost(HOSTS.sandbox, apiHost, setApiHost)),
    row(ShieldCheck, '切换至生产线', () => switchHost(HOSTS.production, apiHost, setApiHost)),
  ],
  常用工具: [
    row(Link2, 'webview交互测试', () => newRouteTo(`${config.testWebHost}/bridge`)),
    row(UserRound, '复制登录信息', copyLoginRecord),
  ],
  'AB 测试分组': [
    row(UsersRound, '测试首页 A 组', () => switchAbTest('a')),
    row(UsersRound, '测试首页 B 组', () => switchAbTest('b')),
  ],
  '专业列表引导 UI': [
    row(Compass, '唤起 A 版专业列表引导', () => openMajorListGuide('a')),
    row(Compass, '唤起 B 版专业列表引导', () => openMajorListGuide('b')),
  ],
  'GuideModal 弹窗 UI': [
    row(BookOpen, '专业 GuideModal A 版', () => openGuideModalTest('major', 'a')),
    row(BookOpen, '专业 GuideModal B 版', () => openGuideModalTest('major', 'b')),
    row(GraduationCap, '案例 GuideModal A 版', () => openGuideModalTest('case', 'a')),
    row(GraduationCap, '案例 GuideModal B 版', () => openGuideModalTest('case', 'b')),
  ],
  弹窗调度与冲突测试: [
    row(Trash2, '清空引导相关变量', clearGuideRecords),
    row(Download, 'Mock：强制升级弹窗', () => configurePopupMock('upgrade')),
    row(UserRound, 'Mock：新用户引导', () => configurePopupMock('new-user')),
    row(UsersRound, 'Mock：老用户问卷和广告', () => configurePopupMock('old-user')),
    row(CircleX, '关闭弹窗 Mock', () => configurePopupMock('off')),
    row(House, '进入首页（验证首页返回队列）', goToHomePopupTest),
    row(Clock, '学校：任务3（3秒后）', () => startMission3PageTest('univ')),
    row(Clock, '专业：任务3（3秒后）', () => startMission3PageTest('major')),
    row(Clock, '案例：任务3（3秒后）', () => startMission3PageTest('case')),
    row(MessageCircle, '客服消息 + 专业任务3', () => startMission3PageTest('major', 'message')),
    row(Share2, '截图分享 + 专业任务3', () => startMission3PageTest('major', 'share')),
    row(Star, '准备批量关注并进入专业详情', openBatchFollowModal),
    row(Layers, '专业：好评 → 任务3 → 批量关注', openMajorThreePopupTest),
    row(ThumbsUp, '案例：触发好评弹窗', () => openRatingTest('case')),
    row(FileText, '打印当前弹窗调度状态', printPopupDebugState),
    row(BellRing, '打开通知权限弹窗', () => stores.pushStore.showNotificationPopup()),
    row(Trash2, '清空关注相关弹窗记录', clearFollowPromptRecords),
    row(School, '电话弹窗-学校样式', () => showPhoneModal('univ')),
    row(BookOpen, '电话弹窗-专业样式', () => showPhoneModal('major')),
    row(GraduationCap, '电话弹窗-案例样式', () => showPhoneModal('case')),
    row(RefreshCw, '重置电话弹窗任务记录', resetPhoneMissions),
  ],
  '系统与数据（低频）': [
    row(Bug, '发送 Sentry 测试事件', () => crashReporter.captureMessage('test')),
    row(Trash2, '清空app数据', () => clearAppData(apiHost)),
    row(CircleX, '移除用户画像数据', removeStageChoice),
    row(Download, '获取本地数据', showInstallData),
    row(Tag, '获取个推 cid', copyPushId),
  ],
  '账号与其他调试（低频）': [
    row(Newspaper, '打开新闻 Toast', showNewsToast),
    row(BellRing, '设置角标', () => setBadgeNumber(5555)),
    row(CardSim, '一键登录', () => stores.onePassStore.login('', null, { module_tag: 2 }, false)),
    row(Tag, '设置版本3.5.6', () => appStorage.setItem('version', '3.5.6')),
  ],
  '系统信息与示例（低频）': [
    row(Info, '查看当前内存使用', showMemory),
    row(Menu, '最小动态高度滚动示例', () => newRouteTo('demo')),
    row(Eye, '瀑布流示例', () => newRouteTo('demo')),
    row(RefreshCw, 'useQuery 示例', () => newRouteTo('example')),
    ...(IS_ANDROID
      ? [
          {
            ...row(Trash2, '清除缓存', diskCache.clear),
            value: String(diskCache.size),
            isApart: true,
          },
          row(Settings, '应用信息', () => UtilModule.appSettings()),
        ]
      : []),
  ],
});
