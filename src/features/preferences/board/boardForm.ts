/*
 * Holds the board form's rules as pure functions: how a change alters it, what keeps it from being
 * saved, and what is sent. A change is first turned into the fields it sets; these are added to
 * `own` and laid over the board, so that edits win over a record whenever it arrives. The check
 * and the conversion for sending read the resulting board only.
 */
import type { HomeSchool } from '#/account/school/HomeSchool';
import type { AreaOption, Dashboard } from '#/account/types';
import { holds } from '#/filters/frame/chosen';
import type { PickedMajor } from '#/navigation/schoolMajorPick';
import { type CollegeType, collegeTypeOf } from '../collegeTypes';
import type { Directions } from '../DirectionSheet';

/** The id beside a name that was typed, or that is missing. */
const NOT_PICKED = -1;
const NO_MAJOR = { major_name: '', major_id: NOT_PICKED };

/** `own` is what the student has set, which a record that comes late doesn't replace. */
export type BoardForm = { board: Dashboard; own: Partial<Dashboard> };

export type BoardChange =
  | { kind: 'record'; board: Dashboard }
  | { kind: 'type'; type: CollegeType }
  | { kind: 'schoolText'; text: string }
  | { kind: 'school'; school: HomeSchool }
  | { kind: 'majorText'; text: string }
  | { kind: 'major'; major: PickedMajor }
  | { kind: 'areas'; ticks: string; options: readonly AreaOption[] }
  | { kind: 'directions'; directions: Directions };

/** Type, school and major only make sense together: who sets one has set them all. */
function background(board: Dashboard, changes: Partial<Dashboard>): Partial<Dashboard> {
  // Takes the current values even where they weren't edited. If '南京' is typed before the record
  // comes, the major shown at that moment is kept too, and the record's major can't end up beside
  // another school.
  const { is_abroad, college_id, college_name, major_id, major_name } = board;
  return { is_abroad, college_id, college_name, major_id, major_name, ...changes };
}

function fieldsOf(board: Dashboard, change: BoardChange): Partial<Dashboard> {
  switch (change.kind) {
    case 'record':
      return {};
    case 'type':
      // Choosing the type already set keeps school and major; a real switch clears both.
      if (change.type === collegeTypeOf(board.is_abroad)) return {};
      return { is_abroad: change.type, college_name: '', college_id: NOT_PICKED, ...NO_MAJOR };
    case 'schoolText':
      // Typing undoes an earlier pick: the name no longer vouches for the id.
      return background(board, { college_name: change.text, college_id: NOT_PICKED });
    case 'school': {
      const { id, college_name } = change.school;
      // Picking school 6 while 6 is set keeps the major; picking another one clears it.
      if (isChosenSchool(board, change.school)) return {};
      return background(board, { college_name, college_id: Number(id), ...NO_MAJOR });
    }
    case 'majorText':
      return background(board, { major_name: change.text, major_id: NOT_PICKED });
    case 'major': {
      const { major_name, major_id } = change.major;
      return background(board, { major_name: major_name ?? '', major_id: Number(major_id) });
    }
    case 'areas': {
      // Filters the options rather than splitting the ticks, so the order is that of the options
      // and unknown ids fall out: '11,99,7' with options 7 and 11 gives [7, 11].
      const areas = change.options.filter(({ id }) => holds(change.ticks, id));
      return {
        intention_area: areas.map(({ id }) => id),
        intention_area_title: areas.map(({ name }) => name).join('/'),
      };
    }
    case 'directions':
      return change.directions;
  }
}

/**
 * Both sides are made numbers, so '6' and 6 are the same school.
 */
export const isChosenSchool = (board: Dashboard, { id }: HomeSchool) =>
  Number(id) === Number(board.college_id);

export function changeBoard(form: BoardForm, change: BoardChange): BoardForm {
  // `own` grows with each edit and is spread last, which is why a record can replace the whole
  // board beneath it without undoing anything.
  const own = { ...form.own, ...fieldsOf(form.board, change) };
  return { own, board: { ...(change.kind === 'record' ? change.board : form.board), ...own } };
}

/**
 * False for NOT_PICKED and 0, and for a missing id too, as NaN is not greater than 0.
 */
export const hasPickedSchool = ({ college_id }: Dashboard) => Number(college_id) > 0;

/** @param hasMatches the last search found schools, so that one of them is meant */
export function boardProblem(board: Dashboard, hasMatches: boolean): string | undefined {
  // A home school must be picked. A name abroad may stay as typed, but only if the search found
  // nothing to pick from.
  if (!collegeTypeOf(board.is_abroad)) {
    if (!hasPickedSchool(board)) return '请选择本科院校学院!';
  } else if (!board.college_name || (!hasPickedSchool(board) && hasMatches)) {
    return '请选择学校或填写学校名称!';
  }
  return board.intention_area.length === 0 ? '请选择至少一个意向地区' : undefined;
}

/** Whatever else the server has sent goes back to it. */
export function boardFields(board: Dashboard) {
  // The titles and `loaded` are not sent, and the id lists become comma strings again: [7, 11]
  // goes out as '7,11'.
  const { intention_area_title, id_clss_title, loaded, ...fields } = board;
  return {
    ...fields,
    intention_area: board.intention_area.join(','),
    id_clss: board.id_clss.join(','),
  };
}
