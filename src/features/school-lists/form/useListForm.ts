import { useEffect, useEffectEvent, useState } from 'react';
import { useSchoolField } from '#/account/school/useSchoolField';
import { latestOnly } from '#/core/time/latestOnly';
import { toast } from '#/core/toast/toast';
import type { ListQuery } from '#/navigation/listResult';
import type { LoadingStatus } from '#/ui/loading/LoadingView';
import { type PickSchoolListParams, studentIn } from '../listQuery';
import { checkQuery } from './checkQuery';
import { loadForm } from './loadForm';

/** The form's values: what the student has entered, over what was loaded, over what the address says. */
export function useListForm(params: PickSchoolListParams) {
  const [loaded, setLoaded] = useState<Awaited<ReturnType<typeof loadForm>>>();
  const [entered, setEntered] = useState<Partial<ListQuery>>({});
  const values: ListQuery = { ...studentIn(params), target: [], ...loaded?.values, ...entered };
  const field = useSchoolField(values.college_name);
  const enter = (change: Partial<ListQuery>) => setEntered((before) => ({ ...before, ...change }));

  const [ask] = useState(() => latestOnly(loadForm));
  const init = () => void ask(params).then((form) => form && setLoaded(form));
  const open = useEffectEvent(init);
  useEffect(() => open(), []);

  const status: LoadingStatus = loaded ? (loaded.counts ? 'success' : 'error') : 'loading';
  return {
    status,
    values,
    counts: loaded?.counts,
    field,
    enter,
    init,
    /** The query, with the college that is meant put into its field. What is lacking is told. */
    check() {
      const { query, problem, isAboutScore } = checkQuery(values, field);
      // The suggestions may lie over the score.
      if (query || isAboutScore) field.close();
      if (!query) return void toast.info(problem);
      enter({ college_id: query.college_id, college_name: query.college_name });
      return query;
    },
  };
}
