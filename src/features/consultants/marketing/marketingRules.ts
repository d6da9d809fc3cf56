export type EvaluateItem = {
  /** A number, often with "分" behind it. */
  score?: string | number | null;
  avatar?: string | null;
  name_cust?: string | null;
  admission_info?: string | null;
  evaluate_cont?: string | null;
};

export type AdviserMarketingInfo = {
  name?: string | null;
  ava?: string | null;
  origin_tags?: string[] | null;
  evaluates_mt?: EvaluateItem[] | null;
};

export type SuccessCaseItem = {
  avatar_news_origin?: string | null;
  auniv_news?: string | null;
  majr_news?: string | null;
  qs_sort?: string | number | null;
  cuniv_news?: string | null;
  cmajr_news?: string | null;
  detail_news?: string | null;
  exp?: string | null;
};

/** Nothing for an evaluation without a score. `stars` says how much of each is filled. */
export function ratingOf(score: EvaluateItem['score']) {
  const value = Number.parseFloat(/[\d.]+/.exec(String(score))?.[0] ?? '');
  if (!(value > 0)) return undefined;
  return {
    ...(value >= 4.8 ? { label: '超预期', icon: 'beyond' } : { label: '很满意', icon: 'content' }),
    value: value.toFixed(1),
    stars: [0, 1, 2, 3, 4].map((place) => Math.min(1, Math.max(0, value - place))),
  };
}

/** What a case tells of its student. The background is told only together with an experience. */
export function caseLines({ cuniv_news, cmajr_news, detail_news, exp }: SuccessCaseItem) {
  const home = { icon: 'gpa', text: [cuniv_news, cmajr_news].filter(Boolean).join('/') };
  if (!exp) return [home];
  const background = { icon: 'background', text: (detail_news ?? '').replaceAll('，', '/') };
  return [home, background, { icon: 'experience', text: exp }];
}
