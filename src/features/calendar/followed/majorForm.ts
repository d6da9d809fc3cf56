/*
 * Holds the state of the form for adding a programme as plain data, with pure functions to change
 * and read it. `changeForm` answers each change with a new form, and the other functions derive
 * the suggestions, the loading status and the final result from that. Typed texts and picked ids
 * are kept apart, so the rules here decide how long a pick outlives further typing.
 */
import type { LoadingStatus } from '#/ui/loading/LoadingView';

export type School = { id: number; univ_name?: string | null };
export type Programme = { id: number; major_cname?: string | null };

export type MajorForm = {
  univName: string;
  univId?: number;
  majorName: string;
  picked?: Programme;
  /** Of the school that was picked last. Missing until they are known, null after a refusal. */
  programmes?: readonly Programme[] | null;
};

type Change =
  | { kind: 'typeSchool' | 'typeProgramme'; text: string }
  | { kind: 'pickSchool'; school: School }
  | { kind: 'pickProgramme'; programme: Programme }
  | { kind: 'programmes'; programmes?: readonly Programme[] | null };

export const EMPTY_FORM: MajorForm = { univName: '', majorName: '' };

export function changeForm(form: MajorForm, change: Change): MajorForm {
  switch (change.kind) {
    case 'typeSchool': {
      // Only the lengths are compared. Going from 牛津大学 to 牛津大, 4 characters to 3, drops the
      // school; a longer or equally long text keeps it.
      const hasDeleted = change.text.length < form.univName.length;
      return { ...form, univName: change.text, univId: hasDeleted ? undefined : form.univId };
    }
    case 'pickSchool':
      // Built on the empty form, so the programme text, the pick and the last school's programmes
      // all go. The missing `programmes` then reads as loading.
      return { ...EMPTY_FORM, univName: change.school.univ_name ?? '', univId: change.school.id };
    case 'programmes':
      return { ...form, programmes: change.programmes };
    case 'typeProgramme':
      // `picked` stays here. `readForm` compares its name with the text, so typing the full name
      // again makes the pick count once more.
      return { ...form, majorName: change.text };
    case 'pickProgramme':
      return { ...form, majorName: change.programme.major_cname ?? '', picked: change.programme };
  }
}

/**
 * A case-sensitive search within the name. Before anything is typed each named programme matches;
 * one without a name never does.
 */
export const matchingProgrammes = ({ programmes, majorName }: MajorForm) =>
  programmes?.filter(({ major_cname }) => major_cname?.includes(majorName)) ?? [];

/** Without a school there is nothing to load. */
export function programmesStatus({ univId, programmes }: MajorForm): LoadingStatus | undefined {
  if (univId === undefined) return undefined;
  if (programmes === undefined) return 'loading';
  // An empty array is truthy, so a school without programmes counts as a success and only null as
  // an error.
  return programmes ? 'success' : 'error';
}

export type AddedMajor = { major_id: number; univ_id: number };

/** What 确定 follows, or what is missing. A pick counts only while the field still reads its name. */
export function readForm({
  univId,
  picked,
  majorName,
}: MajorForm): AddedMajor | { problem: string } {
  if (univId === undefined) return { problem: '请先选择学校' };
  if (!picked || picked.major_cname !== majorName) return { problem: '请先选择专业' };
  return { major_id: picked.id, univ_id: univId };
}
