import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import type { HomeSchool } from '#/account/school/HomeSchool';
import { refusalOf } from '#/account/school/refusalOf';
import type { UserSchoolProfile } from '#/account/school/UserSchoolProfile';
import { aiPickApi, api } from '#/api/catalogue';
import { isSet } from '#/core/values/isSet';
import type { ExperienceType, Id } from '../records';
import { Question } from './Question';

export type HomeMajor = {
  major_id: Id;
  major_name: string;
  major_class_id?: Id | null;
  /** The faculty. */
  school_name?: string | null;
};

export type ExperienceOption = { name: string; value: Id };
type ExperienceConfig = Partial<Record<ExperienceType, readonly ExperienceOption[] | null>>;

type Typed = 'schoolName' | 'majorName' | 'gpa';

const NO_CLASS = { code: 1, message: '暂未提供该专业服务，敬请期待！', data: null };

/** What a student tells about themselves before a dialog begins. */
export class BackgroundForm {
  schoolName = '';
  majorName = '';
  gpa = '';
  school: HomeSchool | null = null;
  majors: readonly HomeMajor[] = [];
  univError = '';
  majorError = '';
  experienceConfig: ExperienceConfig = {};
  experiences: ExperienceConfig = {};
  private major: HomeMajor | null = null;

  private readonly majorList = new Question(
    () => api.collegeMajors<HomeMajor[]>({ keyword: '', college_id: this.school?.id }),
    ({ code, data }) => {
      if (code === 0) this.majors = data ?? [];
    },
  );
  private readonly schoolCheck = new Question(
    () => aiPickApi.checkcollegeranklib(this.school?.id ?? ''),
    (answer) => {
      this.univError = refusalOf(answer);
    },
  );
  private readonly majorCheck = new Question(
    async () => {
      const cust_major_class = this.major?.major_class_id;
      if (!cust_major_class) return NO_CLASS;
      return aiPickApi.checkmajorclassconfiged({
        cust_school_id: this.school?.id,
        cust_major_class,
      });
    },
    (answer) => {
      this.majorError = refusalOf(answer);
    },
  );

  constructor() {
    makeAutoObservable(
      this,
      { majors: observableRef, experienceConfig: observableRef },
      { autoBind: true },
    );
  }

  get matchingMajors() {
    return this.majors.filter(({ major_name }) => major_name.includes(this.majorName));
  }

  /** What keeps the form from being sent. A name that was changed after its pick counts as not picked. */
  get problem(): string {
    if (this.missingChoice) return this.missingChoice;
    if (this.univError || this.majorError) return this.univError || this.majorError;
    if (!this.gpa) return '请输入GPA分数';
    return Number.parseFloat(this.gpa) <= 10 ? '请输入百分制成绩' : '';
  }

  private get missingChoice() {
    if (!this.schoolName) return '请输入本科学校';
    if (this.school?.college_name !== this.schoolName) return '请选择本科学校';
    return this.major?.major_name === this.majorName ? '' : '请从下拉列表中选择本科专业';
  }

  get request() {
    const idsOf = (type: ExperienceType) =>
      (this.experiences[type] ?? []).map(({ value }) => value).join(',');
    return {
      cust_school_id: this.school?.id,
      cust_school_name: this.schoolName,
      cust_gpa: this.gpa,
      cust_major_name: this.majorName,
      cust_major_id: this.major?.major_id,
      cust_major_class: this.major?.major_class_id,
      internship_ids: idsOf('internship'),
      competition_ids: idsOf('competition'),
      scientific_ids: idsOf('scientific'),
    };
  }

  type(field: Typed, text: string) {
    this[field] = text;
  }

  onModalChange(type: ExperienceType, options: readonly ExperienceOption[]) {
    this.experiences[type] = options;
  }

  async loadExperiences() {
    const { code, data } = await aiPickApi.getexperienceconfig<ExperienceConfig>();
    runInAction(() => {
      if (code === 0) this.experienceConfig = data ?? {};
    });
  }

  /** The profile's school, unless the student has begun with one. */
  async prefill() {
    const { code, data } = await api.getUserSchoolInfo<UserSchoolProfile>();
    if (code !== 0 || !isSet(data?.buniv_id) || !data.buniv_name || this.school || this.schoolName)
      return;
    await this.takeSchool({ id: data.buniv_id, college_name: data.buniv_name });
  }

  pickSchool(school: HomeSchool) {
    this.major = null;
    this.majorName = '';
    return this.takeSchool(school);
  }

  async pickMajor(major: HomeMajor) {
    this.major = major;
    this.majorName = major.major_name;
    await this.majorCheck.ask();
  }

  /** A list that failed to come would read as a school without majors. */
  async openMajors() {
    if (this.school) await this.majorList.settle();
  }

  /** The `problem` once the server has judged what was picked. A refusal may pass, so it is asked again. */
  async check(): Promise<string> {
    if (!this.missingChoice) {
      await Promise.all([this.schoolCheck.settle(), this.majorCheck.settle()]);
    }
    return this.problem;
  }

  private async takeSchool(school: HomeSchool) {
    this.school = school;
    this.schoolName = school.college_name;
    await Promise.all([this.schoolCheck.ask(), this.majorList.ask()]);
  }
}
