import { ARTICLE_CATEGORIES, ARTICLES, type ArticleCategory } from '../data/articles.ts';
import { TOPICS } from '../data/topics.ts';
import type { Call, Family } from '../family.ts';
import { idsIn } from '../fields/idsIn.ts';
import { containsWord } from '../find/containsWord.ts';
import { findArticles } from '../find/findArticles.ts';
import { articleRow } from '../rows/articleRow.ts';
import { topicCard } from '../rows/topicCard.ts';

const RECOMMENDED = -1;
const LATEST = -2;

const PAGE = 20;

/** So many of each category stand together in the recommendations. */
const GROUP_PAGE = 3;

/** What students read who have told what they want to study. */
const PREFERRED = ['申请攻略', '专业解读', '录取案例'];

export const LATEST_PAGE = ARTICLES.slice(0, PAGE);

/** Only categories have a page size: the app asks for every type that has one by "type-page-size". */
export const articleTabs = [
  { name: '推荐', is_show: 1, type: RECOMMENDED, page_count: 0 },
  { name: '最新', is_show: 1, type: LATEST, page_count: 0 },
  ...ARTICLE_CATEGORIES.map(({ id, name }) => ({
    name,
    is_show: 1,
    type: id,
    page_count: GROUP_PAGE,
  })),
];

const articlesIn = (id: number) => ARTICLES.filter(({ category }) => category.id === id);

const isPreferred = ({ name }: ArticleCategory) => PREFERRED.includes(name);

function groupOf(category: ArticleCategory, page: number, size: number, check_preference: 0 | 1) {
  const articles = articlesIn(category.id);
  return {
    cate_id: category.id,
    current_page: page,
    last_page: Math.ceil(articles.length / size),
    page_count: size,
    check_preference,
    list: articles.slice((page - 1) * size, page * size).map(articleRow),
  };
}

/** The first page of the recommendations. */
export function firstGroups({ user }: Call) {
  const hasPreference = Boolean(user?.info.preference);
  return ARTICLE_CATEGORIES.filter((category) => !hasPreference || isPreferred(category)).map(
    (category) => groupOf(category, 1, GROUP_PAGE, hasPreference ? 1 : 0),
  );
}

/** "12-3-10,15-2-10": page 3 of category 12 and page 2 of category 15, ten articles each. */
function nextGroups({ fields, user }: Call) {
  const isFollowingPreference = String(fields.check_preference) === '1';
  const hasReadPreferred = Boolean(user?.info.preference) && !isFollowingPreference;
  return idsIn(fields.type).flatMap((text) => {
    const [id, page = 1, size = GROUP_PAGE] = text.split('-').map(Number);
    const category = ARTICLE_CATEGORIES.find((one) => one.id === id);
    if (!category || (hasReadPreferred && isPreferred(category))) return [];
    return [groupOf(category, page, size, isFollowingPreference ? 1 : 0)];
  });
}

export const articles: Family = {
  'v4/index_article': (call) => {
    const { type, page = 1 } = call.fields;
    const currentpage = Number(page);
    if (String(type) === String(RECOMMENDED)) return { list: firstGroups(call), currentpage };
    if (/^\d+-/.test(String(type))) return { list: nextGroups(call), currentpage };
    const found = Number(type) === LATEST ? ARTICLES : articlesIn(Number(type));
    const list = found.slice((currentpage - 1) * PAGE, currentpage * PAGE).map(articleRow);
    return { list, currentpage };
  },

  /** One topic for the feeds; a search gets all three, if its word belongs to studying at all. */
  'specialtopics/display': ({ fields }) => {
    const cards = TOPICS.slice(0, 3).map(topicCard);
    if (!fields.display_position) return cards.at(-1);
    const isAbout = findArticles(fields).length > 0;
    return {
      data: cards.filter(({ title }) => isAbout || containsWord(fields.search_word, title)),
    };
  },
};
