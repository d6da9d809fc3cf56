/** How far somebody is with studying abroad, in the order in which it goes. */
export const stageOptions = [
  { id: 1, title: '初步了解', subtitle: '探索国家、学校与专业' },
  { id: 2, title: '规划留学', subtitle: '制定时间规划与背景提升' },
  { id: 3, title: '选校定位', subtitle: '匹配目标院校，制定选校方案' },
  { id: 4, title: '申请准备', subtitle: '文书撰写与材料递交' },
  { id: 5, title: '等待录取', subtitle: '面试准备与Offer选择' },
  { id: 6, title: '海外就读', subtitle: '适应学习生活，融入当地' },
  { id: 7, title: '毕业求职/深造', subtitle: '职业规划或申请更高学位' },
] as const;
