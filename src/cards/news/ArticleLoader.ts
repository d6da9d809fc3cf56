import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { api } from '#/api/catalogue';
import type { ArticleCategoryTab, ArticlePage } from '#/api/records/home';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import {
  type ArticleFeed,
  applyAnswer,
  type FeedRequest,
  firstPage,
  nextRequest,
  startFeed,
} from './articleFeed';
import type { FeedKind } from './feedKinds';

const PAUSE = 2_000;

/** Loads the articles of a tab, one page at a time and not too often. */
export class ArticleLoader {
  /** Starts with what came with the home page. */
  feed: ArticleFeed;
  /** It counts as loading until the server has been heard. */
  status: 'loading' | 'loaded' | 'refused' = 'loading';

  private readonly kind: FeedKind;
  private isFirst = false;
  private isShown = false;
  private isOut = false;
  private isPausing = false;
  private isEndReached = false;
  private cancelPause = () => {};

  constructor(tab: ArticleCategoryTab, kind: FeedKind) {
    this.feed = startFeed(tab);
    this.kind = kind;
    makeAutoObservable<ArticleLoader, 'cancelPause'>(
      this,
      { feed: observableRef, cancelPause: false },
      { autoBind: true },
    );
  }

  get isLoading() {
    return this.status === 'loading';
  }

  /** There is nothing to show, and the student says when to try again. */
  get isFailed() {
    return this.status === 'refused' && this.feed.list.length === 0;
  }

  /** For the list's foot: under rows that stay, a refused page can be asked for again. */
  get rows() {
    const { list, is_end } = this.feed;
    const hasFailed = this.status === 'refused' && !is_end;
    return { items: list, end: is_end, hasFailed, more: this.onEnd };
  }

  /** The first of the tabs has rows of its own kind, and only the shown one goes on loading. */
  stand({ isFirst, isShown }: { isFirst: boolean; isShown: boolean }) {
    this.isFirst = isFirst;
    this.isShown = isShown;
  }

  refresh() {
    this.loadSeldom(firstPage(this.feed));
  }

  /** After a refusal nobody needs to wait. */
  retry() {
    void this.load(firstPage(this.feed));
  }

  /** A short list goes on by itself. */
  fill() {
    if (this.feed.list.length < this.kind.fewRows) this.more();
  }

  /** Who scrolls fast is there before the pause is over, and would wait at the end for nothing. */
  onEnd() {
    if (!this.isShown || this.feed.is_end || this.isFailed || this.isOut) return;
    if (this.isPausing) {
      this.isEndReached = true;
      this.status = 'loading';
    } else {
      this.more();
    }
  }

  leave() {
    this.cancelPause();
    this.isPausing = false;
  }

  private more() {
    const next = nextRequest(this.feed);
    if (this.isShown && next && !this.isOut) this.loadSeldom(next);
  }

  private loadSeldom(asked: FeedRequest) {
    if (this.isPausing) return;
    this.isPausing = true;
    this.isEndReached = false;
    this.cancelPause = clock.after(PAUSE, () => {
      this.isPausing = false;
      if (this.isEndReached) this.more();
    });
    void this.load(asked);
  }

  private async load(asked: FeedRequest) {
    if (this.isOut) return;
    this.isOut = true;
    this.status = 'loading';
    const { code, data } = await api.getArticlesV2<ArticlePage>(asked);
    // An answer without a list is no empty list.
    const isAnswered = code === 0 && Array.isArray(data?.list);
    runInAction(() => {
      this.isOut = false;
      this.status = isAnswered ? 'loaded' : 'refused';
      if (!isAnswered) return;
      this.feed = applyAnswer(this.feed, asked, data, {
        isFirst: this.isFirst,
        newParam: stores.homeStore.newParam,
        score: stores.userStore.info?.article_recommend_score,
        surveyCounts: this.kind.surveyCounts,
      });
    });
  }
}
