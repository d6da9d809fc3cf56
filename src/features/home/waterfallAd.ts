import type { HomeAdRecord } from '#/api/records/home';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { isRecord } from '#/core/values/isRecord';

const KEY = 'waterfallAdRotationV1';

type Candidate = { tag: string; ad: HomeAdRecord };

const textOf = (...values: unknown[]) => String(values.find(Boolean) ?? '');

/** What new students see first, by the ad that brought them here. Only with a page to open. */
function creativeAd(): Candidate[] {
  const creative = stores.appStore.newUserCreativeConfig;
  if (!creative?.ad_image_url || !creative.page_url) return [];
  const img = textOf(creative.ad_image_url);
  const id = textOf(creative.creative_id, creative.did, img);
  const ad = {
    ...creative,
    id,
    img,
    url: textOf(creative.page_url),
    title_adv: textOf(creative.hotword_name, creative.title),
    descript: '',
    position: 0,
    start_time: '',
    type: 'HTML',
  };
  return [{ tag: `creative:${id}`, ad }];
}

async function readTurn(signature: string, count: number): Promise<number> {
  const { value } = await appStorage.getItem(KEY);
  if (!isRecord(value) || value.signature !== signature) return 0;
  const next = Number(value.nextIndex);
  return Number.isInteger(next) && next >= 0 ? next % Math.max(count, 1) : 0;
}

/** Each call gives the next ad in turn, and the first one when the choice has changed. */
export async function getRotatingWaterfallAd(ads: HomeAdRecord[]): Promise<HomeAdRecord | null> {
  const candidates = [...creativeAd(), ...ads.map((ad) => ({ tag: `normal:${ad.id}`, ad }))];
  const signature = JSON.stringify(candidates.map(({ tag }) => tag));
  const turn = await readTurn(signature, candidates.length);
  const nextIndex = candidates.length > 0 ? (turn + 1) % candidates.length : 0;
  await appStorage.setItem(KEY, { signature, nextIndex });
  return candidates[turn]?.ad ?? null;
}
