import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { dataOf } from '#/api/dataOf';
import { NO_REPLY } from '#/api/noReply';
import type { SpecialTopic } from '#/api/records/home';
import type { ApiResponse } from '#/api/types';
import { clock } from '#/core/time/clock';
import type { ServerPage } from '#/ui/lists/readPage';
import type { LoadingStatus } from '#/ui/loading/LoadingView';
import { type BoothAdviser, KINDS, LIST_KINDS, type ListKind, type Rows } from './listKinds';

export const TOPICS = 0;

/** Once there is something to show, the rest has so much longer before the page opens without it. */
export const PATIENCE = 3_000;

/** The answer for the full name of a school. */
export type ExactSchool = {
  univ_info?: {
    univ_id: Id;
    univ_name?: string | null;
    univ_ename?: string | null;
    univ_logo?: string | null;
    univ_pic?: string | null;
    flag?: string | null;
    country_id?: Id | null;
    country_name?: string | null;
    city_name?: string | null;
    rank?: Id | null;
  } | null;
  /** Sections of the school's page. */
  menu_list?: readonly number[] | null;
  booth_adviser?: BoothAdviser | null;
};

type Schools = {
  total?: Id | null;
  type?: Id | null;
  info?: ExactSchool & ServerPage<Rows['univ']>;
};

type Recommendations = {
  booth_adviser?: BoothAdviser | null;
  recommend_keywords?: readonly { id: Id; univ_name: string }[] | null;
};

export type Section<Row> = {
  list: readonly Row[];
  total: number;
  /** Of its own load, which follows a filter. */
  status?: LoadingStatus;
};

/** All results of one search. */
export type Found = {
  /** The sections that have something, in the page's order. */
  headlist: readonly { type: number; name: string }[];
  sections: { [Kind in ListKind]: Section<Rows[Kind]> };
  /** Stands in the place of the list of schools. */
  univ_info?: ExactSchool;
  specialTopics: readonly SpecialTopic[];
  noResultRecommendData?: Recommendations | null;
  /** Why something may be missing, in words for the student. */
  failure?: string;
  /** More may come. */
  isPartial?: boolean;
};

const EMPTY = { list: [], total: 0 };

export const NOTHING_FOUND: Found = {
  headlist: [],
  sections: { univ: EMPTY, major: EMPTY, case: EMPTY, info: EMPTY },
  specialTopics: [],
};

export const sectionOf = <Row>(page?: ServerPage<Row> | null): Section<Row> => ({
  list: page?.data ?? [],
  total: Number(page?.total) || 0,
});

type Answers = {
  univ?: ApiResponse<Schools>;
  major?: ApiResponse<ServerPage<Rows['major']>>;
  case?: ApiResponse<ServerPage<Rows['case']>>;
  info?: ApiResponse<ServerPage<Rows['info']>>;
};

function foundIn(answers: Answers): Found {
  const came = <Data>(answer?: ApiResponse<Data>) => (answer ? dataOf(answer) : null);
  const schools = came(answers.univ);
  const info = Number(schools?.total) ? schools?.info : undefined;
  const univ_info = Number(schools?.type) === 1 && info?.univ_info ? info : undefined;
  const sections = {
    univ: univ_info ? { list: [], total: 1 } : sectionOf(info),
    major: sectionOf(came(answers.major)),
    case: sectionOf(came(answers.case)),
    info: sectionOf(came(answers.info)),
  };
  const kinds = LIST_KINDS.filter((kind) => sections[kind].total > 0);
  const headlist = kinds.map((kind) => ({ type: KINDS[kind].type, name: KINDS[kind].word }));
  return { headlist, sections, univ_info, specialTopics: [] };
}

/**
 * Asks for all four kinds, then for what fills a page on which there is little or nothing. Answers a message
 * when nothing was found only because the server couldn't be asked.
 * @param onPart gets what there is when the rest is late, and again with each answer until all have come
 */
export async function searchAll(
  search_word: string,
  onPart: (found: Found) => void,
): Promise<Found | { error: string }> {
  const came: Answers = {};
  let patience: Promise<void> | undefined;
  const offer = () => {
    patience ??= clock.sleep(PATIENCE);
    void patience.then(() => onPart({ ...foundIn(came), isPartial: true }));
  };
  const take = async <Kind extends ListKind>(
    kind: Kind,
    asked: Promise<NonNullable<Answers[Kind]>>,
  ) => {
    const answer = await asked;
    came[kind] = answer;
    if (foundIn(came).headlist.length > 0) offer();
    return answer;
  };
  const answers = await Promise.all([
    take('univ', api.getUnivInfo({ search_word })),
    take('major', api.getMajorListV3({ search_word })),
    take('case', api.getCaseListV3({ search_word })),
    take('info', api.getArticlesV3({ search_word })),
  ]);
  const found = { ...foundIn(came), failure: answers.find(({ code }) => code !== 0)?.message };
  const { headlist } = found;
  if (headlist.some(({ type }) => type !== KINDS.info.type)) return found;

  const refusal =
    answers.find(({ code }) => code === NO_REPLY) ??
    (answers.every(({ code }) => code !== 0) && answers[0]);
  if (headlist.length === 0 && refusal) return { error: refusal.message };

  const fields = { display_position: 1, search_word, page_size: 3 };
  const specialTopics = dataOf(await api.getTopicEntry<ServerPage<SpecialTopic>>(fields))?.data;
  if (specialTopics?.length) {
    return { ...found, specialTopics, headlist: [{ type: TOPICS, name: '专题' }, ...headlist] };
  }
  if (headlist.length > 0) return found;
  offer();
  return {
    ...found,
    noResultRecommendData: dataOf(await api.noResultRecommend<Recommendations>()),
  };
}
