/*
 * Serves articles, article collections, the hot news list and topic pages. Calls about one record
 * go through handlers built with `about`, which names the list, the request field and the message
 * for a missing record. The only state kept here is the download count, which article/incrDownNum
 * raises and article/view adds to the page. Topic pages choose their finder and row shape by the
 * topic's type.
 */
import { ARTICLES, type Article } from '../data/articles.ts';
import { COLLECTIONS, HOT_NEWS } from '../data/collections.ts';
import { TOPICS, type Topic } from '../data/topics.ts';
import type { Call, Family } from '../family.ts';
import { about } from '../fields/about.ts';
import { pageOf } from '../fields/pageOf.ts';
import { findCases } from '../find/findCases.ts';
import { findProgrammes } from '../find/findProgrammes.ts';
import { findUniversities } from '../find/findUniversities.ts';
import { inTopic } from '../find/inTopic.ts';
import { contentUrl } from '../hosts.ts';
import { articlePage } from '../rows/articlePage.ts';
import { articleRow } from '../rows/articleRow.ts';
import { beijingTime } from '../rows/beijingTime.ts';
import { caseRecord } from '../rows/caseRecord.ts';
import { countText } from '../rows/countText.ts';
import { programmeRow } from '../rows/programmeRow.ts';
import { universityRow } from '../rows/universityRow.ts';
import { recordSeen } from '../students/history.ts';

const ofArticle = about(ARTICLES, 'id', '文章不存在');
const ofCollection = about(COLLECTIONS, 'id', '合集不存在');
const ofTopic = about(TOPICS, 'topic_id', '专题不存在');

const RELATED = 4;

/**
 * Holds only the downloads counted since the process started, by article id. They are added to the
 * page's own number and are lost on a restart.
 */
const downloads = new Map<number, number>();

/** Its neighbours by id: those of its category, and for the first five each other. */
function relatedTo(article: Article) {
  // Ids 1 to 5 form a closed circle whatever their category. For article 3, with all five listed
  // in id order and none tied to a case, the distances 1, 1, 2, 2 give 2, 4, 1, 5. A later article
  // looks at its whole category, which may include the first five.
  const isNear = ({ id, category }: Article) =>
    article.id <= 5 ? id <= 5 : category === article.category;
  const distance = ({ id }: Article) => Math.abs(id - article.id);
  // filter() makes a new array, so the sort leaves ARTICLES in order. The sort is stable: equal
  // distances keep their list order.
  return ARTICLES.filter((one) => one !== article && !one.caseId && isNear(one))
    .sort((one, other) => distance(one) - distance(other))
    .slice(0, RELATED);
}

/**
 * Types other than 1 and 2 fall through to cases, the only rows here that depend on the user.
 * getList pages the result by 8, since its page_size is set after the client's fields and
 * overrides theirs.
 */
function topicRows({ type }: Topic, { fields, user }: Call): unknown[] {
  if (type === 1) return inTopic(findUniversities, fields).map((one) => universityRow(one, fields));
  if (type === 2) return inTopic(findProgrammes, fields).map((one) => programmeRow(one, fields));
  return inTopic(findCases, fields).map((one) => caseRecord(one, user));
}

/**
 * `look` decides the whole layout: 'plain' has neither a select nor a banner, 'underHeader' adds
 * the taller banner and clears is_use_banner, and 'withdrawn' only sets status to 0.
 */
function topicInfo({ title, type, look }: Topic) {
  const banner = (size: string) => contentUrl(`masthead/${size}/${title} Orvane留学专题.png`);
  return {
    title,
    topic_type: type,
    status: Number(look !== 'withdrawn'),
    has_select: look === 'plain' ? '0' : '1',
    is_use_banner: Number(look !== 'underHeader'),
    bannner: look === 'plain' ? '' : banner('750x300'),
    banner_new: look === 'underHeader' ? banner('750x440') : '',
    mini_cover: '',
  };
}

const hotNewsRow = ({ id, title, abstract, cover, reading, publishedAt }: Article) => ({
  id,
  title,
  desc: abstract,
  cover,
  time: beijingTime(publishedAt).slice(0, 10),
  reading,
  reading_format: countText(reading),
});

export const reading: Family = {
  'article/view': ofArticle((article, { user }) => {
    if (user) recordSeen(user, 4, article.id);
    const page = articlePage(article);
    return { ...page, down_file_num: page.down_file_num + (downloads.get(article.id) ?? 0) };
  }),
  'article/recommend': ofArticle((article) => relatedTo(article).map(articleRow)),
  'article/incrDownNum': ofArticle(({ id }) => {
    downloads.set(id, (downloads.get(id) ?? 0) + 1);
    return {};
  }),

  'articlecollection/detail': ofCollection(({ id, name, intro, img }) => [
    { id, name, intro, img },
  ]),
  'articlecollection/list': ofCollection(({ articles }, { fields }) =>
    pageOf(articles.map(articleRow), fields),
  ),
  'app/collection/articles': ({ fields }) => pageOf(HOT_NEWS.map(hotNewsRow), fields),

  'specialtopics/getInfo': ofTopic(topicInfo),
  'specialtopics/getList': ofTopic((topic, call) =>
    pageOf(topicRows(topic, call), { ...call.fields, page_size: 8 }),
  ),
};
