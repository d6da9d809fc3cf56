/*
 * Holds what the form and the result have in common: the types of their addresses, the share
 * texts, and the way between a query and text. `studentIn` and `queryIn` read loose parameters,
 * while `joined` and `loggedPage` write a query out for the logs.
 */
import type { Id } from '#/api/catalogue/Id';
import { contentUrl } from '#/core/addresses/contentUrl';
import { isRecord } from '#/core/values/isRecord';
import type { ListQuery } from '#/navigation/listResult';

export type TargetDirection = ListQuery['target'][number];

/** `ids` names the form's directions; the result gets them whole, as JSON in `target`. */
export type PickSchoolListParams = Partial<
  Record<'ids' | 'score' | 'college_id' | 'college_name' | 'major_id' | 'major_name', Id> & {
    target: unknown;
  }
>;

/**
 * Adds both routes to the app's `RouteParams`, so that `ScreenProps<'list'>` knows its parameters.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    list: PickSchoolListParams;
    listresult: PickSchoolListParams;
  }
}

export const SHARE = {
  shareText: '30秒快速查询英澳院校申请要求！',
  shareIcon: contentUrl('orv-mp-taro/pickschoollist/detail/list-share-img-1.png'),
};

export const joined = (
  target: readonly TargetDirection[],
  field: keyof TargetDirection,
  between = ',',
) => target.map((direction) => direction[field]).join(between);

/**
 * The `??` keeps a missing value from becoming the text 'undefined'; a 0 stays '0'.
 */
export const studentIn = ({ score, college_id, college_name }: PickSchoolListParams) => ({
  score: String(score ?? ''),
  college_id: String(college_id ?? ''),
  college_name: String(college_name ?? ''),
});

/**
 * The loose `!=` refuses undefined as well as null, but lets an id of 0 through.
 */
const isDirection = (entry: unknown): entry is TargetDirection =>
  isRecord(entry) && entry.id != null;

/** The query of a result's address. Without directions there is none. */
export function queryIn(params: PickSchoolListParams): ListQuery | undefined {
  try {
    // Only text is parsed; a target that is already an array is taken as it is.
    const target: unknown =
      typeof params.target === 'string' ? JSON.parse(params.target) : params.target;
    // One unreadable entry refuses the whole target, not just itself.
    const isReadable = Array.isArray(target) && target.length > 0 && target.every(isDirection);
    return isReadable ? { ...studentIn(params), target } : undefined;
  } catch {
    // `JSON.parse` throws on broken text such as '{', which thus counts as no query.
    return undefined;
  }
}

/** A page with its query, as the tool's logs write it. */
export const loggedPage = (route: string, { score, college_id, target }: ListQuery) =>
  `pathar://${route}?score=${score}&college_id=${college_id}&major_cate_small=${joined(target, 'id')}`;
