/*
 * Joins one form object to the screen around it: picks flow into the form, its values go out as
 * picker parameters, and a successful submit leads on to the result.
 */
import { useState } from 'react';
import type { Id } from '#/api/catalogue/Id';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import {
  openMajorPicker,
  openSchoolPicker,
  useSchoolMajorPick,
} from '#/navigation/schoolMajorPick';
import { useWhenOnTop } from '#/ui/page/useWhenOnTop';
import { usePressGuard } from '#/ui/usePressGuard';
import { NO_FEES, ReportForm } from './ReportForm';

type Options = {
  missingGpa: string;
  /** Tells the result which form to lead back to. */
  from?: 'plan';
  onSchoolPicker?: (schoolId: string) => void;
  onReport: (eval_id: Id) => void;
};

/** What both report forms do: the two pickers, and the way to the result. */
export function useReportForm({ missingGpa, from, onSchoolPicker, onReport }: Options) {
  // The initializer runs once per mount, so a later `missingGpa` doesn't reach the form.
  const [form] = useState(() => new ReportForm(missingGpa));
  useSchoolMajorPick(form.takePick);
  const whenOnTop = useWhenOnTop();

  const toPickSchool = () => {
    const { cust_school_name: college_name, cust_school_id: college_id } = form.values;
    onSchoolPicker?.(college_id);
    openSchoolPicker('searchschoolmajors', { college_name, college_id });
  };
  // Without a school name, a press on the major leads to the school picker instead.
  const toPickMajor = () => {
    const { cust_school_name, cust_school_id: college_id, cust_major_name } = form.values;
    if (cust_school_name) openMajorPicker('searchschoolmajors', { college_id, cust_major_name });
    else toPickSchool();
  };
  const submit = usePressGuard(async () => {
    const eval_id = await form.generate();
    // No id means refused, failed, already running or another session, so nothing may follow.
    if (!eval_id) return;
    // Called as soon as there is an id; only the navigation goes through `whenOnTop`.
    onReport(eval_id);
    const report = addressTo('aipickschoolv2result', { from, eval_id, ...NO_FEES });
    whenOnTop(() => newRouteTo(report));
  });

  return { form, toPickSchool, toPickMajor, submit };
}
