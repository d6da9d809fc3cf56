import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { MajorItemV2B } from '#/cards/programmes/MajorItemV2B';
import { events } from '#/core/state/events';
import { FilterBar } from '#/filters/host/FilterBar';
import { FilterMenu } from '#/filters/host/FilterMenu';
import { PagedList } from '#/ui/lists/PagedList';
import { pageStyles } from './pageStyles';
import { type FindPageProps, useFindPage } from './useFindPage';
import type { GuideTargets } from './useGuideTargets';

type Props = FindPageProps & { bar: 'majorB' | 'majorB1'; targets: GuideTargets };

const COUNT_FIELDS = { version: 'b' };

export const ProgrammePage = observer(function ProgrammePage({ bar, targets, ...page }: Props) {
  const { store } = page;
  const { special_list } = store.queries.major;
  const { host, listProps, openRow, scrollTo } = useFindPage('major', page, {
    kind: bar,
    countFields: COUNT_FIELDS,
  });

  // The server orders the programmes by what it knows of the student.
  const restart = useEffectEvent(() => {
    scrollTo({ y: 0, animated: false });
    store.restart('major');
  });
  useEffect(
    () =>
      events.on('eventEmitter', ({ type }) => {
        if (type === 'login' || type === 'squarerefresh') restart();
      }),
    [],
  );

  return (
    <View aria-hidden={!page.isCurrent} style={pageStyles.belowHeader}>
      <FilterBar {...host.bar} titleRef={targets.titleRef} />
      <PagedList
        {...listProps}
        renderItem={({ item, index }) => (
          <MajorItemV2B
            data={item}
            special_list={special_list}
            onPress={openRow}
            onLayout={index === 0 ? targets.onCardLayout : undefined}
          />
        )}
        style={pageStyles.list}
        contentContainerStyle={pageStyles.rows}
      />
      <FilterMenu {...host.menu} />
    </View>
  );
});
