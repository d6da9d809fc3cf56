/*
 * Puts together the home page, the endless waterfall and the discover icons. Three text tables
 * hold the links and advertisements, and their cells are strings, hence the Number around ids in
 * the answers. The ranked articles are sorted once on loading; featured takes the first and ranked
 * the next three. The red marks and the first article groups depend on the call.
 */
import { ARTICLES } from '../data/articles.ts';
import { table } from '../data/table.ts';
import type { Call, Family } from '../family.ts';
import { WATERFALL } from '../feeds/waterfall.ts';
import { contentUrl } from '../hosts.ts';
import { articleRow } from '../rows/articleRow.ts';
import { countText } from '../rows/countText.ts';
import { readDotsOf } from '../students/readDots.ts';
import { articleTabs, firstGroups, LATEST_PAGE } from './articles.ts';
import { caseCounts } from './cases.ts';

/** The first three are large pictures with their names in them. */
const COLUMNS = table(
  ['id', 'name', 'url', 'marks'],
  `
197 | 学校 | pathar://innertab?tab=0
198 | 专业 | pathar://innertab?tab=1
199 | 案例 | pathar://innertab?tab=2
200 | 星澜选校 | aipickschoolv2 | red
193 | 英国LIST | pathar://list
194 | QS排名 | pathar://rankdetail?id=7032&name=qs
195 | 顾问 | pathar://adviserlist
196 | 背景提升 | enhance
`,
);

/**
 * A red mark needs both the word red in the table and an id that isn't yet among the call's read
 * dots. With the table above, that can happen for 200 alone.
 */
const columnsFor = (call: Call) =>
  COLUMNS.map(({ id, name, url, marks }) => ({
    module_id: Number(id),
    name,
    icon: contentUrl(`dot/icon/${id}.png`),
    url,
    is_show_red: marks === 'red' && !readDotsOf(call).has(Number(id)),
  }));

/** Their pictures lie in `ads/`: tall ones for the feed, wide ones with a small switch for the top. */
const ADS = table(
  ['slot', 'id', 'title', 'url'],
  `
waterfall | 3101 | 雅思口语免费练 | yasi
waterfall | 3102 | 留学费用计算器 | costcalculator
waterfall | 3103 | 英国院校认可名单 | pathar://list
topic | 2492 | 秋季申请季 | calendar
topic | 2503 | 香港硕士第一轮 | pathar://innertab?tab=1&area_id=11
topic | 2511 | 科研与实习项目 | enhance
`,
);

/**
 * The slot decides more than the choice of rows: topic entries get a small icon and their own
 * position number, the others an empty icon_url.
 */
const adsIn = (slot: string) =>
  ADS.filter((ad) => ad.slot === slot).map(({ id, title, url }) => ({
    id: Number(id),
    img: contentUrl(`ads/${id}.png`),
    url,
    title_adv: title,
    descript: '',
    icon_url: slot === 'topic' ? contentUrl(`ads/${id}-icon.png`) : '',
    position: slot === 'topic' ? 1659 : 1612,
    start_time: '',
    type: 'HTML',
  }));

const DISCOVERIES = table(
  ['id', 'url'],
  `
401 | pathar://adviserlist
402 | rank
403 | yasi
404 | database
405 | calendar
406 | costcalculator
407 | report
421 | studyabroadnews
422 | featurepage?topic_id=1
423 | collegelist
471 | intern
472 | race
431 | followlist
`,
);

/**
 * Month and day need the same fixed time zone. Otherwise an article published around midnight
 * could show a day that depends on the server, or a day and month that don't belong together.
 */
const MONTH = new Intl.DateTimeFormat('en', { month: 'short', timeZone: 'Asia/Shanghai' });
const DAY = new Intl.DateTimeFormat('en', { day: '2-digit', timeZone: 'Asia/Shanghai' });

/** Of the latest, those read most. */
const RANKED = ARTICLES.slice(0, 60)
  .filter(({ caseId }) => !caseId)
  .sort((one, other) => other.reading - one.reading);

function featured() {
  const [article] = RANKED;
  if (!article) return null;
  const { id, cover, title, publishedAt } = article;
  return { id, cover, title, day: DAY.format(publishedAt), month: MONTH.format(publishedAt) };
}

/**
 * Starts at 1 because featured already shows the first article, so none appears twice on the page.
 */
const ranked = () =>
  RANKED.slice(1, 4).map(({ id, title, reading }, index) => ({
    id,
    title,
    reading,
    reading_format: countText(reading),
    check_new: Number(index === 0),
  }));

const PAGE = 20;

export const home: Family = {
  'v5/index_new': (call) => ({
    icons_trends: columnsFor(call),
    advertise_12: { list: adsIn('waterfall') },
    advertise_14: { list: adsIn('topic') },
    service_shows: true,
    case_tj: caseCounts(),
    latest_article: LATEST_PAGE.map(articleRow),
    leftside_article: featured(),
    rightside_article: ranked(),
    article_type: articleTabs,
    article_list: { cate: -1, list: firstGroups(call) },
  }),

  'v4/getWaterFall': ({ fields }) => {
    const page = Number(fields.page || 1);
    // The remainder lets the feed start over instead of ending. With 50 entries, pages 1 to 3
    // start at 0, 20 and 40, and page 4 at 60 % 50 = 10. The slice itself doesn't wrap, so page 3
    // would have just 10 entries.
    const start = ((page - 1) * PAGE) % WATERFALL.length;
    // The page sent back is the one to ask for next.
    return { waterfall: WATERFALL.slice(start, start + PAGE), page: page + 1, show_type: 1 };
  },

  'v1/discover/index': () => ({
    icons: DISCOVERIES.map(({ id, url }) => ({
      icon: contentUrl(`discover/${id}.png`),
      url,
      module_id: Number(id),
    })),
  }),
};
