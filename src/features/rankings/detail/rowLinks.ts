/*
 * Handles the taps on a ranking row: one function opens the page behind it, the other starts the
 * comparison of its school. Both take the caller's record function, so clicks are logged under the
 * screen that shows the row.
 */
import { ClickTypes } from '#/api/analytics';
import { stores } from '#/core/state/stores';
import { isSet } from '#/core/values/isSet';
import { addressTo, type ScreenName } from '#/navigation/addressTo';
import { collegePageUrl } from '#/navigation/collegePageUrl';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { FooterRecord } from '#/ui/detail/footerRecord';
import type { RankRow } from '../records';

/** Opens the programme, university or home university behind a row. */
export function openRow(row: RankRow, source: 'list' | 'chart', record: FooterRecord) {
  const open = (route: ScreenName, id: number, button_id: number) => {
    record(button_id, { module_name: source, related_id: id });
    newRouteTo(addressTo(route, { id, source }));
  };
  // The first match wins: a row flagged for its programme falls through to the university if it
  // has no major_id.
  if (Number(row.jumpmajr) === 1 && isSet(row.major_id))
    open('major', row.major_id, ClickTypes.MajorDetail);
  else if (isSet(row.univ)) open('univ', row.univ, ClickTypes.UnivDetail);
  else if (isSet(row.college_id)) newRouteTo(collegePageUrl(row.college_id));
}

/** A guest comes to the comparison after the login. */
export function compareSchool({ univ, college_id }: RankRow, record: FooterRecord) {
  const isAbroad = isSet(univ);
  const id = (isAbroad ? univ : college_id) || '';
  // Built before the login check, because a guest's login receives the same address as its
  // redirectUrl. The type is 1 for a row with univ, else 2.
  const redirectUrl = addressTo('pkuniv', { id, type: isAbroad ? 1 : 2 });
  if (stores.userStore.info?.token) {
    newRouteTo(redirectUrl);
    record(ClickTypes.UnivPk, { module_name: '学校pk', related_id: id });
  } else {
    record(ClickTypes.Login);
    newRouteTo(addressTo('login', { module_tag: 26, redirectUrl }));
  }
}
