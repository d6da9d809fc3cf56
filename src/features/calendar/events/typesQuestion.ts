import { api } from '#/api/catalogue';
import { holds, idsIn } from '#/filters/frame/chosen';
import { isAccepted } from '../isAccepted';
import { PROGRAMME_TYPES } from '../records';

/** For which types shall a programme be followed? */
export type TypesQuestion = {
  major_id: number;
  /** Ticked and locked. */
  defaultIds: readonly number[];
  /** Ticked, but free. */
  ids?: string;
  /** Once the server has taken the selection. */
  report: (selection: string) => void;
};

export const firstSelection = ({ defaultIds, ids }: TypesQuestion) =>
  [...defaultIds, ...idsIn(ids).filter((id) => !holds(defaultIds, id))].join(',');

/** The server replaces the programme's whole set of types, and knows no empty one. */
export async function saveSelection({ major_id, report }: TypesQuestion, selection: string) {
  const request = selection
    ? api.addCalendarFollow({ type: selection, major_id })
    : api.cancelCalendarFollow({ major_id, type: PROGRAMME_TYPES });
  if (await isAccepted(request)) report(selection);
}
