/*
 * Pairs each server path with the fields sent to it and hands both to `post`, returning what that
 * gives. Nothing is kept between calls, so no method depends on another having run. The type
 * parameter is the caller's own statement of the answer's shape; nothing here checks it.
 */
import { post } from '#/api/client/post';
import type { Fields } from '#/api/types';
import type { Id } from './Id';

/** Background enhancement, competitions and internships. */
export const enhancement = {
  getBtTabList: <T>() => post<T>('bt/fmajors'),
  // The page and its size are fixed, so a caller can't ask for anything past the first 1000
  // entries.
  getBtList: <T>(major_direct: Id) =>
    post<T>('bt/findex', { major_direct, page: 1, page_size: 1000 }),
  getBtCase: <T>(major_direct: Id) => post<T>('bt/fcases', { major_direct }),
  getResearchList: <T>() => post<T>('bt/researchList'),
  getResearchDetail: <T>(id: Id) => post<T>('bt/research', { id }),
  getBtMentorList: <T>(fields: Fields = {}) => post<T>('bt/mentorlistfront', fields),
  getBtMentorDetail: <T>(id: Id) => post<T>('bt/mentor', { id }),
  askcount: <T>(id: Id) => post<T>('bt/askcount', { id }),
  getAdvsOnAdisver: <T>(channel = 898, page = 1096, positions = 1097) =>
    post<T>('advertise/getadvs', { channel, page, positions }),

  getRaceType: <T>() => post<T>('competition/app/allClasses'),
  getRacelevel: <T>() => post<T>('competition/app/searchoption'),
  // A filter that is null stays in the body as null. `getRaceList(null, null, null, null, null,
  // 1)` asks for page 1 with 20 entries and an empty keyword.
  getRaceList: <T>(
    level: number | null,
    team: number | null,
    classes: number | null,
    sub_classes: number | null,
    join_status: number | null,
    page: number,
    per_page = 20,
    keyword = '',
  ) =>
    post<T>('competition/app/lists', {
      level,
      team,
      classes,
      sub_classes,
      join_status,
      page,
      per_page,
      keyword,
    }),
  getRaceDetail: <T>(id_compete: Id) => post<T>('competition/app/view', { id_compete }),
  getIntershipList: <T>(fields: Fields = {}) => post<T>('internship/list', fields),
  getInternshipOptions: <T>() => post<T>('internship/selectList'),
  getInternshipDetail: <T>(id: Id) => post<T>('internship/show', { id }),
};
