import type { Id } from '#/api/catalogue/Id';

/** An entry of the column grid. */
export type LanmuEntry = {
  module_id: number;
  name: string;
  /** The address of a picture. */
  icon: string;
  url: string;
  is_show_red?: boolean | null;
  [field: string]: unknown;
};

export type HomeAdRecord = {
  id?: Id | null;
  img: string;
  url?: string | null;
  title_adv?: string | null;
  descript?: string | null;
  /** The small picture that switches to a topic ad. */
  icon_url?: string | null;
  position?: number | null;
  start_time?: string | null;
  type?: string | null;
  [field: string]: unknown;
};

/** A card of the waterfall. */
export type WaterfallItem = {
  /** 1: school, 2: programme, 3: admission case. Comes as a text, too. */
  obj_type: number | string;
  /** Counted for each type apart. What only fills the place of a card has none. */
  id?: Id | null;
  name?: string | null;
  pic_list?: string[] | null;
  title_text?: string | null;
  area_text?: string | null;
  /** The student's own university and marks. */
  college_name?: string | null;
  gpa?: string | null;
  /** Short texts, separated by commas. */
  univ_tag?: string | null;
  fee_text?: string | null;
  edu_year?: string | null;
  major_cname_abbr?: string | null;
  /** The ranking that is shown, such as "QS排名", and the place in it. */
  sort_name?: string | null;
  sort?: Id | null;
  qs?: Id | null;
  times?: Id | null;
  usnews?: Id | null;
  type_news?: Id | null;
  view_count?: Id | null;
  school_name?: string | null;
  /** The address of a picture. */
  school_emblem?: string | null;
};

/** "v4/getWaterFall" */
export type WaterfallPage = {
  waterfall?: WaterfallItem[] | null;
  /** What to ask for next. */
  page: number;
  show_type: number;
};

/** An article in a feed. */
export type FeedArticle = {
  id?: Id | null;
  /** Set when it stands for an admission case, which it opens. */
  id_news?: Id | null;
  title: string;
  /** Server time. */
  time?: string | number | null;
  reading?: Id | null;
  /** 3: stands for an admission case. */
  type?: number | null;
  /** 1: text, else a video. */
  article_kind?: number | null;
  /** 1: one picture, else several. */
  cover_type?: number | null;
  abstract?: string | null;
  cover?: string | null;
  covers?: string[] | null;
  /** A video's picture and its form: 1 lies, 2 stands, 0 isn't known. */
  hot_cover?: string | null;
  video_format?: number | null;
  /** "00:04:09" */
  video_length?: string | null;
  /** Above 1 it is for signed clients. */
  level_limit?: number | null;
  /** Who wrote it. */
  name?: string | null;
};

/** The latest articles in one block. */
type HeadBlock = { type: 'latest_article'; list: FeedArticle[] };

/** Asks how good the recommendations are. */
type SurveyRow = { type: 'survey-card' };

export type FeedRow = FeedArticle | HeadBlock | SurveyRow;

/** What one category adds to a page of recommendations. */
export type ArticleGroup = {
  cate_id: Id;
  current_page: number;
  last_page: number;
  page_count: number;
  /** 1: the student prefers this category. */
  check_preference?: number | null;
  list?: FeedArticle[] | null;
};

/** "v4/index_article": groups for the recommendations, articles for all other types. */
export type ArticlePage = { list?: FeedArticle[] | ArticleGroup[] | null; currentpage: Id };

/** A category of articles with its first rows. */
export type ArticleCategoryTab = {
  name: string;
  is_show?: number | null;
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

export type FeaturedNews = {
  id?: Id | null;
  cover: string;
  day: string;
  month: string;
  title: string;
};

export type RankedNews = {
  id?: Id | null;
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
  advertise_12?: { list?: HomeAdRecord[] | null } | null;
  /** Topic ads. */
  advertise_14?: { list?: HomeAdRecord[] | null } | null;
  service_shows: boolean;
  case_tj: CaseCounts;
  latest_article?: FeedArticle[] | null;
  leftside_article?: FeaturedNews | null;
  rightside_article?: RankedNews[] | null;
  article_type: {
    name: string;
    is_show?: number | null;
    type: number;
    page_count?: number | null;
  }[];
  article_list?: { cate?: number | null; list?: ArticlePage['list'] } | null;
};

export type NewestCase = {
  id_news: Id;
  logo_univ?: string | null;
  descrip_news?: string | null;
  format_time?: string | null;
};

/** "v2/case_square/show" */
export type CaseSquareCounts = CaseCounts & {
  total_count: number;
  thirtydays_count: number;
  newest_cases: NewestCase[];
};

/** "specialtopics/display": a collection of schools (1), programmes (2) or cases (3). */
export type SpecialTopic = {
  id: Id;
  title: string;
  reading?: number | null;
  count?: number | null;
  topic_type?: Id | null;
};

export type DiscoverIcon = { icon?: string | null; url?: string | null; module_id?: Id | null };

/** "v1/discover/index" */
export type DiscoverIndex = { icons?: DiscoverIcon[] | null };

export type FollowedProgramme = {
  id: Id;
  major_name: string;
  edu_years?: string | null;
  edu_fee?: string | null;
};

/** "app/focus/frontend/Index/chooseFollowList" */
export type FollowedSchool = {
  id: Id;
  name: string;
  logo?: string | null;
  qs?: Id | null;
  /** The picture of the country's flag. */
  flag?: string | null;
  country_name?: string | null;
  /** All that the university offers. */
  count_majors: number;
  majors?: FollowedProgramme[] | null;
};
