/*
 * Runs the searches behind the school and major inputs and decides which drop-down is open. Focus,
 * or a pause in typing, starts a search; its answer fills a list and opens it, unless something
 * newer has happened meanwhile. Picking a school changes the board and, shortly after, searches
 * that school's majors and focuses their input. A counter, a focus flag and the pending timer's
 * cancel function sit in one ref object, shared by the handlers of every render.
 */
import { type ComponentRef, useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import type { HomeSchool } from '#/account/school/HomeSchool';
import type { Dashboard } from '#/account/types';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import type { PickedMajor } from '#/navigation/schoolMajorPick';
import { useDebounce } from '#/ui/scroll/useDebounce';
import { collegeTypeOf } from '../collegeTypes';
import { type BoardChange, hasPickedSchool, isChosenSchool } from './boardForm';

const TYPING_PAUSE = 600;
const MAJORS_FOLLOW = 300;

type DropDown = 'type' | 'schools' | 'majors';

/** The three lists that drop down in the board's background; one at most is open. */
export function useSuggestions(board: Dashboard, change: (change: BoardChange) => void) {
  const [open, setOpen] = useState<DropDown>();
  const [schools, setSchools] = useState<HomeSchool[]>([]);
  const [majors, setMajors] = useState<PickedMajor[]>([]);
  const schoolInput = useRef<ComponentRef<typeof TextInput>>(null);
  const majorInput = useRef<ComponentRef<typeof TextInput>>(null);
  // Lives in a ref because handlers from older renders must see the newest values, and changing
  // them needs no new render. `cancel` starts as a no-op, so it can be called without a check.
  const run = useRef({ search: 0, isFocusedByCode: false, cancel: () => {} }).current;
  useEffect(() => () => run.cancel(), [run]);
  const isAbroad = collegeTypeOf(board.is_abroad) === 1;

  /** Whatever the student does next also drops the search that is on its way. */
  const show = (list?: DropDown) => {
    // If this makes the counter 5, the returned function is true while it stays 5; the next call
    // makes it 6, and the older answer is ignored.
    run.search += 1;
    run.cancel();
    setOpen(list);
    const { search } = run;
    return () => search === run.search;
  };

  async function handleCollegeOnFocus() {
    const isNewest = show();
    if (!board.college_name) return;
    // The search counts its types from 1: `is_abroad` 0 is sent as 1, and 1 as 2.
    const { code, data } = await api.getCollegeListOrder<HomeSchool[]>({
      keyword: board.college_name,
      college_type: isAbroad ? 2 : 1,
    });
    if (code !== 0 || !isNewest()) return;
    // An empty result is stored and opened as well, so that the list can say nothing was found.
    setSchools(Array.isArray(data) ? data : []);
    setOpen('schools');
  }

  // The id is passed in after a pick because the delayed call still sees the board from before it,
  // with the old school and the old major's name.
  async function handleMajorOnFocus(schoolId?: Id) {
    const isNewest = show();
    if (isAbroad) return;
    if (schoolId === undefined && !hasPickedSchool(board)) return toast.error('请先选择本科院校');
    const { code, data } = await api.collegeMajors<PickedMajor[]>({
      keyword: schoolId === undefined ? board.major_name : '',
      college_id: schoolId ?? board.college_id,
    });
    if (code !== 0 || !isNewest()) return;
    // Raised only if the input is there and unfocused, since only then does `focus()` fire the
    // handler that lowers it. Raised otherwise, it would swallow the student's next real focus.
    run.isFocusedByCode = majorInput.current?.isFocused() === false;
    majorInput.current?.focus();
    setMajors(Array.isArray(data) ? data : []);
    setOpen('majors');
  }

  // Typing is counted, since a pick and the stored record change the names too.
  const [typed, setTyped] = useState({ schoolText: 0, majorText: 0 });
  // The count is 0 on mount, so nothing is searched before the first keystroke; an input left
  // during the pause isn't searched either.
  useDebounce(
    () => typed.schoolText > 0 && schoolInput.current?.isFocused() && handleCollegeOnFocus(),
    TYPING_PAUSE,
    [typed.schoolText],
  );
  useDebounce(
    () => typed.majorText > 0 && majorInput.current?.isFocused() && handleMajorOnFocus(),
    TYPING_PAUSE,
    [typed.majorText],
  );
  const type = (kind: keyof typeof typed) => (text: string) => {
    // Outdates a running search at once, not only after the pause, so matches for the former text
    // can't appear under the new one.
    run.search += 1;
    change({ kind, text });
    setTyped({ ...typed, [kind]: typed[kind] + 1 });
  };

  return {
    open,
    schools,
    majors,
    show,
    schoolBox: {
      ref: schoolInput,
      value: board.college_name,
      onChangeText: type('schoolText'),
      onFocus: () => void handleCollegeOnFocus(),
    },
    majorBox: {
      ref: majorInput,
      value: board.major_name,
      onChangeText: type('majorText'),
      onFocus() {
        if (run.isFocusedByCode) run.isFocusedByCode = false;
        else void handleMajorOnFocus();
      },
    },
    selectCollege(school: HomeSchool) {
      // Comes first because it cancels the earlier timer; the new one is stored below, where the
      // next `show` can stop it.
      show();
      schoolInput.current?.blur();
      if (isChosenSchool(board, school)) return;
      change({ kind: 'school', school });
      run.cancel = clock.after(MAJORS_FOLLOW, () => void handleMajorOnFocus(school.id));
    },
    selectMajor(major: PickedMajor) {
      show();
      majorInput.current?.blur();
      change({ kind: 'major', major });
    },
  };
}
