/** What students are asked about the pages with admission cases. */
export const popupDatas = {
  case: {
    title: '您还希望看到关于offer的哪些信息？',
    /** What the server knows the question by. */
    survey: 1,
    answers: [
      { id: 1, text: '申请点评' },
      { id: 2, text: '失败案例' },
      { id: 3, text: '准备时间线' },
      { id: 4, text: '都不是' },
    ],
    /** These want to be explained. */
    other: '4',
  },
  caseSquare: {
    title: '您对offer页面的内容满意吗？',
    survey: 2,
    answers: [
      { id: 1, text: '不满意' },
      { id: 2, text: '一般般' },
      { id: 3, text: '基本满意' },
      { id: 4, text: '非常满意' },
    ],
    other: '1,2,3',
  },
} as const;
