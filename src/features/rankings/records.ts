import type { Id } from '#/api/catalogue/Id';
import type { Loose } from '#/core/values/Loose';

export type Dimension = 'year' | 'brand';

/** A year with its brands, or a brand with its years. */
export type RankFilterOption = { label: string; value: Id; children?: RankFilterOption[] | null };

export type RankFilterTree = Loose<Record<Dimension, Pick<RankFilterOption, 'children'>>>;

export type RankLibItem = { id: Id } & Loose<{
  title: string;
  cover: string;
  year: Id;
  color: string;
}>;

export type NewestRankItem = { id: Id } & Loose<
  Record<'name' | 'title' | 'rank_type' | 'bgv3' | 'npv3', string> & Record<'year' | 'newest', Id>
>;

/** A university abroad (`univ`) or at home (`college_id`), or a programme. */
export type RankRow = Loose<
  Record<'uname' | 'ename' | 'major_cname' | 'rank_alias' | 'logo' | 'flag' | 'area_name', string> &
    Record<'major_id' | 'jumpmajr' | 'univ' | 'college_id' | 'cate_id' | 'brand_id', number> & {
      rank: number;
      /** Places gained since the edition before. */
      change_rank: number;
      tags: string[];
    }
> & { [regionField: string]: unknown };

/** `key` names the field of a row that is compared with `value`. */
export type RankArea = { value: Id; label: string; key?: string | null };

export type RankAreaGroup = { value: Id; label: string; children?: RankArea[] | null };

/** One edition of one ranking. */
export type RankLibInfo = Loose<
  Record<'name' | 'name_chart' | 'title' | 'desc' | 'rank_type', string> &
    Record<'color_v3' | 'gradientColor_v3' | 'bgc' | 'bgc_head' | 'bgc_statement', string> & {
      year: Id;
      class: number;
      list: RankRow[];
      /** All editions of the ranking. */
      year_map: { year: Id; id: Id }[];
      arealist: RankAreaGroup[];
      hasfilter: number;
      /** 1 is QS. */
      brand_id: number;
      cate_id: Id;
    }
>;

/** `id` is the class's edition of the same year and brand. */
export type RankClass = { id: Id; class_rs: number; cname_rs: string };

export type RankClassGroup = { name: string; items?: RankClass[] | null };

export type RankChartData = Loose<{ list: Loose<{ year: Id; rank: Id }>[] }>;

export type RankAdviser = { id: Id } & Loose<
  Record<'ava' | 'name' | 'level' | 'position', string> & { talk_number: Id }
>;
