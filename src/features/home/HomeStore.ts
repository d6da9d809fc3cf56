import {
  makeAutoObservable,
  observableRef,
  observableShallow,
  observableStruct,
  runInAction,
} from 'mobx';
import { api } from '#/api/catalogue';
import type {
  ArticleCategoryTab,
  CaseCounts,
  CaseSquareCounts,
  FeaturedNews,
  HomeAdRecord,
  HomeIndexRecord,
  LanmuEntry,
  LatestArticle,
  RankedNews,
  SpecialTopic,
  WaterfallPage,
} from '#/api/records/home';
import type { ApiResponse } from '#/api/types';
import { CacheManager } from '#/core/cache/CacheManager';
import { watchSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { clock } from '#/core/time/clock';
import { formatDate } from '#/core/time/formatDate';
import { isSet } from '#/core/values/isSet';
import { listOf } from '#/core/values/listOf';
import { withoutNulls } from '#/core/values/withoutNulls';
import { AdErrorType, sendAdError } from './adBehavior';
import { readHomeIndex } from './readHomeIndex';
import {
  startFeatured,
  startLanmu,
  startLatest,
  startRanked,
  startTopicAds,
  startWaterfall,
} from './startContent';
import { getRotatingWaterfallAd } from './waterfallAd';
import { withHomeAdTimeout } from './withHomeAdTimeout';

const INDEX_CACHE = { key: 'homeIndexData', version: '1.0.0' };
const CASE_DAY_KEY = 'dailycase';
const PUSH_STORE_DELAY = 1000;

type HomeIndex = ReturnType<typeof readHomeIndex> & { waterfallAd: HomeAdRecord | null };

/** They go out together, since neither needs the other. */
const askForFirstPage = () => ({
  cards: api.getWaterFall<WaterfallPage>({}),
  index: api.indexNew<HomeIndexRecord>(),
  isForThisStudent: watchSession(),
});

type FirstPage = ReturnType<typeof askForFirstPage>;

const today = (time?: number) => formatDate('yyyy-MM-dd', new Date(time ?? clock.now()));

/**
 * What the server gives for the home page, and the little that its tabs share. Hosted pages call the
 * operations by name.
 */
export class HomeStore {
  /** "error" only when there is nothing at all to show. */
  loadingStatus: 'success' | 'error' | null = null;

  lanmu: LanmuEntry[] = startLanmu();
  topicAd: HomeAdRecord[] | null = startTopicAds();
  /** The server has not named its topic ads yet. */
  hasStartTopicAds = true;
  waterfallAd: HomeAdRecord | null = null;
  service_shows = false;
  case_tj: CaseCounts | null = null;
  latest_article: LatestArticle[] = startLatest();
  leftside_article: FeaturedNews | null = startFeatured();
  rightside_article: RankedNews[] = startRanked();
  tabs: ArticleCategoryTab[] = [];
  /** Asks for the first page of every category of articles. */
  newParam = '';

  waterfall = {
    list: startWaterfall(),
    noMore: false,
    inited: true,
    page: 0,
    loading: false,
    /** The last page was refused, or didn't come. */
    hasFailed: false,
    show_type: 1,
  };
  /** The next page of the waterfall replaces its list. */
  isFirstWater = true;
  /** Counts the loads of the home page: answers to an earlier one change nothing. */
  private round = 0;
  /** Ends when what the device has kept of the last visit is there. */
  kept = Promise.resolve();
  private ahead: FirstPage | null = null;

  caseSquareCard: CaseSquareCounts & { loadingStatus: 'loading' | 'success' | 'error' } = {
    total_count: 0,
    sevendays_count: 0,
    thirtydays_count: 0,
    yesterday_count: 0,
    newest_cases: [],
    loadingStatus: 'loading',
  };
  /** The OFFER tab has not been opened today. */
  showCase = true;

  /** The home tab's page: 0 shows recommendations, 1 the updates of what is followed. */
  selectId = 0;
  showArrayup = false;
  showFollowArrayup = false;
  specialTopics: { isShow: boolean; data: SpecialTopic | null } = { isShow: false, data: null };

  constructor() {
    // The server's records are only ever replaced, and lists draw them faster without a watch on each field.
    // What it says again, word for word, draws nothing anew.
    makeAutoObservable<HomeStore, 'round' | 'ahead'>(
      this,
      {
        lanmu: observableStruct,
        topicAd: observableStruct,
        waterfallAd: observableRef,
        latest_article: observableStruct,
        leftside_article: observableStruct,
        rightside_article: observableStruct,
        tabs: observableStruct,
        waterfall: observableShallow,
        isFirstWater: false,
        round: false,
        kept: false,
        ahead: false,
      },
      { autoBind: true },
    );
  }

  /** The page shown is scrolled down, and an arrow leads back to its top. */
  get homeArrayup() {
    return this.selectId === 0 ? this.showArrayup : this.showFollowArrayup;
  }

  /** For the launch, which still waits for the configuration. The next `init` takes the answers, but no refusal. */
  askAhead() {
    const asked = askForFirstPage();
    this.ahead = asked;
    void asked.index.then(({ code }) => {
      if (code !== 0 && this.ahead === asked) this.ahead = null;
    });
  }

  /** Loads everything anew: first from the device, unless forced, then from the server. */
  async init(force = false): Promise<void> {
    this.round += 1;
    const { round } = this;
    this.isFirstWater = true;
    this.setWaterfall({
      noMore: false,
      inited: true,
      page: 0,
      loading: true,
      hasFailed: false,
      show_type: 1,
    });

    if (!force) {
      this.kept = this.showKept(round);
      await this.kept;
    }
    const asked = this.ahead?.isForThisStudent() ? this.ahead : askForFirstPage();
    this.ahead = null;
    // The cards wait for the ad at their head.
    await this.loadIndex(round, asked);
    if (round === this.round) void this.showCards(asked.cards);

    void this.initCaseSquareCard();
    clock.after(PUSH_STORE_DELAY, () => void stores.pushStore.init());
  }

  private async showKept(round: number) {
    const index = await CacheManager.get<HomeIndex>(INDEX_CACHE);
    if (!index || round !== this.round) return;
    // An earlier version has kept the server's lists as they came.
    const { lanmu, topicAd, latest_article, rightside_article } = index;
    this.showIndex({
      ...index,
      lanmu: listOf(lanmu),
      topicAd: topicAd && listOf(topicAd),
      latest_article: listOf(latest_article),
      rightside_article: listOf(rightside_article),
    });
  }

  private async loadIndex(round: number, asked: FirstPage) {
    try {
      const { code, data } = await withHomeAdTimeout(asked.index).catch((error) => {
        void sendAdError(AdErrorType.InterfaceTimeout);
        this.takeLate(round, asked).catch(() => {});
        throw error;
      });
      if (round !== this.round) return;
      if (code !== 0 || !data) {
        void sendAdError(AdErrorType.InterfaceTimeout);
        this.noteFailure();
        return;
      }
      const index = readHomeIndex(data, this.newParam);
      const candidates = listOf(data.advertise_12?.list);
      if (candidates.length === 0 && !stores.appStore.newUserCreativeConfig?.ad_image_url) {
        void sendAdError(AdErrorType.EmptyResponse);
      }
      const waterfallAd = await getRotatingWaterfallAd(candidates);
      if (round !== this.round) return;
      void CacheManager.set(INDEX_CACHE, { ...index, waterfallAd });
      this.showIndex({ ...index, waterfallAd });
    } catch {
      if (round === this.round) this.noteFailure();
    }
  }

  /**
   * The page has gone on without this answer, perhaps to another load that is as slow. Only its ads have to wait
   * for the next start: the cards below would move under a finger.
   */
  private async takeLate(round: number, { index: asked, isForThisStudent }: FirstPage) {
    const { code, data } = await asked;
    const isOutdated = round !== this.round && this.loadingStatus === 'success';
    if (code !== 0 || !data || isOutdated || !isForThisStudent()) return;
    const index = readHomeIndex(data, this.newParam);
    const { waterfallAd, topicAd, hasStartTopicAds } = this;
    this.showIndex({ ...index, waterfallAd, topicAd }, hasStartTopicAds);
    const nextAd = await getRotatingWaterfallAd(listOf(data.advertise_12?.list));
    await CacheManager.set(INDEX_CACHE, { ...index, waterfallAd: nextAd });
  }

  private showIndex(index: HomeIndex, hasStartTopicAds = false) {
    Object.assign(this, index, { hasStartTopicAds });
    this.loadingStatus = 'success';
  }

  private noteFailure() {
    const isEmpty = ![this.lanmu, this.topicAd, this.latest_article].some((list) => list?.length);
    if (isEmpty) this.loadingStatus = 'error';
  }

  /** The next page of the waterfall, or the first one. Does nothing while one is on its way. */
  async loadWaterfallData(): Promise<void> {
    const { isFirstWater, waterfall } = this;
    if (waterfall.loading) return;
    await this.showCards(api.getWaterFall(isFirstWater ? {} : { page: waterfall.page }));
  }

  private async showCards(asked: Promise<ApiResponse<WaterfallPage>>) {
    const { round, isFirstWater, waterfall } = this;
    this.setWaterfall({ loading: true, hasFailed: false });
    const { code, data } = await asked;
    if (round !== this.round) return;
    if (code !== 0 || !data) return this.setWaterfall({ loading: false, hasFailed: true });
    const items = Array.isArray(data.waterfall) ? data.waterfall : [];
    this.isFirstWater = false;
    this.setWaterfall({
      list: isFirstWater ? items : [...waterfall.list, ...items],
      noMore: false,
      page: data.page,
      loading: false,
      inited: true,
      show_type: Number(data.show_type),
    });
  }

  private setWaterfall(change: Partial<HomeStore['waterfall']>) {
    Object.assign(this.waterfall, change);
  }

  async initCaseSquareCard(): Promise<void> {
    const { code, data } = await api.getSquareIndex<CaseSquareCounts>();
    runInAction(() => {
      this.caseSquareCard =
        code === 0
          ? { ...this.caseSquareCard, ...withoutNulls(data), loadingStatus: 'success' }
          : { ...this.caseSquareCard, loadingStatus: 'error' };
    });
  }

  /** Takes an entry's red dot away and answers how many are left. */
  async computedRedDot(entry: LanmuEntry): Promise<number> {
    const { module_id } = entry;
    const { code } = await api.recordRedDots({ read_module_id: module_id });
    if (!code) {
      runInAction(() => {
        this.lanmu = this.lanmu.map((one) =>
          one.module_id === module_id ? { ...one, is_show_red: false } : one,
        );
      });
    }
    return this.lanmu.filter(({ is_show_red }) => isSet(is_show_red)).length;
  }

  async initCase(): Promise<void> {
    const { value } = await appStorage.getItem(CASE_DAY_KEY);
    runInAction(() => {
      this.showCase = !(typeof value === 'number' && today(value) === today());
    });
  }

  /** The OFFER tab has been opened: its badge is gone until tomorrow. */
  setShowCase() {
    this.showCase = false;
    void appStorage.setItem(CASE_DAY_KEY, clock.now());
  }

  async getTopicEntry(): Promise<void> {
    const { code, data } = await api.getTopicEntry<SpecialTopic>();
    if (code === 0) this.setSpecialTopics({ isShow: true, data });
  }

  setSpecialTopics(value: HomeStore['specialTopics']) {
    this.specialTopics = value;
  }

  setSelectId(id: number) {
    this.selectId = id;
  }

  setShowArrayup(flag: boolean) {
    this.showArrayup = flag;
  }

  setShowFollowArrayup(flag: boolean) {
    this.showFollowArrayup = flag;
  }
}
