/** Its id is that of the article which tells it. The avatar lies on the content host. */
export type StudentStory = { id: number } & Record<
  'avatar' | 'name' | 'project' | 'bg' | 'des',
  string
>;

export const STUDENT_STORIES: StudentStory[] = [
  {
    id: 9001,
    avatar: 'avatar/96x96/L同学.png',
    name: 'L同学',
    project: '量化选股策略的构建与回测',
    bg: '从只会做题，到写出自己的第一个策略',
    des: '报名之前，我的简历上只有课程和社团。项目的前两周几乎都在清洗数据，第一次回测的结果差得让人泄气。导师带着我一项项排查，才发现是自己用到了未来的信息。后来写文书时，这次犯错成了我最想讲的一段。',
  },
  {
    id: 9002,
    avatar: 'avatar/96x96/W同学.png',
    name: 'W同学',
    project: '电商用户流失的分析与预测',
    bg: '英语专业的我，这样走近商业分析',
    des: '我想转专业，却说不清商业分析到底在做什么。六周里，我从写第一条查询语句学起，最后向全组讲了一份完整的分析报告。它让我确认自己真的喜欢这个方向，也让我知道入学前还要补哪几门课。',
  },
  {
    id: 9003,
    avatar: 'avatar/96x96/Z同学.png',
    name: 'Z同学',
    project: '医学影像的自动分割',
    bg: '第一次读懂论文，也第一次质疑论文',
    des: '复现一篇论文花了我整整一个月，准确率始终差两个点。导师没有直接给答案，而是让我把每一次实验都记下来。找到原因的那个晚上，我明白了做研究是怎么一回事。面试时聊起这段经历，我一点也不紧张。',
  },
];
