/*
 * Builds the ordered list of sections for a programme page from three sources: the programme's
 * record, the extras loaded beside it, and a ready-made element for the cases. Each entry pairs an
 * id and a name with a `view`, and the condition in front of the view decides whether there is
 * anything to show. Absent content gives a falsy `view`, not a missing entry, so whoever uses the
 * list has to test for that. The shared `props` carry the record, analytics and consultant opener
 * down to the sections.
 */
import type { ReactElement } from 'react';
import { PageNames } from '#/api/analytics';
import { isBritish } from '#/api/regions';
import { NewCardReport } from '#/cards';
import { ArticleSection } from '#/cards/detail/ArticleSection';
import { LectureStrip } from '#/cards/detail/LectureStrip';
import { addressTo } from '#/navigation/addressTo';
import type { DetailSection } from '#/ui/detail/DetailPage';
import { SectionBox } from '#/ui/detail/SectionBox';
import { FoldedText } from '../cards/FoldedText';
import { ProgrammeHtml } from '../cards/ProgrammeHtml';
import { CourseSetting } from '../courses/CourseSetting';
import { GpaSection } from '../gpa/GpaSection';
import { AnalysisSection } from './AnalysisSection';
import { HeadSection } from './HeadSection';
import { InterviewsSection } from './InterviewsSection';
import { JobReportSection } from './JobReportSection';
import { LanguageSection } from './LanguageSection';
import { cultivateOf, formatDevTargetText, otherLimitsOf } from './programmeTexts';
import { RoundsSection } from './RoundsSection';
import type { SectionProps } from './SectionProps';
import { TracksSection } from './TracksSection';
import { UkDataSection } from './UkDataSection';
import { UpdatesSection } from './UpdatesSection';
import type { ProgrammeExtras } from './useProgrammeExtras';

/**
 * Ids identify sections and say nothing about their order: this one stands between 7 and 8, and 16
 * stands between 9 and 10.
 */
export const OFFICER_SECTION = 18;

/**
 * Wraps a plain text as a section. A null or empty text becomes the `view` itself, which hides the
 * section.
 */
const paragraph = (id: number, name: string, text?: string | null): DetailSection => ({
  id,
  name,
  view: text && (
    <SectionBox title={name}>
      <FoldedText>{formatDevTargetText(text)}</FoldedText>
    </SectionBox>
  ),
});

/** A programme's page from top to bottom. */
export function programmeSections(
  props: SectionProps,
  { information, courses }: ProgrammeExtras,
  cases: ReactElement | null,
): DetailSection[] {
  const { id, info, postAnalyticsData } = props;
  const { base, apptime_v2, track, appoffer_report } = info;
  // Until the extras hold any information, both names are undefined, and the article and lecture
  // sections stay hidden.
  const { article, video } = information ?? {};
  const limits = otherLimitsOf(info);
  // Undefined courses mean nothing is known yet, and null or an empty list means there are none.
  // Undefined gives `false`, while null and an empty `course_list` both give `true`. Without the
  // first test the tracks would appear at once and then vanish when courses arrived.
  const hasNoCourses = courses !== undefined && !courses?.course_list.length;
  // Articles and lectures share this address, with the ids of both the school and the programme,
  // and differ only in the two numbers passed.
  const listAddress = (t: number, infotype: number) =>
    addressTo('articlelist', { school_id: info.school?.id, t, infotype, major_id: id });

  // The order here is the order on the page. A condition ending in `length` gives 0 for an empty
  // list, so a view can be 0 as well as null, undefined, `false` or an empty string. The two
  // entries with id 11 are alternatives: British programmes get the yearly figures and others the
  // admission report, so the id occurs once in any result.
  return [
    { id: 1, name: '项目简介', view: <HeadSection {...props} /> },
    paragraph(2, '培养目标', cultivateOf(info)),
    {
      id: 3,
      name: '申请要求',
      view: limits && (
        <SectionBox title="申请要求">
          <ProgrammeHtml html={limits} />
        </SectionBox>
      ),
    },
    {
      id: 4,
      name: 'GPA要求',
      view: info.gpa_explanation && <GpaSection {...props} />,
      // Its suggestions lie over the next sections.
      hangsOut: true,
    },
    {
      id: 5,
      name: '语言要求',
      view: (info.lang?.length || base?.lang_desc) && <LanguageSection {...props} />,
    },
    { id: 6, name: '申请时间', view: apptime_v2?.length && <RoundsSection intakes={apptime_v2} /> },
    {
      id: 7,
      name: '顾问解析',
      view: base?.viewpoint_app?.length && <AnalysisSection {...props} />,
    },
    paragraph(OFFICER_SECTION, '招生官说', base?.officer_talkdesc),
    {
      id: 8,
      name: '课程设置',
      view: courses?.course_list.length && <CourseSetting {...props} data={courses} />,
    },
    {
      id: 9,
      name: '细分方向',
      view: hasNoCourses && track?.length && (
        <TracksSection introduction={base?.track} groups={track} />
      ),
    },
    { id: 16, name: '就业报告', view: Boolean(info.job_report) && <JobReportSection {...props} /> },
    { id: 10, name: '项目动态', view: info.record_list?.length && <UpdatesSection {...props} /> },
    isBritish(info.base?.country_id)
      ? { id: 11, name: '申录数据', view: info.newest_apply_info && <UkDataSection {...props} /> }
      : {
          id: 11,
          name: '录取报告',
          view: appoffer_report && (
            <SectionBox>
              <NewCardReport
                data={[appoffer_report]}
                pageData={{ pageId: PageNames.NewMajor, f_related_id: id }}
              />
            </SectionBox>
          ),
        },
    {
      id: 12,
      name: '留学资讯',
      view: article?.list?.length && (
        <ArticleSection
          articles={article.list}
          count={article.count}
          allAddress={listAddress(8888, 2)}
          postAnalyticsData={postAnalyticsData}
        />
      ),
    },
    {
      id: 13,
      name: '视频讲座',
      view: video?.list?.length && (
        <LectureStrip
          lectures={video.list}
          count={video.count}
          allAddress={listAddress(888, 1)}
          postAnalyticsData={postAnalyticsData}
        />
      ),
    },
    { id: 14, name: '面试经验', view: info.mianshi?.length && <InterviewsSection {...props} /> },
    { id: 15, name: '成功案例', view: cases },
  ];
}
