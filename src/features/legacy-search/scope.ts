/** What a search is about. */
export type Scope = {
  keyword: string;
  /** The school chosen among the suggestions; "" for a typed word. */
  univ_id: string;
  /** What kind of school that is: 1 abroad, 2 at home. */
  coll_type: number;
};

export type ScopeParams = Partial<Record<keyof Scope, string>>;

export const readScope = ({ keyword, univ_id, coll_type }: ScopeParams): Scope => ({
  keyword: String(keyword ?? ''),
  univ_id: String(univ_id ?? ''),
  coll_type: Number(coll_type) || 1,
});

/** What stands for the search in records and share links. */
export const subjectOf = ({ univ_id, keyword }: Scope) => univ_id || keyword;
