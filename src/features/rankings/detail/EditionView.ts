import { makeAutoObservable, observableRef } from 'mobx';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { latestOnly } from '#/core/time/latestOnly';
import { toast } from '#/core/toast/toast';
import type { RankArea, RankChartData, RankLibInfo, RankRow } from '../records';
import { ALL_AREAS } from './edition';
import type { RowLink } from './rowPlaces';

export type RankHistory = { row: RankRow; title: string; data: RankChartData | null };

/** Which edition a student looks at, and what of it. */
export class EditionView {
  id: Id;
  keyword = '';
  area = ALL_AREAS;
  /** The row to jump to and to mark, for as long as that is still to happen. */
  link: RowLink;
  private readonly askHistory = latestOnly(api.getRankChart<RankChartData>);

  constructor(id: Id, link: RowLink) {
    this.id = id;
    this.link = link;
    makeAutoObservable<this, 'askHistory'>(
      this,
      { area: observableRef, link: observableRef, askHistory: false },
      { autoBind: true },
    );
  }

  show(id: Id) {
    this.id = id;
  }

  setKeyword(keyword: string) {
    this.keyword = keyword;
  }

  setArea(area: RankArea) {
    this.area = area;
  }

  forgetLink() {
    this.link = {};
  }

  /** A year without an edition only clears what was narrowed. */
  chooseYear(year: Id, { year_map }: RankLibInfo) {
    this.forgetLink();
    this.keyword = '';
    this.area = ALL_AREAS;
    this.id = year_map?.find((edition) => String(edition.year) === String(year))?.id ?? this.id;
  }

  /** Nothing after a refusal, and nothing once another row was tapped. */
  async loadHistory(row: RankRow, { name_chart }: RankLibInfo): Promise<RankHistory | undefined> {
    const { uname, brand_id, univ, college_id, major_id, cate_id } = row;
    const fields = { name: uname, brand_id, univ_id: univ, college_id, major_id, cate_id };
    const answer = await this.askHistory(fields);
    if (answer?.code === 0) {
      return { row, data: answer.data, title: `${uname ?? ''}${name_chart ?? ''}历年排名` };
    }
    if (answer) toast.text(answer.message);
    return undefined;
  }
}
