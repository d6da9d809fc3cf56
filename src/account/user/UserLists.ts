import { runInAction } from 'mobx';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import type { ApiResponse } from '#/api/types';
import { inThisSession } from '#/core/state/inThisSession';
import { observeClass } from '#/core/state/observeClass';
import { errorText } from '#/core/text/errorText';
import { toast } from '#/core/toast/toast';
import { withoutNulls } from '#/core/values/withoutNulls';
import type {
  AreaOption,
  CaseInfo,
  FeedEntry,
  FollowedItem,
  FollowSummary,
  MarkGroup,
  ShippingAddress,
  UserInfo,
} from '../types';
import { boardOf, NO_BOARD, NO_CASE_INFO, type ServerBoard } from './board';
import { addFeedPage, type FeedPage, feedQuery, NEW_FEED } from './feed';
import { holdsItem, isSameId, moveItem } from './markGroups';
import { takeData } from './takeData';

type FeedLoad = { isOfSession(): boolean | undefined };

const NO_HANDOVER = { refresh: false, datas: [] as FeedEntry[] };

/**
 * The student, and the lists that screens of many features share: updates, favourites, addresses and the board
 * of the case square. Hosted pages call the operations by name.
 */
export class UserLists {
  info: UserInfo | null = null;

  dynamicDatas = NEW_FEED;
  topFollowList: FollowSummary | null = null;
  /** The feed shows updates of what is followed, not recommendations. */
  isPermission = false;
  /** Of the feed. "error" only when it has no rows to keep. */
  loadingStatus: 'loading' | 'success' | 'error' = 'loading';
  /** The survey about the feed. */
  isAlreadyFilled: unknown = false;
  /** What other pages leave for the feed to show next; without entries it loads anew. */
  isRefresh = NO_HANDOVER;

  marklist: MarkGroup[] = [];
  address: ShippingAddress[] = [];
  /** Of their last load. */
  addressStatus: 'loading' | 'success' | 'error' = 'loading';

  mydashboard = NO_BOARD;
  caseInfo = NO_CASE_INFO;
  countryList: AreaOption[] = [];
  choosedCountrys: number[] = [];

  #feedLoad: FeedLoad | null = null;
  /** Whether the rows on show are of what is followed. */
  #showsFollowed = false;
  #reloads = 0;

  constructor() {
    observeClass(this, UserLists);
  }

  // Updates
  async getFourFollowList(pull = false, done?: () => void): Promise<void> {
    this.#reloads += 1;
    const turn = this.#reloads;
    // A list that waits is older than what comes now.
    if (this.isRefresh.datas.length > 0) this.isRefresh = { refresh: true, datas: [] };
    if (!pull && this.loadingStatus === 'error') this.loadingStatus = 'loading';

    const take = inThisSession(({ code, message, data }: ApiResponse<Partial<FollowSummary>>) => {
      if (turn !== this.#reloads) return;
      if (code !== 0) {
        if (this.loadingStatus !== 'success') this.loadingStatus = 'error';
        else if (pull) toast.info(message);
        this.setShowLoading(false);
        return;
      }
      const { list } = this.#takeSummary(data);
      this.isPermission = Boolean(this.info?.token) && list.length > 0;
      return this.getDynamicList(this.isPermission, true, pull, done);
    });
    await take(await api.getFollowedMajorCollege());
  }

  async getTopFourFollowList(): Promise<void> {
    const turn = this.#reloads;
    await takeData(api.getFollowedMajorCollege<Partial<FollowSummary>>(), (data) => {
      if (turn !== this.#reloads || this.#takeSummary(data).list.length > 0) return;
      this.isPermission = false;
      void this.getDynamicList(false, true);
    });
  }

  #takeSummary(data: Partial<FollowSummary> | null): FollowSummary {
    const summary = { ...data, list: data?.list ?? [] };
    this.topFollowList = summary;
    return summary;
  }

  /** A first page overtakes whatever is on its way. Further pages come one at a time. */
  async getDynamicList(
    followed: boolean,
    reset: boolean,
    pull = false,
    done?: () => void,
  ): Promise<void> {
    const { loading, isEnd } = this.dynamicDatas;
    const running = loading ? this.#feedLoad : null;
    if (!reset && (isEnd || running?.isOfSession())) return;

    const load = { isOfSession: inThisSession(() => true) };
    this.#feedLoad = load;
    const change = (next: () => void) => {
      if (this.#feedLoad === load && load.isOfSession()) runInAction(next);
    };
    if (reset && !pull) this.loadingStatus = 'loading';
    this.dynamicDatas.loading = true;
    this.dynamicDatas.hasFailed = false;
    try {
      const ask = followed ? api.getFollowNews : api.getUnFollowRecommendNews;
      const query = feedQuery(reset ? NEW_FEED : this.dynamicDatas);
      const { code, message, data } = await ask<FeedPage>(query);
      change(() => {
        if (code === 0) {
          const asksForSurvey = followed && !this.isAlreadyFilled;
          const feed = addFeedPage(this.dynamicDatas, data ?? {}, { reset, asksForSurvey });
          if (reset && pull) feed.refreshVersion += 1;
          this.dynamicDatas = feed;
          this.#showsFollowed = followed;
          this.loadingStatus = 'success';
        } else {
          toast.info(message);
          const keepsRows = this.loadingStatus === 'success' && this.#showsFollowed === followed;
          if (keepsRows) this.dynamicDatas.hasFailed = !reset;
          else this.loadingStatus = 'error';
        }
        this.dynamicDatas.loading = false;
      });
      done?.();
      change(() => this.setShowLoading(false));
    } catch (error) {
      toast.info(errorText(error));
      change(() => {
        this.dynamicDatas.loading = false;
        this.loadingStatus = 'success';
      });
    }
  }

  setDynamicList(list: FeedEntry[]) {
    this.dynamicDatas = { ...this.dynamicDatas, list };
  }

  clearDynamicDatas() {
    const { refreshVersion } = this.dynamicDatas;
    this.dynamicDatas = { ...NEW_FEED, refreshVersion };
  }

  setShowLoading(showLoading: boolean) {
    if (this.dynamicDatas.showLoading === showLoading) return;
    this.dynamicDatas = { ...this.dynamicDatas, showLoading };
  }

  setTopFourFollowList(list: FollowedItem[]) {
    this.topFollowList = { ...this.topFollowList, list };
  }

  setPermission(isPermission: boolean) {
    this.isPermission = isPermission;
  }

  setIsRefresh(handover: { refresh: boolean; datas: FeedEntry[] }) {
    this.isRefresh = handover;
  }

  async getIsComplete(): Promise<void> {
    await takeData(api.getIsComplete(), this.setIsAlreadyFilled);
  }

  setIsAlreadyFilled(isFilled: unknown) {
    this.isAlreadyFilled = isFilled;
  }

  // Favourites
  async getMarkList(): Promise<boolean> {
    const take = inThisSession(({ code, data }: ApiResponse<{ list?: MarkGroup[] | null }>) => {
      if (code === 0) this.marklist = data?.list ?? [];
      return code === 0;
    });
    return take(await api.getMarkListV2()) ?? false;
  }

  updateMark(groups: MarkGroup[]) {
    this.marklist = groups;
  }

  cleanMarkList() {
    this.marklist = [];
  }

  async deleteMark(groupId: Id): Promise<boolean> {
    const { code, message } = await api.markdelV2(groupId);
    if (code !== 0) {
      toast.error(message);
      return false;
    }
    toast.text('删除成功');
    this.updateMark(this.marklist.filter(({ id }) => !isSameId(id, groupId)));
    return true;
  }

  /** Puts an item into these groups and takes it out of all others. Answers why it failed, or null. */
  async updateMarkByCidAndId(groupIds: Id[], contentId: Id, type: Id): Promise<string | null> {
    const move = inThisSession(() => {
      this.marklist = moveItem(this.marklist, groupIds, contentId);
    });
    const { code, message } = await api.addMark(contentId, groupIds.join(','), type);
    if (code !== 0) return message;
    move();
    return null;
  }

  getMarkByCid(contentId: Id): MarkGroup[] {
    for (const group of this.marklist) group.checked = holdsItem(group, contentId);
    return this.marklist;
  }

  // Addresses
  get defaultAddress(): ShippingAddress | null {
    return (
      this.address.find(({ is_default }) => Number(is_default) === 1) ?? this.address[0] ?? null
    );
  }

  async loadAddressList(): Promise<true> {
    const take = inThisSession(({ code, data }: ApiResponse<ShippingAddress[]>) => {
      if (code === 0) this.address = data ?? [];
      this.addressStatus = code === 0 ? 'success' : 'error';
    });
    this.addressStatus = 'loading';
    take(await api.addresses<ShippingAddress[]>());
    return true;
  }

  addAddress(address: ShippingAddress) {
    this.address = [...this.address, address];
  }

  cleanAddress() {
    this.address = [];
  }

  async deleteAddress(addressId: Id): Promise<void> {
    const { code, data } = await api.addressdel<{ message?: string | null }>({ id: addressId });
    if (code !== 0) {
      toast.error(`删除失败!${data?.message ?? ''}`);
      return;
    }
    toast.info('删除成功!');
    runInAction(() => {
      this.address = this.address.filter(({ id }) => !isSameId(id, addressId));
    });
  }

  // Case square
  async getMydashboard() {
    const take = inThisSession((board: ServerBoard, areas: AreaOption[]) => {
      this.mydashboard = boardOf(board);
      this.choosedCountrys = this.mydashboard.intention_area;
      this.countryList = areas;
    });
    const answer = await api.getMydashboard<{
      data?: ServerBoard | null;
      area_option?: AreaOption[] | null;
    }>();
    const { code, data } = answer;
    if (code === 0) take(data?.data ?? {}, data?.area_option ?? []);
    return answer;
  }

  async getCaseFilterData(): Promise<Partial<CaseInfo>> {
    const take = inThisSession((caseInfo: Partial<CaseInfo>) => {
      this.caseInfo = { ...NO_CASE_INFO, ...withoutNulls(caseInfo), loaded: true };
    });
    const { code, data } = await api.getSquareFilter<Partial<CaseInfo>>();
    if (code === 0) take(data ?? {});
    return data ?? {};
  }

  // Whose they are
  clearCollections() {
    this.marklist = [];
    this.address = [];
    this.mydashboard = NO_BOARD;
    this.caseInfo = NO_CASE_INFO;
    this.choosedCountrys = [];
  }

  clearUpdates() {
    this.clearDynamicDatas();
    this.loadingStatus = 'loading';
    this.topFollowList = null;
    this.isPermission = false;
    this.isRefresh = NO_HANDOVER;
    this.isAlreadyFilled = false;
  }
}
