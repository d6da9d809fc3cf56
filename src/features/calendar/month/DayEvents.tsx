/*
 * Lists the selected day's events as cards, inside a view that follows the calendar's loading
 * status. It holds no state and reads the model while rendering, so `observer` draws it again when
 * observable values it has read change. Opening and following go to the caller through the two
 * handlers, which are spread onto the cards unchanged.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { LoadingView } from '#/ui/loading/LoadingView';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { CardItem } from '../events/CardItem';
import type { EventList } from '../events/entries';
import type { FollowTarget } from '../events/toggleFollow';
import { EVENT_KEYS } from '../records';
import type { CalendarModel } from './CalendarModel';

type Props = {
  calendar: CalendarModel;
  onOpen: (list: EventList) => void;
  onFollow: (target: FollowTarget) => void;
};

/** One card for each type that has events on the selected day, or what stands in their place. */
export const DayEvents = observer(function DayEvents({ calendar, ...handlers }: Props) {
  // A type's id is its place in `EVENT_KEYS` plus one: 'competition' at index 5 gives 6, the value
  // of `COMPETITION`. Reordering the keys would mislabel the lists. A key without events still
  // gets a card, with an empty list.
  return (
    <LoadingView loadingStatus={calendar.status} failureTop={24} onRefresh={calendar.refresh}>
      {EVENT_KEYS.map((key, index) => (
        <CardItem
          key={key}
          list={{ type: index + 1, entries: calendar.events[key] ?? [] }}
          options={calendar.types}
          tab={calendar.query.tab}
          {...handlers}
        />
      ))}
      {calendar.isEmpty && (
        <View style={styles.empty}>
          <SizedPicture source="mobile/default/my-answer-kong.png" width={152} height={128} />
          <Text style={styles.emptyText}>当前日期暂无数据</Text>
        </View>
      )}
    </LoadingView>
  );
});

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: 8, paddingTop: 48 },
  emptyText: { fontSize: 14, lineHeight: 20, color: colors.faint },
});
