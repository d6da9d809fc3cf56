/*
 * Builds sentences in the student's voice: an introduction from the dialog's background, and a
 * request for another batch from the chosen preferences. Both collect their parts in a list and
 * join them with "、".
 */
import { holds } from '#/filters/frame/chosen';
import type { Option, SchoolChoiceDialog } from './records';

export const FRESH_BATCH = '请为我换一批项目看看';

export function openingText(dialog: SchoolChoiceDialog): string {
  // A null or empty description leaves a falsy entry, which the filter removes. With none left,
  // the whole "，有…" clause goes.
  const experiences = [
    dialog.internship_desc && `${dialog.internship_desc}的实习经历`,
    dialog.competition_desc && `${dialog.competition_desc}的竞赛经历`,
    dialog.scientific_desc && `${dialog.scientific_desc}的科研经历`,
  ]
    .filter(Boolean)
    .join('、');
  return `小澜您好，我的本科学校是${dialog.cust_school_name ?? ''}，本科专业是${dialog.cust_major_name ?? ''}，GPA是${dialog.cust_gpa ?? ''}分${experiences && `，有${experiences}`}，请为我推荐合适的留学选校方案`;
}

/** The options on offer, and the chosen values joined by commas. */
type Choice = { options: readonly Option[]; chosen: string };

type Wishes = {
  regions?: Choice;
  directions?: Choice;
  style?: Choice;
  language?: { title: string; score: string };
};

/**
 * Filters the options, not the chosen values, so the order is that of the list and a value that
 * isn't on offer adds nothing.
 */
const titles = (choice?: Choice) =>
  choice?.options.filter(({ value }) => holds(choice.chosen, value)).map(({ title }) => title) ??
  [];

export function preferencePhrase({ regions, directions, style, language }: Wishes): string {
  // Only the last chosen style counts, and its first two characters make the wording: 稳妥录取 gives
  // 稳妥一点.
  const parts = [
    ...titles(regions).map((title) => `${title}地区`),
    ...titles(directions).map((title) => `${title}方向`),
    ...titles(style)
      .slice(-1)
      .map((title) => `${title.slice(0, 2)}一点`),
    ...(language ? [`${language.title}${language.score}分可申请`] : []),
  ];
  return `给我换一批${parts.join('、')}的`;
}
