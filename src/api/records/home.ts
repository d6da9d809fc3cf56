import type { Id } from '#/api/catalogue/Id';

/** An entry of the column grid. */
export type LanmuEntry = {
  module_id: number;
  name: string;
  /** The address of a picture. */
  icon: string;
  url: string;
  is_show_red?: boolean;
  [field: string]: unknown;
};

export type HomeAdRecord = {
  id?: Id;
  img: string;
  url?: string;
  title_adv?: string;
  descript?: string;
  /** The small picture that switches to a topic ad. */
  icon_url?: string;
  position?: number;
  start_time?: string;
  type?: string;
  [field: string]: unknown;
};

/** A card of the waterfall. */
export type WaterfallItem = {
  /** 1: school, 2: programme, 3: admission case. Comes as a text, too. */
  obj_type: number | string;
  /** Counted for each type apart. What only fills the place of a card has none. */
  id?: Id;
  name?: string;
  pic_list?: string[];
  title_text?: string;
  area_text?: string;
  /** The student's own university and marks. */
  college_name?: string;
  gpa?: string;
  /** Short texts, separated by commas. */
  univ_tag?: string;
  fee_text?: string;
  edu_year?: string;
  major_cname_abbr?: string;
  /** The ranking that is shown, such as "QS排名", and the place in it. */
  sort_name?: string;
  sort?: Id;
  qs?: Id;
  times?: Id;
  usnews?: Id;
  type_news?: Id;
  view_count?: Id;
  school_name?: string;
  /** The address of a picture. */
  school_emblem?: string;
};

/** "v4/getWaterFall" */
export type WaterfallPage = {
  waterfall?: WaterfallItem[];
  /** What to ask for next. */
  page: number;
  show_type: number;
};

/** An article in a feed. */
export type FeedArticle = {
  id?: Id;
  /** Set when it stands for an admission case, which it opens. */
  id_news?: Id;
  title: string;
  /** Server time. */
  time?: string | number;
  reading?: Id;
  /** 3: stands for an admission case. */
  type?: number;
  /** 1: text, else a video. */
  article_kind?: number;
  /** 1: one picture, else several. */
  cover_type?: number;
  abstract?: string;
  cover?: string;
  covers?: string[];
  /** A video's picture and its form: 1 lies, 2 stands, 0 isn't known. */
  hot_cover?: string;
  video_format?: number;
  /** "00:04:09" */
  video_length?: string;
  /** Above 1 it is for signed clients. */
  level_limit?: number;
  /** Who wrote it. */
  name?: string;
};

/** The latest articles in one block. */
export type HeadBlock = { type: 'latest_article'; list: FeedArticle[] };

/** Asks how good the recommendations are. */
export type SurveyRow = { type: 'survey-card' };

export type FeedRow = FeedArticle | HeadBlock | SurveyRow;

/** What one category adds to a page of recommendations. */
export type ArticleGroup = {
  cate_id: Id;
  current_page: number;
  last_page: number;
  page_count: number;
  /** 1: the student prefers this category. */
  check_preference?: number;
  list?: FeedArticle[];
};

/** "v4/index_article": groups for the recommendations, articles for all other types. */
export type ArticlePage = { list?: FeedArticle[] | ArticleGroup[]; currentpage: Id };

/** A category of articles with its first rows. */
export type ArticleCategoryTab = {
  name: string;
  is_show?: number;
  /** −1: recommendations, −2: latest, else the category's id. */
  type: number;
  currentpage: number;
  list: FeedRow[];
  is_end: boolean;
  /** Only recommendations: what to ask for next, as "12-3-10,15-2-10" (category, page, page size). */
  param?: string;
  /** Only recommendations: 1 while they follow what the student prefers, else 2. */
  check_preference?: 1 | 2;
};

export type LatestArticle = Pick<FeedArticle, 'id' | 'title' | 'reading' | 'name'>;

export type FeaturedNews = { id?: Id; cover: string; day: string; month: string; title: string };

export type RankedNews = {
  id?: Id;
  title: string;
  reading: number;
  reading_format: string;
  /** 1: new */
  check_new: number;
};

export type CaseCounts = { sevendays_count: number; yesterday_count: number };

/** "v5/index_new" */
export type HomeIndexRecord = {
  icons_trends: LanmuEntry[];
  /** Ads for the waterfall. */
  advertise_12?: { list?: HomeAdRecord[] };
  /** Topic ads. */
  advertise_14?: { list?: HomeAdRecord[] };
  service_shows: boolean;
  case_tj: CaseCounts;
  latest_article?: FeedArticle[];
  leftside_article?: FeaturedNews;
  rightside_article?: RankedNews[];
  article_type: { name: string; is_show?: number; type: number; page_count?: number }[];
  article_list?: { cate?: number; list?: ArticlePage['list'] };
};

/** "v2/case_square/show" */
export type CaseSquareCounts = CaseCounts & {
  total_count: number;
  thirtydays_count: number;
  newest_cases: unknown[];
};

/** "specialtopics/display": a collection of schools (1), programmes (2) or cases (3). */
export type SpecialTopic = {
  id: Id;
  title: string;
  reading?: number;
  count?: number;
  topic_type?: Id;
};

/** "v1/discover/index" */
export type DiscoverIcon = { icon: string; url: string; module_id: number };

export type FollowedProgramme = {
  id: Id;
  major_name: string;
  edu_years?: string;
  edu_fee?: string;
};

/** "app/focus/frontend/Index/chooseFollowList" */
export type FollowedSchool = {
  id: Id;
  name: string;
  logo?: string;
  qs?: Id;
  /** The picture of the country's flag. */
  flag?: string;
  country_name?: string;
  /** All that the university offers. */
  count_majors: number;
  majors: FollowedProgramme[];
};
