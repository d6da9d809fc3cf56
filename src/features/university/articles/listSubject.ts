/*
 * Turns the params of a list page into its request, its title and its share addresses, and reads
 * the answer into rows and an end flag. askForPage picks one of three calls, readListPage works
 * out whether more pages are left, and shareOptionOf joins the params with the names. A country
 * takes precedence over a school in the request, in the name and in the link's path.
 */
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { ShareUrlPrefix } from '#/api/clientConfig';
import type { ApiResponse } from '#/api/types';
import type { Lecture } from '#/cards/detail/records';
import type { ArticleRecord } from '#/cards/records';
import type { ShareParams } from '#/navigation/share/ShareParams';

/** Whose list it is: a country's, or else a university's or one of its programmes'. */
export type ListParams = {
  school_id?: string;
  major_id?: string;
  country_id?: string;
  /** 1 lectures, 2 articles. */
  infotype?: string;
  /** Where the student came from. It only stands in the page's address. */
  t?: string;
  /** The university's list comes from the college library. */
  collegetype?: string;
  wxPath?: string;
};

export type ListedArticle = ArticleRecord & { article_id: Id };
export type ListedLecture = Omit<Lecture, 'url'> & { article_id: Id };

export type Names = {
  univ_name?: string | null;
  major_cname?: string | null;
  cname_country?: string | null;
};

export type ListPage = Names & {
  list?: (ListedArticle | ListedLecture)[] | null;
  total?: Id | null;
};

/**
 * Both the request and the end test use this size; if they differed, the list could stop early or
 * ask for a page too many.
 */
const PAGE_SIZE = 20;

export async function askForPage(params: ListParams, page: number): Promise<ApiResponse<ListPage>> {
  const { school_id, major_id, country_id, infotype, collegetype } = params;
  if (country_id) return api.getInfoListByCountry(country_id, page, infotype, PAGE_SIZE);
  // With nobody to ask about, it answers with a non-zero code itself and sends no request.
  if (!school_id && !major_id) return { code: 1, message: '加载失败，请稍后重试', data: null };
  const ask = collegetype ? api.getInfoListCollege : api.getInfoList;
  return ask(major_id ? 2 : 1, school_id, page, PAGE_SIZE, infotype, major_id);
}

/**
 * Pages count from 1. An empty page ends the list whatever the total says.
 */
export function readListPage({ list, total }: ListPage, page: number) {
  const rows = list ?? [];
  // A total that is missing or not a number becomes 0, which ends the list at this page.
  const all = Number(total) || 0;
  return {
    rows,
    total: all,
    end: rows.length === 0 || (page - 1) * PAGE_SIZE + rows.length >= all,
  };
}

/**
 * String() lets a numeric 2 pass too; any other value, or none, means lectures.
 */
const isArticles = ({ infotype }: ListParams) => String(infotype) === '2';

export const titleOf = (params: ListParams) => (isArticles(params) ? '留学资讯' : '视频讲座');

export const subjectOf = ({ cname_country, univ_name, major_cname }: Names) =>
  cname_country || `${univ_name ?? ''}${major_cname ? `·${major_cname}` : ''}`;

export function shareOptionOf(params: ListParams, names: Names): ShareParams {
  const { school_id, major_id, country_id, infotype = '', wxPath } = params;
  const part = (name: string, value?: string) => (value ? `${name}${value}` : '');
  // School 12 with major 345 gives s12m345, and country 7 gives c7.
  const whose = country_id ? `c${country_id}` : `s${school_id ?? ''}${part('m', major_id)}`;
  return {
    shareTitle: `${subjectOf(names)}的${titleOf(params)}`,
    shareLink: `${ShareUrlPrefix()}/${isArticles(params) ? 'articlelist' : 'videolist'}/${whose}`,
    shareWXMinPath: [
      `/${wxPath}?is_new_style=1&type=${infotype}`,
      part('&schoolid=', school_id),
      part('&country_id=', country_id),
      part('&majorid=', major_id),
    ].join(''),
  };
}
