const NUMBERS = { 学校: 1, 专业: 2, 案例: 3, 资讯: 4, 录取报告: 5, 本科战绩榜: 6 } as const;

/** The kinds of results of the older search: the number by the name, and the name by the number. */
export const SearchType: typeof NUMBERS & Record<number, string> = {
  ...NUMBERS,
  ...Object.fromEntries(Object.entries(NUMBERS).map(([name, number]) => [number, name])),
};
