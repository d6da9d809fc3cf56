import type { AppPopup } from '#/api/records/app';
import { optimizedImage } from '#/core/addresses/optimizedImage';

/** The id of the built-in ad that invites guests to log in. */
export const HOME_PRE_LOGIN_AD_ID = 999999;

const TYPES = { update: 1, ad: 2, gifts: [6, 7] };
const PICTURE_WIDTH = 260;

const getCurrentAd = ({ type, ad }: AppPopup) =>
  type === TYPES.ad ? ((Array.isArray(ad) ? ad[0] : ad) ?? null) : null;

/** By this an ad is remembered once it has been seen. Other pop-ups aren't. */
export function getPopupAdKey(popup: AppPopup) {
  const ad = getCurrentAd(popup);
  return ad?.id || ad?.img || ad?.image;
}

export type ShownPopup = ReturnType<typeof readPopup>;

/** What the view needs of the server's record. Numbers may come as texts. */
export function readPopup(popup: AppPopup) {
  const { type } = popup;
  const ad = getCurrentAd(popup);
  const id = ad?.id || popup.id || 0;
  const isUpdate = type === TYPES.update;
  const isGift = TYPES.gifts.includes(type);
  const picture = isUpdate || isGift ? popup.image || popup.img : ad?.img || ad?.image;
  return {
    id,
    type,
    isUpdate,
    isGift,
    isPreLogin: Number(id) === HOME_PRE_LOGIN_AD_ID,
    isForced: isUpdate && Number(popup.is_compel) === 1,
    url: ad?.url || popup.url || '',
    picture: optimizedImage(picture, { width: PICTURE_WIDTH }),
    adKey: getPopupAdKey(popup),
  };
}
