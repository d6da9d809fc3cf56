import type { Family } from '../family.ts';
import { account } from './account.ts';
import { app } from './app.ts';
import { record } from './record.ts';
import { universities } from './universities.ts';
import { uploads } from './uploads.ts';

/** Every path that has an answer of its own. A family of paths is a file here. */
export const families: Family = { ...account, ...app, ...record, ...universities, ...uploads };
