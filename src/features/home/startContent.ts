/*
 * Supplies ready-made records in the record types of the home page. The shortcuts and topic ads
 * carry real targets, while the news, ranking and waterfall entries hold little more than texts.
 * Each export is a function, so addresses are worked out from the configuration at call time and
 * each caller gets fresh objects.
 */
import { WebUrlPrefix } from '#/api/clientConfig';
import type {
  FeaturedNews,
  HomeAdRecord,
  LanmuEntry,
  LatestArticle,
  RankedNews,
  WaterfallItem,
} from '#/api/records/home';
import { contentUrl } from '#/core/addresses/contentUrl';
import { config } from '#/core/settings/config';

/** What the home page shows until the server has answered for the first time. */

const lanmu = (module_id: number, name: string, url: string, is_push = 0): LanmuEntry => ({
  module_id,
  sid: null,
  name,
  action_type: 1,
  icon: contentUrl(`dot/icon/${module_id}.png`),
  url,
  is_push,
  subtitle: null,
  need_login: 0,
  is_show_red: false,
});

/**
 * The id also picks the icon: 197 gives `dot/icon/197.png`. The last argument sets `is_push`,
 * which is 0 when left out.
 */
export const startLanmu = (): LanmuEntry[] => [
  lanmu(197, '学校', 'pathar://innertab?tab=0', 1),
  lanmu(198, '专业', 'pathar://innertab?tab=1'),
  lanmu(199, '案例', 'pathar://innertab?tab=2', 1),
  lanmu(200, '星澜选校', 'aipickschoolv2'),
  lanmu(193, '英国LIST', 'pathar://list'),
  lanmu(194, 'QS排名', 'pathar://rankdetail?id=7032&name=qs'),
  lanmu(195, '顾问', 'pathar://adviserlist', 1),
  lanmu(196, '背景提升', `${config.secondMobileSite}/course_0_1`),
];

/**
 * The id names both pictures: 2492 gives `ads/2492.png` and `ads/2492-icon.png`. The slash is
 * added here, so `page` comes without one.
 */
const topicAd = (id: number, page: string): HomeAdRecord => ({
  id,
  img: contentUrl(`ads/${id}.png`),
  icon_url: contentUrl(`ads/${id}-icon.png`),
  url: `${WebUrlPrefix()}/${page}`,
  descript: '',
  position: 1659,
  type: 'HTML',
});

export const startTopicAds = () => [
  topicAd(2492, 'activitynew_88'),
  topicAd(2503, 'activitynew_92'),
];

// What follows only keeps the places of real content: it has no id and no picture, so a tap opens nothing.

export const startLatest = (): LatestArticle[] =>
  ['申请资讯', '院校动态', '专业解读', '录取案例'].map((title) => ({
    title: `${title}正在更新`,
    reading: 0,
    name: '',
  }));

export const startFeatured = (): FeaturedNews => ({
  cover: '',
  day: '',
  month: '',
  title: '留学资讯正在更新',
});

export const startRanked = (): RankedNews[] =>
  ['热门资讯', '院校动态', '申请攻略'].map((title) => ({
    title: `${title}正在更新`,
    reading: 0,
    reading_format: '0',
    check_new: 0,
  }));

const CARDS = { '1': '为你推荐的院校', '2': '为你推荐的专业', '3': '为你推荐的案例' };

/**
 * `as const` keeps the literal types, without which `CARDS[obj_type]` would not type-check. The
 * first card, '2', is titled 为你推荐的专业.
 */
export const startWaterfall = (): WaterfallItem[] =>
  (['2', '3', '1', '2', '3', '1'] as const).map((obj_type) => ({
    obj_type,
    pic_list: [],
    title_text: CARDS[obj_type],
  }));
