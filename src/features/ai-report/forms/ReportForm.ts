import { makeAutoObservable, observableRef } from 'mobx';
import { type GuestInfo, offerGuestInfo } from '#/account/profile/updateGuestInfo';
import { refusalOf } from '#/account/school/refusalOf';
import { aiPickApi } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { inThisSession, watchSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import type { SchoolMajorPick } from '#/navigation/schoolMajorPick';
import {
  type AiPickSchoolFormData,
  EMPTY_FORM,
  type FormParams,
  getAiPickSchoolInitData,
  hasAiPickSchoolRouteParams,
  normalizeValue,
} from './initData';

/** No form asks for them, but the server and the result expect the fields. */
export const NO_FEES = { edu_fee: '', edu_fee_min: '', edu_fee_max: '' };

const REST_AFTER_ANSWER = 1000;
const UNTOUCHED = { school: false, major: false, gpa: false };

const isLoggedIn = () => Boolean(stores.userStore.info?.token);

function schoolProblem({ cust_school_name, cust_school_id }: AiPickSchoolFormData) {
  if (!isLoggedIn()) return '请登录';
  if (!cust_school_name) return '请输入本科学校';
  return cust_school_id ? undefined : '请选择本科学校';
}

const majorProblem = ({ cust_major_id }: AiPickSchoolFormData) =>
  cust_major_id ? undefined : '请选择本科专业';

function gpaProblem({ cust_gpa }: AiPickSchoolFormData, whenMissing: string) {
  if (!cust_gpa) return whenMissing;
  return Number(cust_gpa) < 10 ? '请输入百分制成绩' : undefined;
}

const guestInfoOf = (values: AiPickSchoolFormData): GuestInfo => ({
  scence: 1,
  bachelor_school_id: values.cust_school_id,
  buniv_name: values.cust_school_name,
  bachelor_major_id: values.cust_major_id,
  bmajor_name: values.cust_major_name,
  gpa: values.cust_gpa,
});

/** The background from which a report is made, as one student fills it in. */
export class ReportForm {
  values = EMPTY_FORM;
  /** The stored profile at the last pre-fill. */
  snapshot = EMPTY_FORM;
  /** A report is being made, or has just been. */
  isLocked = false;
  /** What the student has set. The picker has checked it, and no pre-fill replaces it. */
  private touched = UNTOUCHED;
  private prefills = 0;
  private params?: FormParams;
  private readonly missingGpa: string;

  /** @param missingGpa what the form says when it has none */
  constructor(missingGpa: string) {
    this.missingGpa = missingGpa;
    makeAutoObservable<this, 'params'>(
      this,
      { values: observableRef, snapshot: observableRef, params: false },
      { autoBind: true },
    );
  }

  async prefill(params: FormParams): Promise<void> {
    const hasRouteData = hasAiPickSchoolRouteParams(params);
    // Other values in the route are newer than anything typed before.
    if (hasRouteData && this.params && params !== this.params) this.touched = UNTOUCHED;
    this.params = params;
    const prefill = ++this.prefills;
    if (!hasRouteData && !isLoggedIn()) return;

    const take = inThisSession((routeData: AiPickSchoolFormData, profile: AiPickSchoolFormData) => {
      const { values, touched } = this;
      if (prefill !== this.prefills || (!hasRouteData && values.cust_school_id)) return;
      const given = hasRouteData ? routeData : profile;
      this.snapshot = profile;
      this.values = {
        ...(touched.school || touched.major ? values : given),
        cust_gpa: touched.gpa ? values.cust_gpa : given.cust_gpa,
      };
    });
    const { routeData, userSchoolInfo } = await getAiPickSchoolInitData(params, isLoggedIn());
    take(routeData, userSchoolInfo);
  }

  takePick({ type, item }: SchoolMajorPick) {
    if (type === 1) {
      this.touched = { ...this.touched, school: true };
      this.values = {
        ...EMPTY_FORM,
        cust_school_id: normalizeValue(item.id),
        cust_school_name: normalizeValue(item.college_name),
        cust_gpa: this.values.cust_gpa,
      };
      return;
    }
    this.touched = { ...this.touched, major: true };
    this.values = {
      ...this.values,
      cust_major_id: normalizeValue(item.major_id),
      cust_major_name: normalizeValue(item.major_name),
      cust_major_class: normalizeValue(item.major_class_id),
    };
  }

  typeGpa(cust_gpa: string) {
    this.touched = { ...this.touched, gpa: true };
    this.values = { ...this.values, cust_gpa };
  }

  /** What would overwrite the stored profile; nothing, and a toast, while the form isn't complete. */
  checkedGuestInfo(): GuestInfo | undefined {
    const { values } = this;
    const problem =
      schoolProblem(values) ?? majorProblem(values) ?? gpaProblem(values, this.missingGpa);
    if (!problem) return guestInfoOf(values);
    toast.info(problem);
  }

  /** The new report's id; nothing when the student has been told why not, or one is on its way. */
  async generate(): Promise<Id | undefined> {
    if (this.isLocked) return;
    this.setLocked(true);
    const { values } = this;
    const isSameStudent = watchSession();
    const problem = await this.check();
    if (problem || !isSameStudent()) {
      this.setLocked(false);
      if (problem) toast.info(problem);
      return;
    }

    offerGuestInfo(guestInfoOf(values));
    const { code, message, data } = await aiPickApi.generateReportForApp<{ eval_id?: Id }>({
      bachelor_school_id: values.cust_school_id,
      bachelor_major_id: values.cust_major_id,
      gpa: values.cust_gpa,
      ...NO_FEES,
    });
    clock.after(REST_AFTER_ANSWER, () => this.setLocked(false));
    if (!isSameStudent()) return;
    if (code === 0 && data?.eval_id) return data.eval_id;
    toast.text((code !== 0 && message) || '获取选校结果失败');
  }

  private setLocked(isLocked: boolean) {
    this.isLocked = isLocked;
  }

  /** What comes from the stored profile has never passed the picker's checks. */
  private async check(): Promise<string | undefined> {
    const { values, snapshot, touched } = this;
    const { cust_school_id } = values;
    const { cust_major_class } = snapshot;
    const checkSchool = async () => {
      if (touched.school || cust_school_id !== snapshot.cust_school_id) return;
      return refusalOf(await aiPickApi.checkcollegeranklib(cust_school_id));
    };
    const checkMajor = async () => {
      if (touched.major || values.cust_major_id !== snapshot.cust_major_id) return;
      if (!cust_major_class) return '暂未提供该专业服务，敬请期待！';
      return refusalOf(
        await aiPickApi.checkmajorclassconfiged({ cust_school_id, cust_major_class }),
      );
    };
    return (
      schoolProblem(values) ||
      (await checkSchool()) ||
      majorProblem(values) ||
      (await checkMajor()) ||
      gpaProblem(values, this.missingGpa)
    );
  }
}
