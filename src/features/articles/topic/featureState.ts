import type { AreaOption } from '#/api/appConfig';
import { isAmerican } from '#/api/regions';
import type { Fields } from '#/api/types';
import { filledFields } from '#/filters/count/filledFields';
import { inYuan } from '#/filters/count/inYuan';
import type { ListFilterQuery } from '#/filters/types';
import type { TopicKind } from './topicKinds';

/** What a topic's list is filtered by, and what the titles of its strip read. */
export type TopicFilter = { query: ListFilterQuery; tabNames: readonly string[] };

const CATEGORY = 1;

const textOf = (value: unknown) => String(value || '');
const blank = (names: readonly string[]) => Object.fromEntries(names.map((name) => [name, '']));

/** The filter that a topic opens with: none, or that of a link which was shared from a list of its kind. */
export function restoreFilter(kind: TopicKind, params: Fields): TopicFilter {
  const given = (textOf(params.tab) || '0') === String(kind.tab) ? params : {};
  const restored = ['area_id', ...kind.shared].map((name) => [name, textOf(given[name])]);
  const query = { ...blank(kind.declared), ...Object.fromEntries(restored) };
  const labels = textOf(given.tabNames).split(',');
  const isSchools = kind.name === 'univ';
  const tabNames = Array.from({ length: isSchools ? 2 : 4 }, (_, tab) =>
    // Links don't carry a whole category, so its label would stand over an unfiltered list.
    !isSchools && tab === CATEGORY && !query.major_cate_ids ? '' : (labels[tab] ?? ''),
  );
  return { query, tabNames };
}

/** For a link that names areas and no labels. */
export const areaLabel = (area_id: string, options: readonly AreaOption[]) =>
  area_id.includes(',')
    ? '地区(2)'
    : (options.find(({ key }) => String(key) === area_id)?.name ?? '');

/** The filter as share links carry it. Pages outside the app read it, so nothing is encoded. */
export function getStateWXMinPath(
  kind: TopicKind,
  { query, tabNames }: TopicFilter,
  topicId: string,
) {
  return [
    `tab=${kind.tab}`,
    `area_id=${query.area_id ?? ''}`,
    `tabNames=${tabNames.join(',')}`,
    ...kind.shared.map((name) => `${name}=${textOf(query[name])}`),
    `topic_id=${topicId}`,
  ].join('&');
}

function sentFields(
  { name }: TopicKind,
  { query: { area_name: _, ...query }, tabNames }: TopicFilter,
) {
  const { area_id, rank_type, rank_params } = query;
  if (name === 'univ') {
    return {
      area_id,
      rank_type: rank_type || (isAmerican(area_id) ? 'news_rank' : ''),
      rank_params,
    };
  }
  if (name === 'case') return { tabNames, ...query };
  return {
    tabNames,
    ...query,
    rank_params: rank_params === '0' ? '' : rank_params,
    ...inYuan(filledFields(query)),
  };
}

export function listFields(kind: TopicKind, filter: TopicFilter, topic_id: string, page: number) {
  const fields = filledFields({ page, ...sentFields(kind, filter), topic_id });
  const isOrdered = ['area_id', 'rank_type', 'rank_params'].some((name) => name in fields);
  return isOrdered ? fields : { ...fields, topic_sort: 1 };
}
