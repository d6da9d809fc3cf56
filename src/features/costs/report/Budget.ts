import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { api } from '#/api/catalogue';
import { IntegralUrlPrefix } from '#/api/clientConfig';
import { toast } from '#/core/toast/toast';
import type { LoadingStatus } from '#/ui/loading/LoadingView';
import { CITY, COUNTRY, type CostAnswer, stringifyAnswerObject, YEARS } from '../costAnswer';
import { CREATION_FAILED, createReport } from '../createReport';
import { listIn } from '../listIn';
import type { CollegeCost, CostReport, ExpenseCity, ExpenseCountry } from '../records';

export const DURATIONS = [1, 2, 3, 4];

/** A link may leave out answers that its report knows. */
const completed = (answer: CostAnswer, { country_id, edu_year }: CostReport): CostAnswer => ({
  [COUNTRY]: country_id ?? 0,
  [YEARS]: edu_year ?? 0,
  ...answer,
});

const withId = <Place extends ExpenseCity>(places: readonly Place[], id: unknown) =>
  places.find((place) => String(place.id) === String(id));

/** The report on show with its id, answer and comparison, which change only together, and what was picked since. */
export class Budget {
  status: LoadingStatus = 'loading';
  report: CostReport = {};
  colleges: readonly CollegeCost[] = [];
  regions: readonly ExpenseCountry[] = [];
  regionsStatus: LoadingStatus = 'loading';
  private id: string;
  private answer: CostAnswer;
  /** Picks whose report has not arrived. The labels show them already. */
  private picks: CostAnswer = {};
  /** Counts the loads: only the newest one is shown. */
  private turn = 0;

  constructor(id: string, answer: CostAnswer) {
    this.id = id;
    this.answer = id ? answer : {};
    makeAutoObservable(
      this,
      { report: observableRef, colleges: observableRef, regions: observableRef },
      { autoBind: true },
    );
  }

  private get wanted() {
    return { ...this.answer, ...this.picks };
  }

  get country() {
    return withId(this.regions, this.wanted[COUNTRY]);
  }

  get city() {
    return withId(this.country?.children ?? [], this.wanted[CITY]);
  }

  get years() {
    return DURATIONS.find((years) => years === Number(this.picks[YEARS] ?? this.report.edu_year));
  }

  get regionLabel() {
    const country = this.country?.name;
    if (!country) return '请选择地区';
    return this.city?.name ? `${country}·${this.city.name}` : country;
  }

  get durationLabel() {
    return this.years ? `${this.years}年` : '请选择年限';
  }

  /** The web page reads the answer unencoded. */
  get shareLink() {
    return `${IntegralUrlPrefix()}/cost-calculator?id=${this.id}&answer=${stringifyAnswerObject(this.answer)}`;
  }

  /** The first report, also after it has failed. */
  async open() {
    this.status = this.id ? 'loading' : 'error';
    if (!this.id) return;
    const turn = ++this.turn;
    const showing = this.show(this.id, this.wanted, turn);
    void this.getRegions();
    if ((await showing) || turn !== this.turn) return;
    runInAction(() => {
      this.status = 'error';
    });
  }

  pickPlace(country: ExpenseCountry, city?: ExpenseCity) {
    return this.refreshReportByAnswer({
      [COUNTRY]: Number(country.id) || 0,
      [CITY]: Number(city?.id) || 0,
    });
  }

  pickYears(years: number) {
    return this.refreshReportByAnswer({ [YEARS]: years });
  }

  /** Nobody waits any more. */
  leave() {
    this.turn += 1;
  }

  private async refreshReportByAnswer(change: CostAnswer) {
    this.picks = { ...this.picks, ...change };
    const answer = this.wanted;
    const turn = ++this.turn;
    const id = await createReport(answer);
    const isShown = id !== null && turn === this.turn && (await this.show(id, answer, turn));
    if (isShown || turn !== this.turn) return;
    toast.info(CREATION_FAILED);
    runInAction(() => {
      this.picks = {};
    });
  }

  /** Whether the report has come, and is still wanted. Its comparison may follow later. */
  private async show(id: string, answer: CostAnswer, turn: number) {
    const compare = (known: CostAnswer) =>
      api.recommendColleges<CollegeCost[]>({ answer: stringifyAnswerObject(known) });
    const detail = api.reportDetail<CostReport>({ report_id: id });
    const early = answer[COUNTRY] ? compare(answer) : null;
    const { code, data: report } = await detail;
    if (code !== 0 || !report || turn !== this.turn) return false;
    const whole = completed(answer, report);
    // Without a country the server would compare schools of one of its own choice.
    const comparison = early ?? compare(whole);
    runInAction(() =>
      Object.assign(this, {
        id,
        answer: whole,
        report,
        picks: {},
        colleges: [],
        status: 'success',
      }),
    );
    void comparison.then(({ code, data }) =>
      runInAction(() => {
        if (code === 0 && this.report === report) this.colleges = listIn(data);
      }),
    );
    return true;
  }

  async getRegions() {
    if (this.regionsStatus === 'success') return;
    this.regionsStatus = 'loading';
    const { code, data } = await api.getExpenseCityList<ExpenseCountry[]>();
    runInAction(() => {
      this.regionsStatus = code === 0 ? 'success' : 'error';
      if (code === 0) this.regions = listIn(data);
    });
  }
}
