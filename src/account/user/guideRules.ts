import { getActiveRoute, type NavigationState } from '#/core/state/activeRoute';
import { isRecord } from '#/core/values/isRecord';

const LOGIN_SCREENS = ['login', 'bindphonepage'];
const FORMS = [
  'aipickschool',
  'aipickschoolv2',
  'aipicksetting',
  'boardsetting',
  'clue',
  'comfirm',
  'costcalculator',
  'feedback',
  'list',
  'pickschoolplan',
  'preference',
  'preferenceset',
  'preferencesetv2',
  'searchschoolmajors',
  'searchschoolmajorscenter',
  'searchv2',
];
const DETAIL_PAGES = ['article', 'case', 'newcase', 'univ', 'newuniv', 'major', 'newmajor'];

/** The guide never opens over a login, a web page, or what the student came to fill in or to read. */
export function isGuideBlocked({ name, params }: { name: string; params?: object }): boolean {
  if (['webview', ...LOGIN_SCREENS, ...FORMS].includes(name)) return true;
  const id = isRecord(params) ? params.id : undefined;
  return DETAIL_PAGES.includes(name) && /^\d+$/.test(String(id));
}

/** While a login is open, the screen below it counts: that is where the student will be. */
export function isGuideBlockedNow(state: NavigationState | undefined): boolean {
  const login = state?.routes?.findIndex(({ name }) => LOGIN_SCREENS.includes(name)) ?? -1;
  const route = login > 0 ? state?.routes?.[login - 1] : getActiveRoute(state);
  return route !== undefined && isGuideBlocked(route);
}
