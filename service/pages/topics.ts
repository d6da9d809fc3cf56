/*
 * Renders two topic pages whose rows lead into the app: a plan for the year, and the coming
 * first-round deadlines in Hong Kong. The plan is rendered once, but the deadlines are worked out
 * for each request because they depend on the current time.
 */
import { html } from 'hono/html';
import { PROGRAMMES } from '../data/programmes.ts';
import { stepsOf } from '../data/rounds.ts';
import { table } from '../data/table.ts';
import { beijingTime } from '../rows/beijingTime.ts';
import { OPENS_IN_APP } from './opensInApp.ts';
import { webPage } from './webPage.ts';

/**
 * The cells of a line follow the order of the names above; the last is the address that the app
 * opens.
 */
const YEAR = table(
  ['months', 'task', 'action', 'address'],
  `
三月到五月 | 定方向：比较课程，也看看自己的成绩够哪里 | 找专业 | innertab?tab=1
六月到八月 | 补背景：语言成绩、一段实习或科研 | 背景提升 | enhance
九月 | 排出选校名单：冲刺、主申、保底各两到三所 | 智能选校 | aipickschool
十月到十二月 | 递交申请：多数学校先到先得，材料齐了就交 | 申请日历 | calendar
来年春天 | 做决定：比较城市、费用和毕业去向 | 算费用 | costcalculator
`,
);

/** A line with what it leads to in the app. */
const row = (heading: string, text: string, action: string, address: string) =>
  html`<div class="card row"><span><b>${heading}</b><br>${text}</span>
<a style="flex: none" href="#" data-open="${address}">${action}</a></div>`;

const topic = (title: string, line: string, rows: ReturnType<typeof row>[]) =>
  webPage(title, html`<h1>${title}</h1><p class="quiet">${line}</p>${rows}`, {
    script: OPENS_IN_APP,
  });

export const autumnSeason = topic(
  '秋季申请季',
  '每个月该做什么，照着走就好',
  YEAR.map(({ months, task, action, address }) => row(months, task, action, address)),
);

/**
 * The cut comes after sorting, so of 20 open programmes the 12 nearest deadlines remain.
 */
const SHOWN = 12;

/** The first deadlines still to come, the nearest first. */
export function hongKongRound() {
  const open = PROGRAMMES.filter(({ university }) => university.region.name === '中国香港')
    .flatMap((programme) => {
      const first = stepsOf(programme).find(({ round }) => round === 1);
      // An empty list drops the programme: one without a first round, or whose deadline has passed
      // or is this very moment.
      return first && first.at > Date.now() ? [{ programme, at: first.at }] : [];
    })
    .sort((one, other) => one.at - other.at);
  // With no deadline left, the page has its heading and no rows.
  return topic(
    '香港硕士第一轮',
    '六成名额在前两个月发出',
    open
      .slice(0, SHOWN)
      .map(({ programme: { id, university, cname }, at }) =>
        row(
          university.name,
          `${cname}，${beijingTime(at).slice(0, 10)}截止`,
          '查看',
          `major?id=${id}`,
        ),
      ),
  );
}
