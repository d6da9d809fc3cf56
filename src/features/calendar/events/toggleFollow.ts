import { api } from '#/api/catalogue';
import { watchSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { isSet } from '#/core/values/isSet';
import { From, type LogEntry } from '../calendarLog';
import { isAccepted } from '../isAccepted';
import type { CalendarEvent, EventProgramme } from '../records';
import type { TypesQuestion } from './typesQuestion';

export type FollowTarget = { type: number; programme: EventProgramme; school: CalendarEvent };

/** What differs between a card and the sheet. */
export type FollowHost = {
  addLog: (entry: LogEntry) => void;
  /** An unfollow is recorded when it is tried, not when it has worked. */
  logsFirst: boolean;
  onGuest: () => void;
  onChange: (type: number, programmeId: number, isFollowed: boolean) => void;
};

/** The button of a programme's row: ends the follow of this one type, or asks which types to follow. */
export async function toggleFollow(
  { type, programme, school }: FollowTarget,
  { addLog, logsFirst, onGuest, onChange }: FollowHost,
  ask: (question: TypesQuestion) => void,
) {
  if (!stores.userStore.info?.token) return onGuest();
  const major_id = programme.id;
  const log = (from: number, event_type: number | string) =>
    addLog({ from, event_type, major_id, univ_col_id: school.college_id });

  if (isSet(programme.follow_status)) {
    if (logsFirst) log(From.unfollow, type);
    if (!(await isAccepted(api.cancelCalendarFollow({ major_id, type })))) return;
    if (!logsFirst) log(From.unfollow, type);
    return onChange(type, major_id, false);
  }

  const isCurrent = watchSession();
  const { code, data, message } = await api.getMajorEvents<{ event_ids?: number[] | null }>(
    major_id,
  );
  if (!isCurrent()) return;
  if (code !== 0) return toast.text(message);
  ask({
    major_id,
    defaultIds: [type, ...(data?.event_ids ?? [])],
    report: (selection) => {
      log(From.follow, selection);
      onChange(type, major_id, true);
    },
  });
}
