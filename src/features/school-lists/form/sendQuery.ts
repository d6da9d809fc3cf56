/*
 * Takes a checked query out of the form: it offers the query as guest info, writes a search log
 * and a click log, and opens the result.
 */
import { type GuestInfo, offerGuestInfo } from '#/account/profile/updateGuestInfo';
import { api } from '#/api/catalogue';
import { buildListResultUrl, type ListQuery } from '#/navigation/listResult';
import { newRouteTo } from '#/navigation/newRouteTo';
import { joined, loggedPage } from '../listQuery';

/**
 * Both logs name the same step, from page 1 to page 2. The result's own click log goes on from 2
 * to 3.
 */
const FORM_TO_RESULT = { currentpageid: 1, nextpageid: 2 };

/**
 * Directions 101 and 106 are sent as '101,106'. The form page uses this too, for its note about
 * the profile.
 */
export const profileOf = ({ college_id, college_name, target, score }: ListQuery): GuestInfo => ({
  scence: 2,
  college_id,
  college_name,
  major_cate_small: joined(target, 'id'),
  gpa: score,
});

/** Opens the result. Nobody waits for the profile or the logs. */
export function sendQuery(query: ListQuery) {
  const { score, college_id, target } = query;
  offerGuestInfo(profileOf(query));
  void api.insertSearchLog({
    search_url: `pathar://list?score=${score}&college_id=${college_id}`,
    major_cate_big: joined(target, 'parentId'),
    major_cate_small: joined(target, 'id'),
    score,
    ...FORM_TO_RESULT,
    channel: 1,
    page: 1,
    college_id,
  });
  void api.insertClickLog({
    ...FORM_TO_RESULT,
    current_page: loggedPage('list', query),
    next_page: loggedPage('listresult', query),
  });
  newRouteTo(buildListResultUrl(query));
}
