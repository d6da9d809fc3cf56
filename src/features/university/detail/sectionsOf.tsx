/*
 * Turns the loaded university into the ordered list of sections that the detail page shows. Each
 * entry pairs a fixed id with a view, and the view is falsy where the data for it is missing.
 * Nothing is loaded or remembered here: the data comes from loadUniversity, and the head of the
 * cases is handed in by the caller.
 */
import type { ReactElement } from 'react';
import { PageNames } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { isBritish } from '#/api/regions';
import { NewCardReport } from '#/cards';
import { ArticleSection } from '#/cards/detail/ArticleSection';
import { LectureStrip } from '#/cards/detail/LectureStrip';
import { addressTo } from '#/navigation/addressTo';
import type { DetailSection } from '#/ui/detail/DetailPage';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { SectionBox } from '#/ui/detail/SectionBox';
import { TopMedia } from '#/ui/media/TopMedia';
import { Banners } from './Banners';
import { BasicInformation } from './BasicInformation';
import type { University } from './loadUniversity';
import { PlainHeaderCard } from './NameBlock';
import { ProgrammeSection } from './ProgrammeSection';
import { Reasons } from './Reasons';

/**
 * `casesHead` is built by the caller; null leaves section 7 without a view.
 */
type Page = { id: Id; postAnalyticsData: PostRecord; casesHead: ReactElement | null };

/** A university's page from top to bottom. Links name the sections by their ids. */
export function sectionsOf(
  { baseInfo, information, majors, report, reportFilter }: University,
  { id, postAnalyticsData, casesHead }: Page,
): DetailSection[] {
  const { attaches, advertise, choose_reason, country_id } = baseInfo;
  // Both can be undefined, since loadUniversity falls back to an empty object for the information.
  const { video, article } = information;
  // Spread into most of the sections, to pass on the analytics callback.
  const records = { postAnalyticsData };
  // The address of the university's full article list: infotype 1 stands behind the lectures and 2
  // behind the articles.
  const listOf = (infotype: number) =>
    addressTo('articlelist', { school_id: id, infotype, t: 8888 });

  // An entry without data stays in the list, with 0, '', null, undefined or false as its view, so
  // ids and order don't depend on the data. The first one has a view in either case: the media if
  // there are some, otherwise a plain header. Sections 11 and 12 have no name. Reports are left
  // out for British universities even when they were loaded. Of the articles at most three are
  // shown, while `count` is passed on as the server gave it.
  return [
    {
      id: 1,
      name: '学校简介',
      view: attaches?.list?.length ? (
        <TopMedia {...records} media={attaches} albumOf={id} />
      ) : (
        <PlainHeaderCard {...records} baseInfo={baseInfo} />
      ),
    },
    // Its logo lies over the pictures.
    { id: 11, view: <BasicInformation {...records} baseInfo={baseInfo} />, hangsOut: true },
    { id: 12, view: advertise?.length && <Banners {...records} banners={advertise} /> },
    {
      id: 2,
      name: '专业列表',
      view: majors.length && (
        <ProgrammeSection {...records} id={id} baseInfo={baseInfo} majors={majors} />
      ),
    },
    { id: 3, name: '择校理由', view: choose_reason && <Reasons html={choose_reason} /> },
    {
      id: 4,
      name: '录取报告',
      view: report.length && !isBritish(country_id) && (
        <SectionBox>
          <NewCardReport
            data={report}
            filter={reportFilter}
            addLog={postAnalyticsData}
            pageData={{ pageId: PageNames.NewUniv, f_related_id: id }}
          />
        </SectionBox>
      ),
    },
    {
      id: 5,
      name: '视频讲座',
      view: video?.list?.length && (
        <LectureStrip
          {...records}
          lectures={video.list}
          count={video.count}
          allAddress={listOf(1)}
        />
      ),
    },
    {
      id: 6,
      name: '留学资讯',
      view: article?.list?.length && (
        <ArticleSection
          {...records}
          articles={article.list.slice(0, 3)}
          count={article.count}
          allAddress={listOf(2)}
        />
      ),
    },
    { id: 7, name: '成功案例', view: casesHead },
  ];
}
