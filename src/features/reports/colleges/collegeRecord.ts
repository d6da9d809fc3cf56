import type { ComponentProps } from 'react';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { dataOf } from '#/api/dataOf';
import type { ArticleRecord } from '#/cards/records';
import type { CaseItem } from '#/ui/lists/CaseItem';
import type { VideoItem } from '#/ui/video/VideoItem';

type Words = string | null;
type List<Row> = readonly Row[] | null;
type Material<Row> = { list?: List<Row>; total?: number | string | null } | null;

type Base = Partial<
  Record<
    'icon' | 'college_cname' | 'college_ename' | 'location' | 'college_desc' | 'enter_report_url',
    Words
  >
> & { id?: Id | null };
export type Destination = {
  id_univ: Id;
  cname_univ?: Words;
  ename_univ?: Words;
  count?: Id | null;
};
export type Majors = {
  schools?: List<{ id: Id; name: string }>;
  majors?: List<{ id: Id; name: string; school_id: Id; success_num?: Id | null }>;
};
type Case = ComponentProps<typeof CaseItem>['data'] & { id_news: Id; url?: Words };
type Video = ComponentProps<typeof VideoItem>['data'] & { id: Id };

export const askForCollege = (id: Id) =>
  Promise.all([
    api.getCollegeBase<{ icon?: Words; base?: Base | null }>(id),
    api.getCollegeMajors<{ gone?: { list?: List<Destination> } | null; major?: Majors | null }>(id),
    api.getCollegeCase<readonly Case[]>(id),
    api.getCollegeNews<{ video?: Material<Video>; article?: Material<ArticleRecord> }>(id),
  ]);

export type CollegeAnswers = Awaited<ReturnType<typeof askForCollege>>;

const TABS = ['简介', '专业', '去向', '视频', '资讯', '案例'] as const;
export type CollegeTab = (typeof TABS)[number];

/** The four answers as one record; null when none of them brought any data. */
export function readCollege(answers: CollegeAnswers) {
  if (answers.every(({ code, data }) => code !== 0 || !data)) return null;
  const [baseAnswer, majorsAnswer, casesAnswer, newsAnswer] = answers;
  const destinations = dataOf(majorsAnswer)?.gone?.list ?? [];
  const cases = dataOf(casesAnswer) ?? [];
  const { video, article } = dataOf(newsAnswer) ?? {};
  const [videos, articles] = [video?.list ?? [], article?.list ?? []];

  // A tab goes only when the server has said that there is nothing under it.
  const isEmpty: Partial<Record<CollegeTab, boolean>> = {
    去向: majorsAnswer.code === 0 && destinations.length === 0,
    视频: newsAnswer.code === 0 && videos.length === 0,
    资讯: newsAnswer.code === 0 && articles.length === 0,
    案例: casesAnswer.code === 0 && cases.length === 0,
  };
  const base: Base = { icon: dataOf(baseAnswer)?.icon, ...dataOf(baseAnswer)?.base };
  return {
    base,
    majors: majorsAnswer.code === 0 ? (majorsAnswer.data?.major ?? {}) : null,
    destinations,
    videos,
    articles,
    cases,
    tabs: TABS.filter((tab) => !isEmpty[tab]),
    hasMore: {
      videos: Number(video?.total) > 2,
      articles: Number(article?.total) > 5,
      // The server sends five at most, and no total.
      cases: cases.length === 5,
    },
  };
}

export type CollegeRecord = NonNullable<ReturnType<typeof readCollege>>;

export const TAB_BAR_HEIGHT = 45;
const EARLY = 30;

type Places = ReadonlyMap<CollegeTab, { top: number }>;

/** The offset at which a tab's section stands under the bar; the page's top for one that isn't drawn. */
export const offsetOf = (places: Places, tab: CollegeTab) =>
  (places.get(tab)?.top ?? TAB_BAR_HEIGHT) - TAB_BAR_HEIGHT;

/** The last tab whose section has come up to the bar. */
export const tabAt = (places: Places, offset: number) =>
  TABS.filter((tab) => places.has(tab) && offsetOf(places, tab) - EARLY < offset).at(-1);
