import type { HomeAdRecord } from '#/api/records/home';
import {
  AdBehaviorEvent,
  AdErrorType,
  buildAdBehaviorContent,
  getAdBehaviorId,
  sendAdBehavior,
  sendAdError,
} from '../adBehavior';

type Card = { item: { obj_type: unknown }; index: number };

const isAd = (item: Card['item']): item is HomeAdRecord & Card['item'] => item.obj_type === 'ad';

/** Counts an ad as seen once for each stretch of time in which it is in view with its picture. */
export class AdExposure {
  private readonly loaded = new Set<string>();
  private readonly exposed = new Set<string>();
  private visible = new Set<string>();

  readonly onVisibleChange = (cards: readonly Card[]) => {
    const before = this.visible;
    this.visible = new Set();
    for (const { item, index } of cards) {
      if (!isAd(item)) continue;
      this.visible.add(getAdBehaviorId(item));
      this.test(item, index);
    }
    for (const id of before) if (!this.visible.has(id)) this.exposed.delete(id);
  };

  readonly onImageLoad = (ad: HomeAdRecord) => {
    this.loaded.add(getAdBehaviorId(ad));
    this.test(ad, 0);
  };

  readonly onImageError = (ad: HomeAdRecord) => {
    this.loaded.delete(getAdBehaviorId(ad));
    void sendAdError(AdErrorType.ImageLoadFail);
  };

  readonly onClick = (ad: HomeAdRecord) =>
    void sendAdBehavior(buildAdBehaviorContent(AdBehaviorEvent.Click, ad, 0));

  private test(ad: HomeAdRecord, index: number) {
    const id = getAdBehaviorId(ad);
    if (!id || !this.loaded.has(id) || !this.visible.has(id) || this.exposed.has(id)) return;
    this.exposed.add(id);
    void sendAdBehavior(buildAdBehaviorContent(AdBehaviorEvent.Expose, ad, index));
  }
}
