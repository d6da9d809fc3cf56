import type { Id } from '#/api/catalogue/Id';

/**
 * The signed-in student, as every login and profile answer brings the record. It is kept whole, with whatever
 * further fields the server adds. A token that isn't empty means signed in.
 */
export type UserInfo = {
  id_guest: number;
  token: string;
  /** Without the area code. */
  mobile?: string;
  nicker?: string;
  avatar?: string;
  /** Server time. */
  creat_at?: string;
  /** Of the campaign that brought the student, which the letter "t" marks. */
  promotion_code?: string;
  /** 1: the registration form follows this login. */
  regform_show?: number;
  /** 1: this login has made the account. */
  new_user?: number;
  /** 0: the WeChat account has no phone number yet. */
  bindstatus?: number;
  /** 1: has asked for a consultation. */
  is_clue?: number;
  /** 1: has signed a contract. */
  isign?: number;
  /** Only signed clients have one. */
  sign_date?: string;
  /** Anything but 0 hides fees, consultants and follow buttons. */
  flag_noneed?: number;
  /** A calendar day. */
  birth?: string;
  contribute?: number;
  level_id?: number;
  level_validity?: string;
  /** 1: a WeChat account is bound. */
  wechat?: number;
  degrees?: string;
  forward_degrees?: string;
  /** 0 until the student has rated the recommended articles. */
  article_recommend_score?: number;
  preference?: Preference | null;
  preference_format?: { data?: PreferenceTexts };
};

export type Preference = { college_id: number; college_name: string };

/** The preference in words. */
export type PreferenceTexts = {
  college_name?: string;
  major_name?: string;
  gpa?: string;
  /** 1: studies abroad already. */
  is_abroad?: number;
  intention_area_title?: string;
  other_forward_country_title?: string;
  id_clss_title?: string;
  /** Ids of regions, joined by commas; 0 stands for the other countries. */
  intention_area?: string;
  other_forward_country?: string;
  /** Ids of directions, joined by commas. */
  id_clss?: string;
};

/** A followed school (type 1) or programme (type 2). */
export type FollowedItem = { cid: number; type: number; name: string; logo: string; red?: number };

export type FollowSummary = { list: FollowedItem[]; has_more?: number };

/** An update of a followed or recommended school or programme. Each card reads further fields. */
export type FeedItem = {
  id: number;
  /** 1: of a school, 2: of a programme. */
  feeds_type: number;
  college_id: number;
  major_id?: number;
  module_type: number;
  /** The card shows only the first of its similar updates. */
  isFold?: boolean;
  same_items?: FeedItem[];
  [field: string]: unknown;
};

/** Stands between the updates and asks how the student likes them. */
export type SurveyCard = { type: 'survey-card' };

export type FeedEntry = FeedItem | SurveyCard;

/** A group of favourites. */
export type MarkGroup = {
  id: number;
  remark_name?: string;
  remark_subcribe?: string;
  is_default?: number;
  info_count?: number;
  list?: { id: Id; name?: string }[];
  /** Holds the item that was last looked for. */
  checked?: boolean;
};

export type ShippingAddress = {
  id: Id;
  receiver_name?: string;
  phone?: string;
  province_name?: string;
  city_name?: string;
  city_id?: Id;
  address?: string;
  is_default: number;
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
  gpa?: string;
  loaded: boolean;
};

type CaseCount = { total_count: number; sevendays_count?: number };

/** What the case square offers this student, and its filters. */
export type CaseInfo = {
  recommend_case: CaseCount | null;
  dreamschool_case: CaseCount | null;
  sameschool_case: (CaseCount & { college_name?: string }) | null;
  subfilter: { key: string; name: string }[];
  loaded: boolean;
};

export type AreaOption = { id: number; name: string };
