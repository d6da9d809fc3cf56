import type { Id } from '#/api/catalogue/Id';
import type { Loose } from '#/core/values/Loose';

/**
 * The signed-in student, as every login and profile answer brings the record. It is kept whole, with whatever
 * further fields the server adds. A token that isn't empty means signed in.
 */
export type UserInfo = {
  id_guest: number;
  token: string;
  /** Without the area code. */
  mobile?: string | null;
  nicker?: string | null;
  avatar?: string | null;
  /** Server time. */
  creat_at?: string | null;
  /** Of the campaign that brought the student, which the letter "t" marks. */
  promotion_code?: string | null;
  /** 1: the registration form follows this login. */
  regform_show?: number | null;
  /** 1: this login has made the account. */
  new_user?: number | null;
  /** 0: the WeChat account has no phone number yet. */
  bindstatus?: number | null;
  /** 1: has asked for a consultation. */
  is_clue?: number | null;
  /** 1: has signed a contract. */
  isign?: number | null;
  /** Only signed clients have one. */
  sign_date?: string | null;
  /** Anything but 0 hides fees, consultants and follow buttons. */
  flag_noneed?: number | null;
  /** A calendar day. */
  birth?: string | null;
  contribute?: number | null;
  level_id?: number | null;
  level_validity?: string | null;
  /** 1: a WeChat account is bound. */
  wechat?: number | null;
  degrees?: string | null;
  forward_degrees?: string | null;
  /** 0 until the student has rated the recommended articles. */
  article_recommend_score?: number | null;
  preference?: Preference | null;
  preference_format?: { data?: PreferenceTexts | null } | null;
};

export type Preference = { college_id: number; college_name: string };

/** The preference in words. */
export type PreferenceTexts = {
  college_name?: string | null;
  major_name?: string | null;
  gpa?: string | null;
  /** 1: studies abroad already. */
  is_abroad?: number | null;
  intention_area_title?: string | null;
  other_forward_country_title?: string | null;
  id_clss_title?: string | null;
  /** Ids of regions, joined by commas; 0 stands for the other countries. */
  intention_area?: string | null;
  other_forward_country?: string | null;
  /** Ids of directions, joined by commas. */
  id_clss?: string | null;
};

/** A followed school (type 1) or programme (type 2). */
export type FollowedItem = {
  cid: number;
  type: number;
  name: string;
  logo: string;
  red?: number | null;
};

export type FollowSummary = { list: FollowedItem[]; has_more?: number | null };

/** An update of a followed or recommended school or programme. `module_type` says what its content is. */
export type FeedItem<Content = unknown> = {
  id: number;
  /** 1: of a school, 2: of a programme. */
  feeds_type: number;
  college_id: number;
  module_type: number;
  /** Its similar updates are hidden. */
  isFold?: boolean;
} & Loose<{
  major_id: number;
  content: Content;
  name: string;
  logo: string;
  create_time: string;
  /** Among recommendations: how many follow its subject, and whether the student does. */
  count: number;
  is_focus: boolean | number;
  same_items: FeedItem[];
  /** Of a changed fee; the other titles lie in the content. */
  title: string;
  country_id: Id;
  /** How many offers there are. The content holds the first three. */
  num: number;
}>;

type Figure = number | string;

export type ArticleContent = Loose<{
  title: string;
  desc: string;
  article_id: Id;
  /** 1: it has no film, whatever the update's type says. */
  article_kind: Id;
  images: string[];
  video_cover: string;
  video_length: string;
}>;

export type RankContent = Loose<{ title: string; ranks: Record<string, unknown> }>;

export type OfferSummary = { id_news: Id } & Loose<
  Record<'cname_news' | 'cuniv_news' | 'lang_text' | 'exp', string> & { gpa: Figure }
>;

export type AdmissionsContent = Loose<
  Record<`${'applicants' | 'admissions' | 'acceptanceRate'}${'Num' | 'Compare'}`, Figure> & {
    year: Figure;
    title: string;
  }
>;

export type FeeContent = Loose<
  Record<'previousFee' | 'currentFee' | 'rise', Figure> & { money_type: string; isRise: boolean }
>;

export type RoundGroup = Loose<{
  label: string;
  head: Id;
  children: Loose<{ time: string; labelRound: Figure }>[];
}>;

export type RoundsContent = Loose<{ year: Figure; enroll_time: string; children: RoundGroup[] }>[];

export type LanguageContent = Loose<
  Record<'title' | 'name' | 'ename', string> &
    Record<
      `${'total' | 'Listening' | 'reading' | 'writing' | 'speaking'}${'' | 'Increase'}`,
      Figure
    >
>;

export type ReminderContent = Loose<{ tip_type: string; content: string }>;

/** Stands between the updates and asks how the student likes them. */
type SurveyCard = { type: 'survey-card' };

export type FeedEntry = FeedItem | SurveyCard;

/** A group of favourites. */
export type MarkGroup = {
  id: number;
  remark_name?: string | null;
  remark_subcribe?: string | null;
  is_default?: number | null;
  info_count?: number | null;
  list?: { id: Id; name?: string | null }[] | null;
  /** Holds the item that was last looked for. */
  checked?: boolean;
};

export type ShippingAddress = {
  id: Id;
  receiver_name?: string | null;
  phone?: string | null;
  province_name?: string | null;
  city_name?: string | null;
  city_id?: Id | null;
  address?: string | null;
  is_default: number | string;
};

/** The student's board of the case square, which steers recommendations elsewhere. */
export type Dashboard = {
  /** 1: studies abroad already. */
  is_abroad: number;
  college_id: number;
  college_name: string;
  major_id: number;
  major_name: string;
  intention_area: number[];
  intention_area_title: string;
  id_clss: number[];
  id_clss_title: string;
  gpa?: string | null;
  major_class_id?: Id | null;
  /** Ids joined by commas. */
  other_forward_country?: string | null;
  loaded: boolean;
};

type CaseCount = { total_count: number; sevendays_count?: number | null };

/** What the case square offers this student, and its filters. */
export type CaseInfo = {
  recommend_case: CaseCount | null;
  dreamschool_case: CaseCount | null;
  sameschool_case: (CaseCount & { college_name?: string | null }) | null;
  subfilter: { key: string; name: string }[];
  loaded: boolean;
};

export type AreaOption = { id: number; name: string };
