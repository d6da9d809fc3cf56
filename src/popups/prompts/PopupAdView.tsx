import type { AppPopup } from '#/api/records/app';

type Props = { popup?: AppPopup; onClose: () => void };

/** The server's pop-up: an update notice, an ad or a gift. */
export function PopupAdView(_props: Props) {
  return null;
}
