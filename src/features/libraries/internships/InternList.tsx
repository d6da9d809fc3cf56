/*
 * Sets up the internship library: it owns the filter, builds the five menus that change it and
 * hands both to `Library` with the rows. Each change merges into the filter, which makes a new
 * list query. Referrals are closed to all but signed clients, so for others that delivery way
 * stops the query and puts a gate over the list.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { isSignedClient } from '#/account/isSignedClient';
import { ClickTypes, PageNames } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { useUserStore } from '#/core/state/useStores';
import { TickList } from '#/filters/panels/ticks/TickList';
import { TwoColumns } from '#/filters/panels/ticks/TwoColumns';
import type { ScreenProps } from '#/navigation/screenProps';
import { colors } from '#/ui/theme';
import { Library, type LibraryKind, type LibraryMenu } from '../frame/Library';
import { OneOf, type Option } from '../frame/OneOf';
import { useLibraryList } from '../frame/useLibraryList';
import { ClientGate } from './ClientGate';
import { DeliveryWays } from './DeliveryWays';
import { InternshipCard } from './InternshipCard';
import {
  BY_MAIL,
  deliveryTypeOf,
  type InternshipFilter,
  labelsOf,
  majorGroups,
  NO_FILTER,
  NO_MAJOR,
  subCateOf,
} from './internshipFilter';
import { internshipListQuery, internshipOptionsQuery } from './internshipQueries';
import { type InternshipListItem, isReferral } from './records';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    intern: { type?: Id };
  }
}

/**
 * The post's type is part of the key, so rows of different types may share an id: post 12 of type
 * 3 becomes "12-3".
 */
const INTERNSHIPS: LibraryKind<InternshipListItem> = {
  page: PageNames.Internship,
  title: '实习库',
  pictures: 'internship',
  placeholder: '请搜索你感兴趣的实习',
  share: {
    shareTitle: 'Orvane留学实习库',
    shareText: '10000+份名企内推机会等你来拿',
    path: '/internship',
  },
  keyOf: ({ id, internship_type }) => `${id}-${internship_type}`,
  detail: {
    route: 'interndetail',
    click: ClickTypes.InternshipDetail,
    paramsOf: ({ id, internship_type }) => ({ id, type: internship_type }),
  },
};

type Menu = LibraryMenu<InternshipFilter>;

/**
 * Stands for no grade in the panel, where a row needs an id; the filter itself holds null.
 */
const ANY_GRADE = { id: '', name: '不限' };

export const InternList = observer(function InternList({
  route: { params },
}: ScreenProps<'intern'>) {
  const [filter, setFilter] = useState({ ...NO_FILTER, deliveryType: deliveryTypeOf(params.type) });
  // The panel's own choice, kept beside the filter because the filter holds only the `subCate`
  // derived from it.
  const [major, setMajor] = useState(NO_MAJOR);
  // Works from the latest state, so two changes in one pass both survive.
  const change = (fields: Partial<InternshipFilter>) => setFilter((now) => ({ ...now, ...fields }));

  // The route's type that was last taken over. When the route brings another, the filter follows
  // during render; `setType` must come along, or the condition would hold on every pass. The other
  // filter fields stay.
  const [type, setType] = useState(params.type);
  if (type !== params.type) {
    setType(params.type);
    change({ deliveryType: deliveryTypeOf(params.type) });
  }

  const isClient = isSignedClient(useUserStore().info);
  // Closes the list as well as showing the gate: no rows are asked for, and those in the cache are
  // held back.
  const isGated = filter.deliveryType === BY_MAIL && !isClient;
  const loaded = useLibraryList(internshipOptionsQuery, internshipListQuery(filter), isGated);
  // Empty until the options arrive, so the menus can be built from the first render.
  const options = loaded.options ?? {};
  const { list } = loaded;
  // On the way out of the gate, the rows that stay until the new ones come are a client's cached referrals.
  const isWithheld = !isClient && list.isPrevious && list.items.some(isReferral);

  const labels = labelsOf(options, filter, major);
  // Takes the field and its rows now, and `apply` later from `Library`. Both tick menus share it;
  // the ids replace the whole field.
  const ticks =
    (field: 'companyType' | 'internshipArea', rows?: Option[] | null): Menu['panel'] =>
    (apply) => (
      <TickList
        options={rows ?? []}
        ids={filter[field]}
        blue={colors.deepBlue}
        onConfirm={(ids) => apply({ [field]: ids })}
      />
    );
  const menus: Menu[] = [
    {
      title: '企业类型',
      name: labels.companyType,
      panel: ticks('companyType', options.company_type),
    },
    {
      title: '实习地点',
      name: labels.area,
      panel: ticks('internshipArea', options.internship_location),
    },
    {
      title: '适合年级',
      name: labels.grade,
      panel: (apply) => (
        <OneOf
          options={[ANY_GRADE, ...(options.grade ?? [])]}
          chosen={filter.gradeLevel ?? ANY_GRADE.id}
          onChoose={(id) => apply({ gradeLevel: id === ANY_GRADE.id ? null : id })}
        />
      ),
    },
    {
      title: '适用专业',
      name: labels.major,
      // Both steps are needed: `setMajor` keeps the ticks and the label, while `apply` changes the
      // query and closes the panel.
      panel: (apply) => (
        <TwoColumns
          {...major}
          withAll
          groups={majorGroups(options)}
          blue={colors.deepBlue}
          onConfirm={(choice) => {
            setMajor(choice);
            apply({ subCate: subCateOf(options, choice) });
          }}
        />
      ),
    },
    {
      title: '投递方式',
      name: labels.way,
      panel: (apply) => (
        <DeliveryWays
          chosen={filter.deliveryType}
          onChoose={(deliveryType) => apply({ deliveryType })}
        />
      ),
    },
  ];

  // A chosen grade replaces each card's own grades: an id of 2025 gives "2025级", and no choice
  // gives an empty string.
  const session = filter.gradeLevel === null ? '' : `${filter.gradeLevel}级`;
  return (
    <Library
      kind={INTERNSHIPS}
      filter={filter}
      onFilter={change}
      menus={menus}
      list={isWithheld ? { ...list, status: 'loading' } : list}
      renderCard={(row) => <InternshipCard data={row} session={session} />}
      gate={isGated && <ClientGate />}
    />
  );
});
