/*
 * Turns a link found in an article body into the address to open, with the click and the id to
 * record for it. Known pages of the main site become app addresses, course links get rules of
 * their own, and the rest keep their href.
 */
import { ClickTypes } from '#/api/analytics';
import { config } from '#/core/settings/config';
import { idBehind, MAIN_SITE } from '#/navigation/webSites';

type Target = { address: string; click?: number; related_id?: string };

/** The first match counts. */
const PAGES = [
  ['/achievement_', 'achievement', ClickTypes.Achievement],
  ['/adviseroffer', 'case', ClickTypes.CaseDetail],
  ['/adviserarticle', 'article', ClickTypes.ArticleDetail],
  ['/adviser', 'adviser', ClickTypes.Adviser],
  ['/article', 'article', ClickTypes.ArticleDetail],
  ['/newst', 'case', ClickTypes.CaseDetail],
  ['/majr', 'major', ClickTypes.MajorDetail],
  ['/univ', 'univ', ClickTypes.UnivDetail],
] as const;

const COURSES = `${config.mainSite}/course`;

/** Bodies link to the web site. What the app has a screen for opens there. */
export function linkTarget(href: string): Target {
  // A plain substring test: '/adviser' also occurs in '/adviserarticle', so the longer paths have
  // to stand before it in PAGES.
  const page = PAGES.find(([path]) => href.includes(MAIN_SITE + path));
  if (page) {
    const [path, route, click] = page;
    const id = idBehind(href, MAIN_SITE + path, true);
    return id
      ? { address: `pathar://${route}?id=${id}`, click, related_id: id }
      : { address: href };
  }
  if (href.includes(`${COURSES}_`)) {
    const id = idBehind(href, COURSES, true);
    return { address: id ? `${config.shareHost}/course/${id}` : href };
  }
  // The looser test comes last, since it would match the underscore form as well.
  return href.includes(COURSES)
    ? { address: 'enhance', click: ClickTypes.BgEnhancement }
    : { address: href };
}
