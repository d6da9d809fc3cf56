type Value = string | number | null;

/** A value with what is remarkable about it. */
export type TaggedValue = { value?: Value; tags?: string[] | null };

export type Scores = {
  total?: Value;
  /** The server writes this one with a capital. */
  Listening?: Value;
  reading?: Value;
  speaking?: Value;
  writing?: Value;
};

export type LanguageRequirement = Scores & {
  country_id?: Value;
  /** 1: the test is accepted. */
  ac?: Value;
  min?: Value;
  segments?: (Scores & { id?: Value; segment_desc?: string | null })[] | null;
};

type Season = { year?: Value; enroll_time?: Value; enroll_time_origin?: Value };

/** A programme's dates for one intake. */
export type Timeline = Season & {
  label?: string | null;
  children?:
    | {
        time?: string | null;
        /** 0 is the opening, any other number the deadline of that round. */
        labelRound?: number | null;
        /** 1: the deadline for international students. */
        global?: number | null;
      }[]
    | null;
};

export type Intake = Season & {
  /** The name of an early batch. */
  ahead_label?: string | null;
  ahead?: number | null;
  /** The field in which each column holds its timeline for this intake. */
  value?: string;
};

/** One programme of a comparison. The rows of the table name its further fields. */
export type PkItem = {
  id: number | string;
  imageurl?: string | null;
  univ_name?: string | null;
  major_cname?: string | null;
  /** Its advantages. */
  tags?: string[] | null;
  rank?: {
    qs?: Value;
    usnews?: Value;
    times?: Value;
    qs_tag?: string | null;
    us_tag?: string | null;
  } | null;
  rank_tags?: string[] | null;
  qsid?: Value;
  usnewsid?: Value;
  timesid?: Value;
  univ_col_id?: Value;
  apptime_v2?: Timeline[] | null;
  [field: string]: unknown;
};

export type ComparisonAnswer = { data?: PkItem[] | null; appTimeCompair?: Intake[] | null };

/** Not the column through which a programme is added. */
export const isProgramme = ({ id }: PkItem) => Number(id) !== 0;

export const fullName = ({ univ_name, major_cname }: Pick<PkItem, 'univ_name' | 'major_cname'>) =>
  `${univ_name ?? ''}${major_cname ?? ''}`;
