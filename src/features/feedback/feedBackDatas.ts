type Reason = { id: number; name: string };

/** What students are asked about one feature. */
export type FeedbackQuestionSet = {
  /** The server's number for the feature. */
  type_fb: number;
  title: string;
  badTitle: string;
  goodTitle: string;
  /** The id of 其他, which needs a text. */
  other: number;
  otherPlaceholder?: string;
  badQuestionDatas: readonly Reason[];
  goodQuestionDatas: readonly Reason[];
};

const numbered = (names: string[]) =>
  [...names, '其他'].map((name, index) => ({ id: index + 1, name }));

const reasons = (bad: string[], good: string[]) => ({
  other: bad.length + 1,
  badQuestionDatas: numbered(bad),
  goodQuestionDatas: numbered(good),
});

const reasonsAbout = (result: string, facts: string) =>
  reasons(
    ['界面布局不喜欢', '功能设计不完善', `${result}没有价值`, `${facts}不够全面`, `${facts}有错误`],
    [
      '界面布局美观清晰',
      '功能设计合理完善',
      `${result}有价值`,
      `${facts}很全面`,
      `${facts}准确无误`,
    ],
  );

const comparisonOf = (subject: string) => ({
  title: `您对本次${subject}对比结果的满意度`,
  badTitle: `在使用${subject}对比功能时遇到了哪些问题`,
  goodTitle: '关注对比结果最符合您预期的是哪些方面',
  ...reasonsAbout('对比结果', `${subject}信息`),
});

/** By the route's `type`. */
export const feedBackDatas = new Map<unknown, FeedbackQuestionSet>(
  Object.entries({
    search: {
      type_fb: 1,
      title: '您对本次搜索结果的满意度',
      badTitle: '您遇到的搜索问题',
      goodTitle: '搜索结果最符合您预期的是哪些方面',
      // The server counts reasons by their texts, so 结构 and 搜素 stay.
      ...reasons(
        ['搜不到目标学校', '搜不到目标专业', '想找的内容排序靠后', '搜索结构与关键词不相关'],
        ['能搜到目标院校', '能搜到目标专业', '想找的内容排序靠前', '搜素结果很相关'],
      ),
    },
    major: { type_fb: 2, ...comparisonOf('专业') },
    jobReport: {
      type_fb: 3,
      title: '您对就业报告的满意度',
      badTitle: '您在查看就业报告时遇到了哪些问题',
      goodTitle: '就业报告最符合您预期的是哪些方面',
      otherPlaceholder: '对就业报告的其他建议（必填）',
      ...reasonsAbout('就业信息', '就业信息'),
    },
    univPk: { type_fb: 4, ...comparisonOf('学校') },
  }),
);
