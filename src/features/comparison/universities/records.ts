/**
 * Describes the schools under comparison, from the bare pick of an id and a type up to the full
 * record with fees, rank history and indicator scores. Nearly every field may be absent or null,
 * so readers have to provide for gaps.
 */
type Score = number | string | null;

export type Fee = { fee?: string | number | null; coin?: string | null };

export const OVERSEAS = 1;
export const DOMESTIC = 2;

/** A university abroad and a college at home may have the same id. */
export type Pick = { id?: number; type?: number };
export type Pair = readonly [Pick, Pick];

export type UnivPkCandidate = {
  id: number;
  type: number;
  univ_cname?: string | null;
  logo?: string | null;
  /** Its QS rank. */
  sort?: number | null;
};

/**
 * Each entry is a field of the record and its label. `as const` keeps the field names as literal
 * types, from which UnivPkItem takes its score fields, so a row added here extends the record type
 * too.
 */
export const INDICATORS = [
  ['academic', '学术声誉'],
  ['employer', '雇主声誉'],
  ['ts_ratio', '师生比'],
  ['citation', '每位学员引用率'],
  ['if_ratio', '国际教师比例'],
  ['is_ratio', '国际学生占比'],
  ['irn', '国际研究网络'],
  ['employment', '就业结果'],
  ['sustainability', '可持续性'],
] as const;

export type UnivPkItem = UnivPkCandidate & {
  univ?: number | null;
  college_id?: number | null;
  area?: string | null;
  ranklibid?: number | null;
  /** Its strong subjects. */
  pros?: { rank?: Score; cname_rs?: string | null }[] | null;
  univ_tag?: string[] | null;
  tuition_fee_text?: Fee | null;
  room_fee_text?: Fee | null;
  living_fee_text?: Fee | null;
  chart?: {
    year_list?: (string | number)[] | null;
    ranks?: (number | null)[] | null;
    min?: number | null;
    max?: number | null;
  } | null;
  /** What the chart tells. */
  tags?: string[] | null;
  overall?: Score;
} & { [Field in (typeof INDICATORS)[number][0]]?: Score };
