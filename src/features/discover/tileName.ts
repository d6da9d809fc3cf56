import { readAddress } from '#/navigation/readAddress';

const NAMES = new Map(
  Object.entries({
    adviserlist: '顾问老师',
    calendar: '申请日历',
    collegelist: '本科高校',
    costcalculator: '费用计算',
    database: '留学资料',
    featurepage: '留学专题',
    followlist: '我的关注',
    intern: '实习库',
    race: '竞赛库',
    rank: '大学排名',
    report: '录取报告',
    studyabroadnews: '留学快讯',
    yasi: '雅思口语',
  }),
);

/** For screen readers. A tile's words are part of its picture, so only its address tells what it is. */
export function tileName(url: string | null | undefined, place: number): string {
  const [route = ''] = readAddress(url ?? '').address.split('?');
  return NAMES.get(route) ?? `推荐入口${place + 1}`;
}
