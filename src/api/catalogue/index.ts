import { reportDy } from '#/api/attribution/reportDy';
import { account } from './account';
import { advisers } from './advisers';
import { app } from './app';
import { articles } from './articles';
import { cases } from './cases';
import { enhancement } from './enhancement';
import { follows } from './follows';
import { ielts } from './ielts';
import { library } from './library';
import { points } from './points';
import { rankings } from './rankings';
import { search } from './search';
import { tools } from './tools';
import { universities } from './universities';
import { uploads } from './uploads';

export { aiPickApi } from './aiPickApi';

/**
 * The one place that knows the server's paths. A wrapper's fields stand in the order in which the
 * server checks their sign; odd spellings in paths and fields are the server's.
 */
export const api = {
  ...app,
  ...account,
  ...uploads,
  ...universities,
  ...cases,
  ...rankings,
  ...search,
  ...follows,
  ...articles,
  ...advisers,
  ...ielts,
  ...library,
  ...points,
  ...tools,
  ...enhancement,
  reportDy,
};
