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
  config: { 'login-setup'?: number | string; 'show-wenjuan'?: number | string };
  /** Links of some pages. */
  html: { 'setup-about'?: { url?: string } } & Partial<
    Record<'clockin-url' | 'third-party-shared-list-url' | 'app-permission-list-url', string>
  >;
  abtest?: Partial<AbGroups>;
  /** Stamp of the content: a new one makes what is cached worthless. */
  t?: string | number;
  is_whitelist?: string;
  wx_share_number?: number | string;
  online?: boolean;
  user_portrait?: number;
};

export type PopupAd = { id?: number | string; img?: string; image?: string; url?: string };

/** "v1/app/popup_new": 1 asks for an update, 2 is an ad, 6 and 7 are gifts. */
export type AppPopup = {
  type: number;
  id?: number;
  url?: string;
  image?: string;
  img?: string;
  is_compel?: number;
  /** Of a list the first counts. */
  ad?: PopupAd | PopupAd[];
  [field: string]: unknown;
};

/** The full-screen ad of a launch. */
export type LandingAd = {
  id?: number | string;
  img?: string;
  /** "0" is no link. */
  url?: string;
  end_time?: string;
};

/** An entry of the me tab. */
export type MenuEntry = {
  module_id: number;
  name?: string;
  icon?: string;
  url?: string;
  is_show_red?: boolean | number;
  need_login?: number;
  pos?: number;
  [field: string]: unknown;
};

export type MenuGroup = { icons: MenuEntry[]; [field: string]: unknown };

/** "v1/user/index_v2" */
export type UserMenu = {
  menu: MenuEntry[];
  icons: MenuEntry[];
  other: MenuGroup[];
  ad: unknown[];
  booth_adviser: object | null;
};

export type SearchWord = {
  keyword?: string;
  /** 2: the word is a link, which `harf` holds. */
  type?: number | null;
  harf?: string | null;
  /** 4: preferred after a login. */
  word_type?: number;
};

/** "v1/searchkey/listforcustom" */
export type SearchHints = {
  /** The search box's placeholder. */
  inframe: SearchWord;
  outframe: SearchWord[];
  hideframe: SearchWord[];
  newframe?: SearchWord[];
};

export type CustomerAcquisition = { id: number | string; url: string };
