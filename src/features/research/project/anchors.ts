export const ANCHORS = ['项目介绍', '进度安排', '学员故事', '录取捷报'];

/** Where each tab's part of the page begins. All are measured from the schedule's top. */
export const anchorOffsets = (schedule: number) => [
  0,
  schedule - 50,
  schedule + 50,
  schedule + 150,
];

/** A scroll that was sent to a tab's offset may rest a fraction of a point before it. */
export const anchorAt = (offset: number, schedule: number) =>
  anchorOffsets(schedule)
    .slice(1)
    .filter((start) => offset > start - 1).length;
