/*
 * Joins the form's reducer to the stored record, the pickers and the save. The record and the
 * picks enter as changes; submit checks the form and then sends it. After a save the student
 * leaves the page or goes on to an address built from the saved fields.
 */
import { useEffect, useReducer } from 'react';
import { matchesAddress } from '#/account/study/matchesAddress';
import { ClickTypes } from '#/api/analytics';
import { api } from '#/api/catalogue';
import { events } from '#/core/state/events';
import { watchSession } from '#/core/state/inThisSession';
import { useUserStore } from '#/core/state/useStores';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { newRouteTo } from '#/navigation/newRouteTo';
import { useSchoolMajorPick } from '#/navigation/schoolMajorPick';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { useWhenOnTop } from '#/ui/page/useWhenOnTop';
import { sayNotLoaded } from '../notices';
import { useOwnRecord } from '../useOwnRecord';
import {
  changeStudy,
  type DashboardAnswer,
  EMPTY_STUDY,
  studyFields,
  studyProblem,
} from './studyForm';

const REST_AFTER_SAVE = 1000;

/** One student's study preferences, from the stored record to their save. For use in an observer. */
export function useStudyForm(isReport: boolean, post: PostRecord) {
  const [form, change] = useReducer(changeStudy, EMPTY_STUDY);
  useSchoolMajorPick((pick) => change({ kind: 'pick', pick }));

  const token = useUserStore().info?.token;
  const stored = useOwnRecord(async () => {
    // Null stands for failure. A success without data becomes an empty record, which is truthy and
    // so still allows submitting.
    if (!token) return null;
    const { code, data } = await api.getMydashboard<DashboardAnswer>();
    return code === 0 ? (data ?? {}) : null;
  });
  const answer = stored.value;
  useEffect(() => answer && change({ kind: 'record', answer }), [answer]);

  const whenOnTop = useWhenOnTop();
  const { submit: save } = useSubmit(async (leave) => {
    const fields = studyFields(form, isReport);
    // Begun before the request, so an answer that outlives the session triggers no event or
    // navigation.
    const isSameStudent = watchSession();
    const { code, message } = await api.savePreference(fields);
    if (code !== 0) {
      toast.text(message);
    } else if (isSameStudent()) {
      events.emit('RefreshMe');
      post({ button_id: ClickTypes.PerenceBeforeSubmit });
      if (isReport) {
        leave();
      } else {
        const address = await matchesAddress(fields);
        // Checked again, because the student may have changed while the address was awaited.
        whenOnTop(() => isSameStudent() && newRouteTo(address, false));
      }
    }
    // Holds the submission open a second longer, after a refusal too.
    await clock.sleep(REST_AFTER_SAVE);
  });

  const submit = () => {
    if (!token) return toast.info('请登录');
    // Saving before the record is read could overwrite stored values with blanks.
    if (!answer) return sayNotLoaded();
    const problem = studyProblem(form, isReport);
    return problem ? toast.info(problem) : void save();
  };

  // Without a token the read yields null too, but then the form is shown and submit asks for a
  // login.
  const hasFailed = Boolean(token) && stored.status === 'error';
  return { form, change, answer, hasFailed, reload: stored.reload, submit };
}
