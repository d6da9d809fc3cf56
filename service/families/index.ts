import type { Family } from '../family.ts';
import { accepted } from './accepted.ts';
import { account } from './account.ts';
import { advisers } from './advisers.ts';
import { app } from './app.ts';
import { articles } from './articles.ts';
import { cases } from './cases.ts';
import { favourites } from './favourites.ts';
import { follows } from './follows.ts';
import { history } from './history.ts';
import { home } from './home.ts';
import { leads } from './leads.ts';
import { menu } from './menu.ts';
import { messages } from './messages.ts';
import { options } from './options.ts';
import { programmes } from './programmes.ts';
import { record } from './record.ts';
import { search } from './search.ts';
import { sharing } from './sharing.ts';
import { surveys } from './surveys.ts';
import { universities } from './universities.ts';
import { uploads } from './uploads.ts';

/** Every path that has an answer of its own. A family of paths is a file here. */
export const families: Family = {
  ...accepted,
  ...account,
  ...advisers,
  ...app,
  ...articles,
  ...cases,
  ...favourites,
  ...follows,
  ...history,
  ...home,
  ...leads,
  ...menu,
  ...messages,
  ...options,
  ...programmes,
  ...record,
  ...search,
  ...sharing,
  ...surveys,
  ...universities,
  ...uploads,
};
