/*
 * Shows the programmes a student follows, grouped by school and loaded page by page, and lets the
 * student add one, change its followed types or drop it. Each of these changes starts in its own
 * layer and ends in `reload`, which announces the change to the rest of the app and fetches the
 * list again, and each is logged. The type options that the editing dialog offers are requested
 * beside the list's pages and kept once they have come.
 */
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { api } from '#/api/catalogue';
import { events } from '#/core/state/events';
import { ModalAlert, type Question } from '#/ui/dialogs/ModalAlert';
import { Plus } from '#/ui/icons';
import { useLayer } from '#/ui/layers/useLayer';
import { PagedList } from '#/ui/lists/PagedList';
import { usePagedList } from '#/ui/lists/usePagedList';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { CalendarGround } from '../CalendarGround';
import { ENTERED, From, type LogEntry, logDirectly } from '../calendarLog';
import { FollowTypesModal } from '../events/FollowTypesModal';
import type { TypesQuestion } from '../events/typesQuestion';
import { isAccepted } from '../isAccepted';
import {
  type CalendarEventType,
  type CalendarFollowedSchool,
  CalendarKind,
  type FollowedProgramme,
  PROGRAMME_TYPES,
} from '../records';
import { AddMajorModal } from './AddMajorModal';
import type { AddedMajor } from './majorForm';
import { followedTypes, UnivMajorItem } from './UnivMajorItem';

declare module '#/core/state/events' {
  interface AppEvents {
    /** A programme is now followed in the calendar, for other types, or no longer. */
    calendarFollowsChange: undefined;
  }
}

const log = (entry: LogEntry) => logDirectly(CalendarKind.followedList, entry);

export function CalendarList() {
  const [options, setOptions] = useState<CalendarEventType[]>([]);
  // Called with each page and again when the editor opens, so options that were refused once are
  // asked for again. As soon as there are some, it returns without a request.
  const getOptions = async () => {
    if (options.length > 0) return;
    const { code, data } = await api.getCalendarTypes<CalendarEventType[]>();
    if (code === 0) setOptions(data ?? []);
  };
  const list = usePagedList<CalendarFollowedSchool>(
    'followed',
    (page) => {
      // Not awaited: the rows do not need the options, so the page is not held up by them.
      void getOptions();
      return api.getCalendarList({ page, page_size: 10 });
    },
    { quiet: true },
  );
  useEffect(() => log({ from: From.screen, ...ENTERED }), []);

  const adding = useLayer();
  const editing = useLayer<TypesQuestion>();
  const removing = useLayer<Question>();
  // Ids of the programmes whose removal is under way. The Set is changed in place, so it stays the
  // same instance through all renders and a change to it draws nothing anew.
  const [beingRemoved] = useState(() => new Set<number>());

  // The event is for listeners elsewhere. This list does not subscribe to it and has to fetch its
  // own rows.
  const reload = () => {
    events.emit('calendarFollowsChange');
    void list.reload();
  };
  const onAdded = ({ major_id, univ_id }: AddedMajor) => {
    log({ from: From.follow, event_type: PROGRAMME_TYPES, major_id, univ_col_id: univ_id });
    reload();
  };
  // The school's `univ_col_id` is handed in from the row, because only the log needs it. The
  // dialog gets the followed types as joined ids: types 1 and 3 become `1,3`.
  const edit = (programme: FollowedProgramme, univ_col_id: number) => {
    void getOptions();
    const { major_id } = programme;
    editing.open({
      major_id,
      defaultIds: [],
      ids: followedTypes(programme)
        .map(({ id }) => id)
        .join(','),
      // Runs later, with the types the dialog hands back, which is why the ids are kept in this
      // closure.
      report: (event_type) => {
        log({ from: From.editTypes, event_type, major_id, univ_col_id });
        reload();
      },
    });
  };
  const unFollow = async ({ major_id }: FollowedProgramme, univ_col_id: number) => {
    // A second confirmation for the same programme is ignored while the first is being answered;
    // other programmes can be removed meanwhile.
    if (beingRemoved.has(major_id)) return;
    beingRemoved.add(major_id);
    const isRemoved = await isAccepted(api.cancelCalendarFollow({ major_id, type: '' }));
    // Released before the result is looked at, so that a refused removal can be tried again.
    beingRemoved.delete(major_id);
    // `isAccepted` has already told the student of a refusal. It also gives false when the session
    // has changed meanwhile, and then neither the reload nor the log entry belongs to the present
    // student.
    if (!isRemoved) return;
    reload();
    log({ from: From.unfollow, event_type: PROGRAMME_TYPES, major_id, univ_col_id });
  };

  return (
    <CalendarGround title="已关注专业">
      <Touchable onPress={() => adding.open()} style={styles.add}>
        <Plus size={16} color={colors.brand} />
        <Text style={styles.addText}>添加专业</Text>
      </Touchable>
      <PagedList
        list={list}
        keyOf={({ id }) => id}
        failureTop={120}
        empty={null}
        foot={{ backgroundColor: 'transparent' }}
        onEndReachedThreshold={0.5}
        renderItem={({ item }) => (
          <UnivMajorItem
            data={item}
            editMajor={(programme) => edit(programme, item.univ_col_id)}
            onRemove={(programme) =>
              removing.open({ onConfirm: () => unFollow(programme, item.univ_col_id) })
            }
          />
        )}
      />
      <AddMajorModal layer={adding} onConfirm={onAdded} />
      <FollowTypesModal layer={editing} options={options} title="编辑专业相关数据" />
      <ModalAlert
        layer={removing}
        title="提示"
        content="确定不再关注该专业下所有类型的相关数据吗？"
      />
    </CalendarGround>
  );
}

const styles = StyleSheet.create({
  add: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 4,
    height: 44,
    margin: 12,
    borderWidth: 1,
    borderStyle: 'dotted',
    borderColor: colors.brand,
    borderRadius: radii.m,
    backgroundColor: '#FFFFFF99',
  },
  addText: { fontSize: 15, fontWeight: '500', color: colors.brand },
});
