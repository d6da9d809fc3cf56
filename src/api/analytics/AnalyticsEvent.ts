type Id = number | string | null;

/** The page below the one on show. Both are "" where there is none. */
export type PreviousPage = {
  f_page: number | '';
  /** Its route's name, with its parameters as a query. */
  f_page_params: string;
};

/** What a record says of the page on which something happened. */
export type PageFields = {
  /** The page's own subject: on a detail page, what it shows. */
  f_related_id?: Id;
  f_university?: Id;
  f_country?: Id;
  f_major?: Id;
  f_classes?: Id;
  /** Names the part of the page, the link or the route. */
  module_name?: string;
  anchor_name?: string;
  scroll_top?: number;
  content_height?: number;
  /** Where the page was scrolled to when it was last shown. */
  init_y?: number;
  /** Per cent. */
  browse_progress?: number;
  /** Whole seconds. */
  browsing_time?: number;
  playback_time?: number;
  playback_progress?: number;
};

/** What a record says of the item that was tapped. */
export type ClickFields = {
  related_id?: Id;
  university?: Id;
  country?: Id;
  major?: Id;
  classes?: Id;
  position_id?: Id;
  abtest?: string;
};

/** Something that a student did. */
export type AnalyticsEvent = {
  /** One of `EventTypes`. */
  type: number;
  /** One of `PageNames`. A part that many pages share may not know its own. */
  page?: number;
  /** One of `ClickTypes`. */
  button_id?: number | null;
  /** Milliseconds that the page took to load. */
  loading_time?: number;
  /** Of a list's filter: the request's fields as JSON, and how many it found. */
  select_condition?: string;
  select_return_total?: Id;
  /** Milliseconds since the epoch; whatever stands here, the time of sending replaces it. */
  in_time?: number;
} & PageFields &
  ClickFields &
  Partial<PreviousPage>;
