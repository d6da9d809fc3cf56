import { makeAutoObservable, observableRef, reaction, runInAction } from 'mobx';
import { Keyboard } from 'react-native';
import type { HomeSchool } from '#/account/school/HomeSchool';
import { api } from '#/api/catalogue';
import { IS_IOS } from '#/core/device/platform';
import { watchSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import {
  EMPTY_LEAD,
  type Lead,
  type LeadAccount,
  leadFields,
  leadOf,
  maskPhone,
  NO_ID,
  objectionTo,
  PHONE_LENGTH,
  SCHOOL_TYPES,
  type School,
} from './leadRules';

type Options = {
  forward_country_conf?: { name: string; value: number | string }[] | null;
  list?: (number | string)[] | null;
};

const TYPING_PAUSE = 600;
const AVATARS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

/** On iPhones the sheet stays until the good news has been read. */
const CLOSE_DELAY = IS_IOS ? 500 : 0;

/** The lead form without its looks. It outlives the sheet: who comes back finds everything as it was. */
export class LeadForm {
  lead: Lead = EMPTY_LEAD;
  /** What the student has changed since the sheet opened: the account's own answer may come after it. */
  private changes: Partial<Lead> = {};

  focus: 'phone' | 'school' | null = null;
  private isPhoneMasked = false;
  isSending = false;

  years: string[] = [];
  regions: { name: string; value: number }[] = [];
  avatars: number[] = [];

  colleges: HomeSchool[] = [];
  isListOpen = false;
  /** The newest search, as long as neither the name nor the type has changed since. */
  private search: object | null = null;
  private cancelSearch = () => {};

  constructor() {
    makeAutoObservable<this, 'changes' | 'search' | 'cancelSearch'>(
      this,
      { lead: observableRef, changes: false, search: false, cancelSearch: false },
      { autoBind: true },
    );
  }

  /** Nobody finds what another student has filled in. A guest who logs in keeps it. */
  watchAccount(): () => void {
    const signedIn = () => {
      const { info } = stores.userStore;
      return info?.token ? info.id_guest : null;
    };
    return reaction(signedIn, (_, before) => {
      if (before !== null) this.clear();
    });
  }

  private clear() {
    this.lead = EMPTY_LEAD;
    this.changes = {};
    this.forgetColleges();
  }

  /** The sheet opens. The answer is for its end. */
  open(): () => void {
    this.changes = {};
    this.avatars = drawThree(AVATARS);
    void this.loadOptions();
    if (stores.userStore.info?.token) void this.loadAccount();
    return this.close;
  }

  private close() {
    this.leaveFields();
    this.search = null;
    this.isListOpen = false;
  }

  private async loadOptions() {
    const { code, data } = await api.getClueCalcyear<Options>();
    if (code !== 0 || !data) return;
    runInAction(() => {
      this.years = (data.list ?? []).map(String);
      this.regions = (data.forward_country_conf ?? []).map(({ name, value }) => ({
        name,
        value: Number(value),
      }));
    });
  }

  private async loadAccount() {
    const isSameUser = watchSession();
    const { code, data } = await api.getClueUserInfo<LeadAccount | ''>();
    if (code === 0 && data && isSameUser()) this.fillIn(data);
  }

  private fillIn(account: LeadAccount) {
    this.lead = { ...this.lead, ...leadOf(account), ...this.changes };
    if (this.changes.phone === undefined && this.focus !== 'phone') {
      this.isPhoneMasked = this.lead.phone.length === PHONE_LENGTH;
    }
  }

  private change(changes: Partial<Lead>) {
    this.lead = { ...this.lead, ...changes };
    this.changes = { ...this.changes, ...changes };
  }

  setName(name: string) {
    this.change({ name });
  }

  // Phone
  get shownPhone(): string {
    const { phone } = this.lead;
    return this.isPhoneMasked ? maskPhone(phone) : phone;
  }

  setPhone(phone: string) {
    this.change({ phone });
    this.isPhoneMasked = false;
  }

  focusPhone() {
    this.focus = 'phone';
    this.isPhoneMasked = false;
  }

  blurPhone() {
    if (this.focus !== 'phone') return;
    this.focus = null;
    this.isPhoneMasked = true;
  }

  // School
  setSchoolType(schoolType: School['schoolType']) {
    if (schoolType === this.lead.schoolType) return;
    this.changeSchool({ schoolType, college_name: '', college_id: NO_ID });
  }

  setCollegeName(college_name: string) {
    this.changeSchool({ ...this.lead, college_name, college_id: NO_ID });
  }

  takeCollege({ id, college_name }: HomeSchool) {
    this.changeSchool({ ...this.lead, college_name, college_id: Number(id) });
    this.leaveFields();
    this.isListOpen = false;
  }

  /** Type, name and id belong together: one alone never takes the place of the account's. */
  private changeSchool({ schoolType, college_name, college_id }: School) {
    this.change({ schoolType, college_name, college_id });
    this.search = null;
    this.cancelSearch();
    if (!college_name) this.forgetColleges();
    this.cancelSearch = clock.after(TYPING_PAUSE, () => {
      if (this.focus === 'school') void this.findColleges();
    });
  }

  private forgetColleges() {
    this.search = null;
    this.colleges = [];
    this.isListOpen = false;
  }

  focusSchool() {
    this.focus = 'school';
    void this.findColleges();
  }

  blurSchool() {
    if (this.focus !== 'school') return;
    this.focus = null;
    if (this.isSchoolSettled) this.isListOpen = false;
  }

  private async findColleges() {
    const { college_name: keyword, schoolType } = this.lead;
    if (!keyword) return;
    const search = {};
    this.search = search;
    const { college_type } = SCHOOL_TYPES[schoolType];
    const { code, data } = await api.getCollegeListOrder<HomeSchool[]>({
      keyword,
      college_type,
    });
    if (code !== 0 || this.search !== search) return;
    runInAction(() => {
      this.colleges = data ?? [];
      this.isListOpen = this.focus === 'school' || !this.isSchoolSettled;
    });
  }

  /** Until then the list stays, so that a name which must be chosen isn't left half typed. */
  private get isSchoolSettled(): boolean {
    const { schoolType, college_name, college_id } = this.lead;
    if (this.colleges.length > 0) return college_id !== NO_ID;
    return schoolType === 1 && college_name !== '';
  }

  // Choices
  setYear(forward_year: string) {
    this.leaveFields();
    this.change({ forward_year });
  }

  toggleRegion(region: number) {
    this.leaveFields();
    const { forward_country_arr: chosen } = this.lead;
    this.change({
      forward_country_arr: chosen.includes(region)
        ? chosen.filter((value) => value !== region)
        : [...chosen, region],
    });
  }

  leaveFields() {
    Keyboard.dismiss();
    this.blurPhone();
    this.blurSchool();
  }

  async submit() {
    if (this.isSending) return;
    this.leaveFields();
    // Nothing could be chosen: after a moment without network the form would ask for it in vain.
    if (this.years.length === 0) void this.loadOptions();
    const objection = objectionTo(this.lead, this.colleges.length > 0, this.shownPhone);
    if (objection) {
      toast.text(objection);
      return;
    }
    this.isSending = true;
    const { code, message } = await api.addClue(leadFields(this.lead));
    if (code !== 0) {
      this.endSending();
      toast.error(message);
      return;
    }
    toast.done('预约成功');
    // Busy for as long as the sheet stays: a second tap would book again.
    clock.after(CLOSE_DELAY, () => {
      stores.appStore.openClueForm(false);
      this.endSending();
    });
  }

  private endSending() {
    this.isSending = false;
  }
}

function drawThree(numbers: number[]): number[] {
  const left = [...numbers];
  return [1, 2, 3].flatMap(() => left.splice(Math.floor(Math.random() * left.length), 1));
}
