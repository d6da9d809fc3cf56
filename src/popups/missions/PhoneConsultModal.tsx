import type { MissionPage } from './missionRules';

type Props = { pageInfo?: MissionPage; onHidden: () => void };

/** Offers a call after some visits of detail pages. */
export function PhoneConsultModal(_props: Props) {
  return null;
}
