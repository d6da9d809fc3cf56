/*
 * Lays out the calendar screen and connects its parts to one `CalendarModel`. Presses, swipes,
 * folding, the month picker, the view pills and the filter all become actions for `act`; the model
 * loads and logs, and the page, being an observer, draws itself again from the model's fields. The
 * page itself looks after what belongs to the screen alone: the drop-down, the layers, the follow
 * dialog and the scroll position.
 */
import { observer } from 'mobx-react-lite';
import { type ComponentRef, useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { stores } from '#/core/state/stores';
import { idsIn } from '#/filters/frame/chosen';
import { AnimatedDropDown } from '#/filters/titles/AnimatedDropDown';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { DropDownMenu } from '#/ui/dialogs/DropDownMenu';
import { useDropDown } from '#/ui/dialogs/useDropDown';
import { ChevronDown } from '#/ui/icons';
import { useLayer } from '#/ui/layers/useLayer';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Picture } from '#/ui/pictures/Picture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { CalendarGround } from '../CalendarGround';
import { ENTERED, From, logDirectly } from '../calendarLog';
import type { EventList } from '../events/entries';
import { useFollowFlow } from '../events/useFollowFlow';
import { ViewAllModal } from '../events/ViewAllModal';
import { CalendarKind } from '../records';
import { CalendarModel } from './CalendarModel';
import { DayEvents } from './DayEvents';
import { type Day, partsOf } from './days';
import { FoldingCalendar } from './FoldingCalendar';
import { SelectTypes } from './SelectTypes';
import { useReloadAfterFollows } from './useReloadAfterFollows';
import { ViewPills } from './ViewPills';
import { YearMonthPicker } from './YearMonthPicker';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    /** Any `tab`, also "0", opens the student's own calendar. */
    calendar: { tab?: string };
  }
}

const ENTRY_PICTURE = contentUrl('orv-app/calendar/icon-calendar-collection.png?t=2');

export const CalendarPage = observer(function CalendarPage({ route }: ScreenProps<'calendar'>) {
  // The initializer runs once, so the route's `tab` decides only the view in which the screen
  // starts.
  const [calendar] = useState(
    () =>
      new CalendarModel((route.params.tab ?? '') === '' ? CalendarKind.public : CalendarKind.own),
  );
  // `open` returns its own closing function, which React calls on unmount. That stops the reaction
  // to the user and logs the leaving.
  useEffect(() => calendar.open(), [calendar]);
  useReloadAfterFollows(calendar.reload);
  // Reading these fields while rendering is what subscribes the page to them. `act` and `addLog`
  // are bound by the model and work without it in front.
  const { query, types, isLogin, act, addLog } = calendar;
  // The heading names the shown month, which may differ from that of the selected day after a
  // folded swipe.
  const { year, month } = partsOf(query.shown);
  const isOwn = query.tab === CalendarKind.own;

  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const filter = useDropDown();
  const picker = useLayer();
  const viewAll = useLayer<EventList>();
  // A changed follow goes through `takeFollow` straight into the loaded events, so the card
  // changes without waiting for a reload. A guest is sent to the login screen instead.
  const follow = useFollowFlow(types, {
    addLog,
    logsFirst: true,
    onGuest: () => newRouteTo('login'),
    onChange: calendar.takeFollow,
  });

  // The view changes for a guest too, but with `isLogin` false the model sends no requests for it.
  // Once the login succeeds, the model's reaction to the user loads the view that is then open, so
  // nothing has to be repeated here.
  const switchView = (tab: number) => {
    act({ kind: 'view', tab, isLogin });
    filter.close();
    if (tab === CalendarKind.own && !isLogin) stores.onePassStore.login();
  };
  // The drop-down is closed first, so that it does not stay open beneath the picker.
  const openPicker = () => {
    filter.close();
    picker.open();
  };
  // Takes the type ids as one string, such as `3,1`. An empty string lifts the filter, and the
  // model then asks for all types again.
  const confirmFilter = (type: string) => {
    act({ kind: 'filter', type });
    filter.close();
  };
  // `act` keeps its identity, so this callback does too and the calendar gets the same function on
  // each render. The list returns to its top because the cards of the new day begin there, however
  // far the last day was scrolled.
  const onDayPress = useCallback(
    (day: Day) => {
      act({ kind: 'press', day });
      list.current?.scrollTo({ y: 0, animated: true });
    },
    [act],
  );
  // Kept stable for the same reason as `onDayPress`.
  const fold = useCallback((isExpanded: boolean) => act({ kind: 'fold', isExpanded }), [act]);
  // Writes two records, one for the sheet being entered and one for the button that opened it,
  // both with the type of the list. The sheet gets a shallow copy, so opening the same list twice
  // passes a new object each time.
  const openAll = (events: EventList) => {
    addLog({ from: From.viewAllSheet, ...ENTERED, event_type: events.type });
    viewAll.open({ ...events });
    addLog({ from: From.viewAll, event_type: events.type });
  };
  // A guest gets the login, and neither the log entry nor the navigation happens; the button has
  // to be pressed again afterwards. The entry is logged under the own calendar, the only view that
  // shows this button.
  const openFollowed = () => {
    if (!isLogin) return stores.onePassStore.login();
    logDirectly(CalendarKind.own, { from: From.followedEntry, log_type: 1 });
    newRouteTo('calendarlist');
  };

  // `isOwn` controls the floating entry and the extra space under the cards together, as one is
  // needed only with the other. The sheet's `update` is `getList` alone: it fetches the events
  // again, and the types if they are missing, but not the marks.
  return (
    <CalendarGround title="日历">
      <ViewPills tab={query.tab} onPress={switchView} />
      <View style={styles.bar}>
        <Touchable onPress={openPicker} style={styles.month}>
          <Text style={styles.monthText}>{`${year}年${month}月`}</Text>
          <ChevronDown size={14} strokeWidth={2.5} color={colors.title} />
        </Touchable>
        <AnimatedDropDown
          title="筛选"
          name={query.type && `筛选(${idsIn(query.type).length})`}
          index={1}
          curTab={1}
          type={2}
          show={filter.isShown}
          onPress={filter.changePopup}
          style={styles.filter}
        />
      </View>
      <View style={styles.body}>
        <FoldingCalendar
          place={query}
          marks={calendar.marks}
          onDayPress={onDayPress}
          onSwipe={(day) => act({ kind: 'swipe', day })}
          onFold={fold}
        />
        <ScrollView
          ref={list}
          style={styles.list}
          contentContainerStyle={[styles.cards, isOwn && styles.clearOfEntry]}
        >
          <DayEvents calendar={calendar} onOpen={openAll} onFollow={follow.toggle} />
          <BottomSafeSpacer backgroundColor="transparent" />
        </ScrollView>
        {isOwn && (
          <Touchable aria-label="已关注专业" onPress={openFollowed} style={styles.entry}>
            <Picture source={ENTRY_PICTURE} style={styles.entryPicture} />
          </Touchable>
        )}
        <DropDownMenu menu={filter} translateY={0}>
          <SelectTypes
            types={types}
            selected={query.type}
            close={filter.close}
            confirm={confirmFilter}
          />
        </DropDownMenu>
      </View>
      <YearMonthPicker
        layer={picker}
        defaultDate={query.selected}
        onConfirm={(day) => act({ kind: 'pick', day })}
      />
      <ViewAllModal
        layer={viewAll}
        options={types}
        current={query.selected}
        addLog={addLog}
        update={calendar.getList}
      />
      {follow.dialog}
    </CalendarGround>
  );
});

/**
 * `body` takes the height left below the bar and clips what reaches beyond it; the entry is
 * positioned against it and so stays put while the cards scroll. `flexGrow` on `cards` makes the
 * content at least as high as the list, so a day with few or no events still fills it.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', justifyContent: 'space-between', height: 48, paddingHorizontal: 16 },
  month: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  monthText: { fontSize: 17, lineHeight: 24, fontWeight: '600', color: colors.title },
  filter: { flexGrow: 0, paddingLeft: 24 },
  body: { flex: 1, overflow: 'hidden' },
  list: { marginTop: 10 },
  cards: { flexGrow: 1 },
  // The entry lies over the rows' buttons: the last of them must be able to scroll past it.
  clearOfEntry: { paddingBottom: 240 },
  entry: { position: 'absolute', right: 0, bottom: 150 },
  entryPicture: { width: 106, height: 102 },
});
