import { useEffect, useMemo, useState } from 'react';
import { api } from '#/api/catalogue';
import { dataOf } from '#/api/dataOf';
import type { Information } from '#/cards/detail/records';
import { majorCache } from '../majorCache';
import type { MajorCourseData, MajorInfo } from '../records';

export type ProgrammeExtras = {
  information?: Information | null;
  /** Undefined while it is on its way, null when it has failed. */
  courses?: MajorCourseData | null;
};

/** What is asked for once the record is there. A failure only leaves its sections away. */
export function useProgrammeExtras(id: string, info: MajorInfo | null): ProgrammeExtras {
  const [information, setInformation] = useState<Information | null>();
  const [courses, setCourses] = useState<MajorCourseData | null>();

  useEffect(() => {
    if (!info) return;
    void majorCache.courseList(id).then(({ data }) => setCourses(data));
    if (!info.school?.id) return;
    void api
      .getUnivVideoV2<Information>(info.school.id, id, 2)
      .then((answer) => setInformation(dataOf(answer)));
  }, [id, info]);

  return useMemo(() => ({ information, courses }), [information, courses]);
}
