/** The groups of the server's A/B tests. */
export type AbGroups = {
  univ_lib_detail: string;
  univ_lib: string;
  index: string;
  ai_choose_univ: string;
  custom_acquisition: string;
  handbooktype: string;
  position_subtypes: string;
  adviser_seek: string;
  eval: string;
};

/** "v1/app/config": what the server switches. Numbers may come as texts. */
export type BaseConfig = {
  config: { 'login-setup'?: number | string | null; 'show-wenjuan'?: number | string | null };
  /** Links of some pages. */
  html: { 'setup-about'?: { url?: string | null } | null } & Partial<
    Record<'clockin-url' | 'third-party-shared-list-url' | 'app-permission-list-url', string | null>
  >;
  abtest?: Partial<AbGroups> | null;
  /** Stamp of the content: a new one makes what is cached worthless. */
  t?: string | number | null;
  is_whitelist?: string | number | null;
  wx_share_number?: number | string | null;
  online?: boolean | number | string | null;
  user_portrait?: number | null;
};

type PopupAd = {
  id?: number | string | null;
  img?: string | null;
  image?: string | null;
  url?: string | null;
};

/** "v1/app/popup_new": 1 asks for an update, 2 is an ad, 6 and 7 are gifts. */
export type AppPopup = {
  type: number;
  id?: number | null;
  url?: string | null;
  image?: string | null;
  img?: string | null;
  is_compel?: number | null;
  /** Of a list the first counts. */
  ad?: PopupAd | PopupAd[] | null;
  [field: string]: unknown;
};

/** The full-screen ad of a launch. */
export type LandingAd = {
  id?: number | string | null;
  img?: string | null;
  /** "0" is no link. */
  url?: string | null;
  end_time?: string | null;
};

/** An entry of the me tab. */
export type MeMenuEntry = {
  module_id: number;
  name?: string | null;
  icon?: string | null;
  url?: string | null;
  is_show_red?: boolean | number | null;
  need_login?: number | null;
  pos?: number | null;
  [field: string]: unknown;
};

export type MenuGroup = { icons: MeMenuEntry[]; [field: string]: unknown };

/** "v1/user/index_v2" */
export type MeMenuData = {
  menu: MeMenuEntry[];
  icons: MeMenuEntry[];
  other: MenuGroup[];
  ad: unknown[];
  booth_adviser: object | null;
};

export type SearchWord = {
  keyword?: string | null;
  /** 2: the word is a link, which `harf` holds. */
  type?: number | null;
  harf?: string | null;
  /** 4: preferred after a login. */
  word_type?: number | null;
};

/** "v1/searchkey/listforcustom" */
export type SearchHints = {
  /** The search box's placeholder. */
  inframe: SearchWord;
  outframe: SearchWord[];
  hideframe: SearchWord[];
  newframe?: SearchWord[] | null;
};

export type CustomerAcquisition = {
  id: number | string;
  url?: string | null;
  adv_img_url?: string | null;
};
