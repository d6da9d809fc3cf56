import { screens as account } from '#/account/screens';
import { screens as aiChat } from '#/features/ai-chat/screens';
import { screens as aiReport } from '#/features/ai-report/screens';
import { screens as articles } from '#/features/articles/screens';
import { screens as books } from '#/features/books/screens';
import { screens as calendar } from '#/features/calendar/screens';
import { screens as cases } from '#/features/cases/screens';
import { screens as comparison } from '#/features/comparison/screens';
import { screens as consultants } from '#/features/consultants/screens';
import { screens as costs } from '#/features/costs/screens';
import { screens as debug } from '#/features/debug/screens';
import { screens as documents } from '#/features/documents/screens';
import { screens as feedback } from '#/features/feedback/screens';
import { screens as follow } from '#/features/follow/screens';
import { screens as ielts } from '#/features/ielts/screens';
import { screens as legacySearch } from '#/features/legacy-search/screens';
import { screens as libraries } from '#/features/libraries/screens';
import { screens as mall } from '#/features/mall/screens';
import { screens as messages } from '#/features/messages/screens';
import { screens as pickers } from '#/features/pickers/screens';
import { screens as preferences } from '#/features/preferences/screens';
import { screens as programme } from '#/features/programme/screens';
import { screens as rankings } from '#/features/rankings/screens';
import { screens as reports } from '#/features/reports/screens';
import { screens as research } from '#/features/research/screens';
import { screens as schoolLists } from '#/features/school-lists/screens';
import { screens as search } from '#/features/search/screens';
import { screens as university } from '#/features/university/screens';
import { screens as web } from '#/features/web/screens';
import type { ScreenTable } from '#/navigation/screenProps';

/** Every screen over the tabs, by its route. Only `RouteScreen` loads it. */
export const screens: Required<Omit<ScreenTable, 'tab'>> = {
  ...account,
  ...aiChat,
  ...articles,
  ...calendar,
  ...comparison,
  ...consultants,
  ...costs,
  ...rankings,
  ...schoolLists,
  ...reports,
  ...follow,
  ...ielts,
  ...search,
  ...legacySearch,
  ...feedback,
  ...university,
  ...cases,
  ...programme,
  ...libraries,
  ...research,
  ...aiReport,
  ...pickers,
  ...preferences,
  ...books,
  ...documents,
  ...mall,
  ...messages,
  ...debug,
  ...web,
};
