import { appConfig, type MajorClassGroup } from '#/api/appConfig';
import { stores } from '#/core/state/stores';
import { addressTo } from '#/navigation/addressTo';

type Direction = MajorClassGroup['children'][number];

/** A school-list query: what the student has and the directions that it is asked for. */
export type ListQuery = {
  score: string;
  college_id: number | string;
  college_name: string;
  target: (Direction & { parentId: number })[];
};

const NO_COLLEGE = [0, -1];
const LOWEST_SCORE = 10;

/** The address of a query's answer. */
export function buildListResultUrl({ target, ...student }: ListQuery): string {
  const major_id = target.map(({ id }) => id).join(',');
  const major_name = target.map(({ name }) => name).join(',');
  return addressTo('listresult', { ...student, target, major_id, major_name });
}

/** Both forms of the answer are in use. */
const groupsOf = (data: MajorClassGroup[] | { list?: MajorClassGroup[] } | null) =>
  (Array.isArray(data) ? data : data?.list) ?? [];

/** The directions with these ids, in the order of their table. */
export async function getListTargetByIds(ids: number[]): Promise<ListQuery['target']> {
  const { code, data } = await appConfig.categoryClass();
  if (code !== 0) return [];
  return groupsOf(data).flatMap(({ id: parentId, children }) =>
    (children ?? [])
      .filter(({ id }) => ids.includes(Number(id)))
      .map((direction) => ({ ...direction, parentId })),
  );
}

/** The query that the student's board answers already. Without one the form asks. */
export async function getListResultRouteData(): Promise<ListQuery | undefined> {
  const { code, data } = await stores.userStore.getMydashboard();
  if (code !== 0) return undefined;
  const board = data?.data ?? stores.userStore.mydashboard;
  if (!board || Number(board.is_abroad) === 1) return undefined;
  // The server writes the ids as one text, the store as a list.
  const directions = String(board.id_clss ?? '')
    .split(',')
    .map(Number)
    .filter(Boolean);
  const college_id = Number(board.college_id) || 0;
  const score = board.gpa ?? '';
  const isComplete =
    directions.length > 0 && !NO_COLLEGE.includes(college_id) && Number(score) >= LOWEST_SCORE;
  if (!isComplete) return undefined;
  const target = await getListTargetByIds(directions);
  if (target.length === 0) return undefined;
  return { score, college_id, college_name: board.college_name ?? '', target };
}
