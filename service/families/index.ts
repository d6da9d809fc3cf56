import { joinFamilies } from '../family.ts';
import { accepted } from './accepted.ts';
import { account } from './account.ts';
import { addresses } from './addresses.ts';
import { advisers } from './advisers.ts';
import { aiChat } from './aiChat.ts';
import { app } from './app.ts';
import { articles } from './articles.ts';
import { background } from './background.ts';
import { books } from './books.ts';
import { calendar } from './calendar.ts';
import { caseSquare } from './caseSquare.ts';
import { cases } from './cases.ts';
import { colleges } from './colleges.ts';
import { comparison } from './comparison.ts';
import { consultants } from './consultants.ts';
import { costs } from './costs.ts';
import { documents } from './documents.ts';
import { evaluations } from './evaluations.ts';
import { favourites } from './favourites.ts';
import { follows } from './follows.ts';
import { gpaCheck } from './gpaCheck.ts';
import { history } from './history.ts';
import { home } from './home.ts';
import { ieltsExams } from './ieltsExams.ts';
import { ieltsPractice } from './ieltsPractice.ts';
import { leads } from './leads.ts';
import { legacySearch } from './legacySearch.ts';
import { levels } from './levels.ts';
import { libraries } from './libraries.ts';
import { mall } from './mall.ts';
import { menu } from './menu.ts';
import { messages } from './messages.ts';
import { options } from './options.ts';
import { preferences } from './preferences.ts';
import { programmeBoards } from './programmeBoards.ts';
import { programmePages } from './programmePages.ts';
import { programmes } from './programmes.ts';
import { rankings } from './rankings.ts';
import { reading } from './reading.ts';
import { record } from './record.ts';
import { reports } from './reports.ts';
import { research } from './research.ts';
import { schoolLists } from './schoolLists.ts';
import { search } from './search.ts';
import { searchResults } from './searchResults.ts';
import { sharing } from './sharing.ts';
import { surveys } from './surveys.ts';
import { universities } from './universities.ts';
import { universityPages } from './universityPages.ts';
import { uploads } from './uploads.ts';

/** Every path that has an answer of its own. A family of paths is a file here. */
export const families = joinFamilies([
  accepted,
  account,
  addresses,
  advisers,
  aiChat,
  app,
  articles,
  background,
  calendar,
  books,
  cases,
  caseSquare,
  colleges,
  comparison,
  consultants,
  evaluations,
  costs,
  documents,
  favourites,
  follows,
  gpaCheck,
  history,
  home,
  ieltsExams,
  ieltsPractice,
  leads,
  legacySearch,
  libraries,
  levels,
  mall,
  menu,
  messages,
  options,
  preferences,
  programmeBoards,
  programmePages,
  programmes,
  rankings,
  reading,
  record,
  reports,
  research,
  schoolLists,
  search,
  searchResults,
  sharing,
  surveys,
  universities,
  universityPages,
  uploads,
]);
