import type { HomeAdRecord, WaterfallItem } from '#/api/records/home';

/** The waterfall's ad, as its list holds it. */
export type WaterfallAd = HomeAdRecord & { obj_type: 'ad' };

export const isWaterfallAd = (card: WaterfallItem | WaterfallAd): card is WaterfallAd =>
  card.obj_type === 'ad';
