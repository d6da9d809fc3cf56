/*
 * Holds the rules of the competition filter: presets from a route become texts, texts become the
 * request's values, and filter and options together give the menu labels.
 */
import type { Id } from '#/api/catalogue/Id';
import { optionName } from '#/filters/frame/optionName';
import type { RaceOptions } from './records';

/** Ids as texts. "" is unset, which is not the same as a chosen 不限 ("0"). */
export type RaceFilter = {
  classes: string;
  subClasses: string;
  level: string;
  team: string;
  joinStatus: string;
  keyword: string;
};

export type RacePresets = Partial<
  Record<'classes' | 'sub_classes' | 'level' | 'team' | 'join_status', Id>
>;

export const ANY = { id: '0', name: '不限' };

/**
 * Ids follow the position, from 1 on, so moving a name changes the id that it sends.
 */
const numbered = (...names: string[]) => [
  ANY,
  ...names.map((name, index) => ({ id: String(index + 1), name })),
];

export const TEAMS = numbered('单人参赛', '同校组队', '跨校组队');
export const JOIN_STATUSES = numbered('即将报名', '正在报名', '报名结束');

/**
 * Accepts digits only and drops leading zeros, so 6 and "06" both give "6". A missing id becomes
 * the text "undefined" and is refused.
 */
const preset = (id?: Id) => (/^\d+$/.test(String(id)) ? String(Number(id)) : '');

export const presetFilter = (params: RacePresets): RaceFilter => ({
  classes: preset(params.classes),
  subClasses: preset(params.sub_classes),
  level: preset(params.level),
  team: preset(params.team),
  joinStatus: preset(params.join_status),
  keyword: '',
});

/**
 * Number('') would be 0, the id of 不限, so an unset filter has to be caught first.
 */
const sent = (id: string) => (id === '' ? null : Number(id));

/** The filters in the order of the request. Only the level's 不限 is sent as no value. */
export const listValues = ({ level, team, classes, subClasses, joinStatus }: RaceFilter) =>
  [sent(level) || null, sent(team), sent(classes), sent(subClasses), sent(joinStatus)] as const;

/**
 * A known sub-class names the menu, else its class does. Before the options have come, only 不限 has
 * a name.
 */
function classLabel({ classes }: RaceOptions, filter: RaceFilter) {
  if (filter.classes === ANY.id) return ANY.name;
  const chosen = classes.find(({ id }) => String(id) === filter.classes);
  return chosen ? optionName(chosen.sub ?? [], filter.subClasses) || chosen.name : '';
}

export const labelsOf = (options: RaceOptions, filter: RaceFilter) => ({
  classes: classLabel(options, filter),
  level: optionName(options.levels, filter.level),
  team: optionName(TEAMS, filter.team),
  joinStatus: optionName(JOIN_STATUSES, filter.joinStatus),
});
