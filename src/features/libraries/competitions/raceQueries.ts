/*
 * Defines the two queries of the competition library: the options for its menus, joined from two
 * requests, and the paged list for a filter.
 */
import { api } from '#/api/catalogue';
import { envelopeQuery, pagedEnvelopeQuery } from '#/api/envelopeQuery';
import { readPage, type ServerPage } from '#/ui/lists/readPage';
import { LIST_TIMES, OPTION_TIMES } from '../frame/cacheTimes';
import type { Option } from '../frame/OneOf';
import { ANY, listValues, type RaceFilter } from './raceFilter';
import type { RaceClass, RaceListItem, RaceOptions } from './records';

export const raceOptionsQuery = envelopeQuery<RaceOptions>({
  ...OPTION_TIMES,
  queryKey: ['race', 'options'],
  async load() {
    const [levels, classes] = await Promise.all([
      api.getRacelevel<{ rank?: Option[] | null }>(),
      api.getRaceType<RaceClass[]>(),
    ]);
    // One refusal or one empty answer refuses the whole, and the envelope of the first such
    // answer, levels before classes, is passed on.
    const refused = [levels, classes].find(({ code, data }) => code !== 0 || !data);
    if (refused) return { ...refused, data: null };
    const data = { classes: classes.data ?? [], levels: [ANY, ...(levels.data?.rank ?? [])] };
    return { ...classes, data };
  },
  refusal: '获取竞赛筛选项失败',
});

export function raceListQuery(filter: RaceFilter) {
  const { classes, subClasses, level, team, joinStatus, keyword } = filter;
  // The key names each field of the filter, since two filters with the same key would share one
  // cached list.
  return pagedEnvelopeQuery({
    ...LIST_TIMES,
    queryKey: ['race', 'list', classes, subClasses, level, team, joinStatus, keyword],
    load: (page) =>
      api.getRaceList<ServerPage<RaceListItem>>(...listValues(filter), page, 20, keyword),
    read: readPage<RaceListItem>,
    refusal: '获取竞赛列表失败',
  });
}
