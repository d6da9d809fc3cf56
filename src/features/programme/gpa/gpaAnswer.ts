/** The programmes that take a school's graduates, and those that don't. */
export type ListMatches = {
  can?: { total?: number; data?: { score_require?: number | string | null }[] | null } | null;
  cant?: { total?: number } | null;
};

/** A sentence, with the score in its middle if it names one. */
type Sentence = { text: string; score?: string };

/** @param programme the university's name and the programme's, in one */
export function gpaAnswer({ can, cant }: ListMatches, school: string, programme: string): Sentence {
  if (Number(can?.total) > 0) {
    const score = can?.data?.[0]?.score_require;
    return Number(score ?? 0) === 0
      ? { text: `${school}申请${programme}要求: 专业未明确具体学位等级要求，需要联系学校招生办` }
      : { text: `${school}申请${programme}的GPA分数要求为`, score: String(score) };
  }
  return Number(cant?.total) > 0
    ? { text: `${programme}不接受${school}的申请` }
    : { text: `${programme}针对${school}没有明确的list要求` };
}
