export type Id = number | string;
type Value = number | string | null;

/** What a student studied at home. */
type Background = {
  cust_school_name?: string | null;
  cust_major_name?: string | null;
  cust_gpa?: Value;
};

/** How many programmes a plan holds: in all, and as 冲刺, 主申 and 保底. */
type PlanCounts = {
  choice_count?: number | null;
  gear_cc?: number | null;
  gear_zs?: number | null;
  gear_bd?: number | null;
};

/** One conversation. The list's rows have the counts and the time, the detail has the rest. */
export type SchoolChoiceDialog = Background &
  PlanCounts & {
    id: Id;
    create_time?: string | null;
    internship_desc?: string | null;
    competition_desc?: string | null;
    scientific_desc?: string | null;
    dialog_detail?: DialogMessage[] | null;
  };

export type DialogMessage = {
  id: Id;
  /** 2 is the assistant's; every other turn is the student's. */
  msg_type?: Value;
  msg_content?: string | null;
  recommend_reason?: string | null;
  /** An empty list: there is nothing more to recommend. */
  recommend_detail?: (RecommendDetail | null)[] | null;
  think_process?: (string | null)[] | null;
  /** 1 liked, 2 disliked. */
  is_like?: Value;
  is_show_teacher?: boolean | number | null;
  preferencestep?: PreferenceStep | null;
};

export type Chance = { success_rate?: Value; gear_position?: Value };

type Programme = Chance & {
  major_id: Id;
  univ_name?: string | null;
  major_qs?: Value;
  /** The server's spelling. */
  collegg_logo?: string | null;
};

export type RecommendDetail = Programme & {
  major_name?: string | null;
  qs?: Value;
  recommend_reason?: string | null;
  /** The answer that holds the card; added on the device. */
  message_id?: Id;
};

export type Amount = { value?: Value; unit?: string | null };

export type ChoiceItem = Programme & {
  id: Id;
  major_cname?: string | null;
  edu_years?: Amount | null;
  edu_fee?: Amount | null;
};

export type Option = { value: Id; title: string };
export type LanguageOption = Option & { range?: { min: Id; max: Id } | null };

export type PreferenceStep = { save_key: string; config?: Option[] | null };

export type DialogPreference = {
  config?: {
    area?: Option[] | null;
    mold?: Option[] | null;
    /** By region, and under "all". */
    apply_direction?: Record<string, Option[] | null> | null;
    language?: LanguageOption[] | null;
  } | null;
  data?: {
    ambition_areas?: Value;
    ambition_direction?: Value;
    scheme_preference?: Value;
    language_type?: Value;
    language_score?: Value;
  } | null;
};

export type ExperienceType = 'internship' | 'competition' | 'scientific';

export type DialogSynopsis = Background &
  PlanCounts &
  Partial<Record<ExperienceType, string[] | null>> & {
    success_rate?: Value;
    choice_limit?: number | null;
    /** The assistant's tip. */
    trips?: { trips?: string | null } | null;
  };

declare module '#/core/state/events' {
  interface AppEvents {
    /** The settings have made the student's next turn. */
    aiPickSchool: string;
  }
}

declare module '#/navigation/screenProps' {
  interface RouteParams {
    aipicklist: { id?: Id };
    aipicksetting: { id?: Id };
    aipickdetail: { id?: Id };
  }
}
