/*
 * Shows the list of programmes under its filter bar and starts it anew when its order may have
 * changed. The shared hook supplies the list, the filters and the scrolling; this page adds the
 * special list and the views for the guide. An event marks the list as due, and the restart
 * follows at once if the page is seen, otherwise when it is next shown.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { View } from 'react-native';
import { MajorItemV2B } from '#/cards/programmes/MajorItemV2B';
import { events } from '#/core/state/events';
import { clock } from '#/core/time/clock';
import { FilterBar } from '#/filters/host/FilterBar';
import { FilterMenu } from '#/filters/host/FilterMenu';
import { PagedList } from '#/ui/lists/PagedList';
import { pageStyles } from './pageStyles';
import { type FindPageProps, useFindPage } from './useFindPage';
import type { GuideTargets } from './useGuideTargets';

type Props = FindPageProps & { bar: 'majorB' | 'majorB1'; targets: GuideTargets };

/**
 * Kept outside the component so that the hook gets the same object on every render.
 */
const COUNT_FIELDS = { version: 'b' };

export const ProgrammePage = observer(function ProgrammePage({ bar, targets, ...page }: Props) {
  const { store } = page;
  const { special_list } = store.queries.major;
  const { host, listProps, openRow, scrollTo } = useFindPage('major', page, {
    kind: bar,
    countFields: COUNT_FIELDS,
  });

  // The server orders the programmes by what it knows of the student. Each tap on the tab OFFER asks for
  // them anew: out of sight they wait until they are seen.
  const isDue = useRef(false);
  // A function that asks for the focus when it is called. Reading it does not render the page
  // again when the focus changes.
  const { isFocused } = useNavigation();
  const { isCurrent } = page;
  // An effect event sees the latest `isCurrent` and `scrollTo`, although the listener below is
  // registered once and never renewed.
  const restartIfSeen = useEffectEvent(() => {
    if (!isDue.current || !isCurrent || !isFocused()) return;
    // Cleared before the restart: the timer and the focus effect can both get here after one
    // event, and the second must find nothing to do.
    isDue.current = false;
    scrollTo({ y: 0, animated: false });
    store.restart('major');
  });
  useEffect(
    () =>
      events.on('eventEmitter', ({ type }) => {
        if (type !== 'login' && type !== 'squarerefresh') return;
        // Set before the delay and kept if the page is out of sight, so any number of events
        // meanwhile lead to a single restart.
        isDue.current = true;
        // A tapped tab opens a moment after its event.
        clock.after(0, restartIfSeen);
      }),
    [],
  );
  useFocusEffect(
    useCallback(() => {
      // `isCurrent` is a dependency, so this runs when the screen gains focus and also when this
      // page is turned to on a focused screen.
      if (isCurrent) restartIfSeen();
    }, [isCurrent]),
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
