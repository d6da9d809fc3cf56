/*
 * Shows the library of competitions with four menus that narrow the list. The filter is the one
 * state kept here: it starts from the route's presets, names the menus, marks the chosen rows and
 * makes the query for the list. A choice comes back as changed fields, which are merged into the
 * filter and so lead to a new query.
 */
import { useState } from 'react';
import { ClickTypes, PageNames } from '#/api/analytics';
import type { ScreenProps } from '#/navigation/screenProps';
import { Library, type LibraryKind, type LibraryMenu } from '../frame/Library';
import { OneOf, type Option } from '../frame/OneOf';
import { useLibraryList } from '../frame/useLibraryList';
import { RaceCard } from './RaceCard';
import {
  JOIN_STATUSES,
  labelsOf,
  presetFilter,
  type RaceFilter,
  type RacePresets,
  TEAMS,
} from './raceFilter';
import { raceListQuery, raceOptionsQuery } from './raceQueries';
import type { RaceListItem } from './records';
import { SelectClassType } from './SelectClassType';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    race: RacePresets;
  }
}

const COMPETITIONS: LibraryKind<RaceListItem> = {
  page: PageNames.NewRace,
  title: '竞赛库',
  pictures: 'race',
  placeholder: '请搜索你感兴趣的竞赛',
  share: {
    shareTitle: 'Orvane留学竞赛库',
    shareText: '高频竞赛信息尽在Orvane留学竞赛库',
    path: '/competition',
  },
  keyOf: ({ id_compete }) => id_compete,
  detail: {
    route: 'racedetail',
    click: ClickTypes.NewRaceDetail,
    paramsOf: ({ id_compete }) => ({ id: id_compete }),
  },
};

type Menu = LibraryMenu<RaceFilter>;

export function RaceIndex({ route: { params } }: ScreenProps<'race'>) {
  // The presets are read on the first render only; later changes of the params leave the filter
  // alone.
  const [filter, setFilter] = useState(() => presetFilter(params));
  const loaded = useLibraryList(raceOptionsQuery, raceListQuery(filter));
  const options = loaded.options ?? { classes: [], levels: [] };
  const labels = labelsOf(options, filter);

  // Ids of options may be numbers while the filter holds texts, so the chosen id is turned into a
  // text before it is applied.
  const oneOf = (title: string, field: 'level' | 'team' | 'joinStatus', rows: Option[]): Menu => ({
    title,
    name: labels[field],
    panel: (apply) => (
      <OneOf
        options={rows}
        chosen={filter[field]}
        onChoose={(id) => apply({ [field]: String(id) })}
      />
    ),
  });
  const menus: Menu[] = [
    {
      title: '竞赛分类',
      name: labels.classes,
      panel: (apply) => (
        <SelectClassType classTypeList={options.classes} chosen={filter} onChoose={apply} />
      ),
    },
    oneOf('竞赛级别', 'level', options.levels),
    oneOf('组队形式', 'team', TEAMS),
    oneOf('报名状态', 'joinStatus', JOIN_STATUSES),
  ];

  // Fields are merged into the latest filter, so a menu that sends only its own leaves the others
  // and the keyword as they were.
  return (
    <Library
      kind={COMPETITIONS}
      filter={filter}
      onFilter={(fields) => setFilter((now) => ({ ...now, ...fields }))}
      menus={menus}
      list={loaded.list}
      renderCard={(row) => <RaceCard data={row} />}
    />
  );
}
