import { makeAutoObservable, observableRef, reaction, runInAction } from 'mobx';
import type { Id } from '#/api/catalogue/Id';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import {
  type CaseSquareTab,
  DREAM_SCHOOL,
  RECOMMEND,
  SAME_SCHOOL,
} from '#/navigation/caseSquareTab';
import { changeFollow, isSameItem, tellRefusal } from '#/ui/detail/changeFollow';
import type { LoadingStatus } from '#/ui/loading/LoadingView';
import { isBoardSet } from './board';
import { caseModels } from './caseModels';
import { type FocusRecommendation, focusKey } from './FocusRecommendation';
import { caseList, focusList } from './squareLists';

const ALL = 'all';

const recommended = (search_option: string) => caseList({ case_model: 'Recommend', search_option });
const ofSameSchool = () => caseList({ case_model: 'sameschool' });

const studentNow = () => {
  const { info } = stores.userStore;
  return info?.token ? info.id_guest : null;
};

const emptyLists = () => ({
  [RECOMMEND]: recommended(ALL),
  [SAME_SCHOOL]: ofSameSchool(),
  [DREAM_SCHOOL]: caseList({ case_model: 'dreamschool' }),
  focus: focusList(),
});

/**
 * What the case square shows. Another chip, university or student gets a new list, so that rows and answers of
 * the old one have nowhere to go.
 */
export class SquareModel {
  /** Whose lists these are. */
  private student = studentNow();
  lists = emptyLists();
  subfilter = ALL;
  /** Whose cases the same-school list holds. */
  private college = '';
  private chosenTab: CaseSquareTab = RECOMMEND;
  /** The user store tells only whether these have ever come. */
  private isOut = { board: true, caseInfo: true };
  private isGuidePressPending = false;
  /** Counts the reloads: one that is overtaken goes no further. */
  private turn = 0;
  private readonly following = new Set<string>();

  constructor() {
    makeAutoObservable<SquareModel, 'turn' | 'following'>(
      this,
      { lists: observableRef, turn: false, following: false },
      { autoBind: true },
    );
  }

  get hasBoard() {
    return isBoardSet(stores.userStore.mydashboard);
  }

  /** The server names the school list's cases only for students who follow something. */
  get hasSchoolList() {
    return stores.userStore.caseInfo.dreamschool_case !== null;
  }

  get models() {
    return caseModels(stores.userStore.caseInfo, this.hasBoard);
  }

  get tab(): CaseSquareTab {
    const isThere = !this.isLocked && this.models.some(({ key }) => key === this.chosenTab);
    return isThere ? this.chosenTab : RECOMMEND;
  }

  /** Only an answer tells that the student has no board. */
  get isLocked() {
    return this.boardStatus === 'success' && !this.hasBoard;
  }

  /** Whether it is known if the student has a board. Guests have none. */
  get boardStatus(): LoadingStatus {
    const { info, mydashboard } = stores.userStore;
    if (mydashboard.loaded || !info?.token) return 'success';
    return this.isOut.board ? 'loading' : 'error';
  }

  /** By tab. */
  get statuses(): Record<CaseSquareTab, LoadingStatus> {
    const recommend = this.lists[RECOMMEND];
    const untold = this.isOut.caseInfo ? 'loading' : 'error';
    return {
      [RECOMMEND]: recommend.isReloading ? 'loading' : recommend.status,
      [SAME_SCHOOL]: this.lists[SAME_SCHOOL].status,
      [DREAM_SCHOOL]: stores.userStore.caseInfo.loaded ? this.listOf(DREAM_SCHOOL).status : untold,
    };
  }

  /** Follows the student and the guide until its answer is called. */
  watch(onGuideCase: (id: Id) => void): () => void {
    const stops = [
      reaction(studentNow, this.forgetOthers),
      events.on('followStatusChange', ({ isFollow: focused, ...item }) =>
        this.lists.focus.edit((rows) =>
          rows.map((row) => (isSameItem(row, item) ? { ...row, focused } : row)),
        ),
      ),
      events.on('caseSquareSameSchoolGuideTargetPress', () => this.setGuidePress(true)),
      reaction(
        () => this.isGuidePressPending && this.lists[SAME_SCHOOL].items[0]?.id_news,
        (id) => {
          if (!id) return;
          this.setGuidePress(false);
          onGuideCase(id);
        },
      ),
    ];
    return () => {
      this.turn += 1;
      for (const stop of stops) stop();
    };
  }

  /** Back to the first tab and chip, and everything anew. */
  init(): Promise<void> {
    this.chosenTab = RECOMMEND;
    this.setSubfilter(ALL);
    return this.load();
  }

  async load(): Promise<void> {
    // A login is announced before reactions run, and theirs would end this load.
    this.forgetOthers();
    this.turn += 1;
    const { turn } = this;
    const { homeStore, userStore } = stores;
    const isAnswered = (what: 'board' | 'caseInfo') => {
      if (turn !== this.turn) return false;
      runInAction(() => {
        this.isOut[what] = false;
      });
      return true;
    };
    this.isOut = { board: true, caseInfo: true };
    void homeStore.initCaseSquareCard();
    void userStore.getMydashboard().then(() => isAnswered('board'));
    await userStore.getCaseFilterData();
    if (!isAnswered('caseInfo')) return;
    this.setCollege(userStore.caseInfo.sameschool_case?.college_name ?? '');
    const tabs = [DREAM_SCHOOL, SAME_SCHOOL, RECOMMEND] as const;
    await Promise.all(tabs.map((tab) => this.listOf(tab).reload()));
  }

  /** 刷新 on a tab's page. */
  retry(tab: CaseSquareTab): Promise<void> {
    const lacksCaseInfo = tab === DREAM_SCHOOL && !stores.userStore.caseInfo.loaded;
    return lacksCaseInfo ? this.load() : this.listOf(tab).reload();
  }

  setTab(tab: CaseSquareTab) {
    this.chosenTab = tab;
  }

  chooseSubfilter(key: string): Promise<void> {
    this.setSubfilter(key);
    return this.lists[RECOMMEND].reload();
  }

  async more(): Promise<void> {
    if (this.statuses[this.tab] === 'success') await this.listOf(this.tab).more();
  }

  async follow(row: FocusRecommendation): Promise<void> {
    const key = focusKey(row);
    if (this.following.has(key)) return;
    this.following.add(key);
    const answer = await changeFollow(row, true);
    this.following.delete(key);
    if (answer) tellRefusal(answer);
  }

  private listOf(tab: CaseSquareTab) {
    return tab === DREAM_SCHOOL && !this.hasSchoolList ? this.lists.focus : this.lists[tab];
  }

  private setSubfilter(key: string) {
    if (key !== this.subfilter) this.lists = { ...this.lists, [RECOMMEND]: recommended(key) };
    this.subfilter = key;
  }

  private setCollege(name: string) {
    if (name !== this.college) this.lists = { ...this.lists, [SAME_SCHOOL]: ofSameSchool() };
    this.college = name;
  }

  private setGuidePress(isPending: boolean) {
    this.isGuidePressPending = isPending;
  }

  private forgetOthers() {
    const student = studentNow();
    if (student === this.student) return;
    this.student = student;
    this.turn += 1;
    this.lists = emptyLists();
    this.subfilter = ALL;
    this.chosenTab = RECOMMEND;
    this.isOut = { board: false, caseInfo: false };
    this.isGuidePressPending = false;
  }
}
