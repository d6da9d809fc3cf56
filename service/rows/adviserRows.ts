import type { Adviser } from '../data/advisers.ts';
import { articlesOf, casesOf, evaluationsOf, honoursOf, isNewcomer } from '../data/adviserWork.ts';
import type { AdmissionCase } from '../data/cases.ts';
import { contentUrl } from '../hosts.ts';
import { beijingTime } from './beijingTime.ts';
import { caseRecord } from './caseRecord.ts';

const day = (time: number) => beijingTime(time).slice(0, 10);

export const tagsOf = (adviser: Adviser) => (isNewcomer(adviser) ? [] : adviser.tags);

export function libraryRow(adviser: Adviser) {
  const [article] = articlesOf(adviser);
  return {
    id: adviser.id,
    ava: adviser.avatar,
    name: adviser.name,
    level_text: adviser.level,
    position_text: adviser.position,
    tag: tagsOf(adviser),
    work_year: adviser.workYears,
    news_count: casesOf(adviser).length,
    article: article ? { id: article.id, title: article.title } : {},
  };
}

export function adviserProfile(adviser: Adviser) {
  const { id, name, avatar, level, position, intro } = adviser;
  const honours = honoursOf(adviser);
  const visits = ['访校', '宣讲会'].map((at) => contentUrl(`campus/750x500/${name} ${at}.png`));
  return {
    ...{ id, name, level, position, intro },
    ava: avatar,
    work_year: adviser.workYears,
    case_count: casesOf(adviser).length,
    talk_count: adviser.talks,
    tag_num: honours.length,
    tag: honours.map(({ name, badge, receivedAt }) => ({
      name,
      icon: contentUrl(`medal/120x120/${badge}.png`),
      receive_time: day(receivedAt),
    })),
    adviser_pictures: isNewcomer(adviser)
      ? []
      : [contentUrl(`people/750x750/${name}.png`), ...visits],
  };
}

/** With the fields of both the consultant's page and the marketing page. */
export function adviserCaseRow(one: AdmissionCase) {
  const { university, cname } = one.programme;
  const record = caseRecord(one);
  return {
    ...record,
    detail_news: [one.isFresh ? '应届生' : '已毕业', ...record.detail_news.split(' ')].join('，'),
    exp: one.id % 7 === 0 ? '' : record.exp,
    avatar_news: university.logo,
    avatar_news_origin: contentUrl(`letter/156x210/${university.name}.png`),
    univrank_news: `QS世界大学排名第${university.qs}`,
    intime_news: record.time_news,
    auniv_news: university.name,
    majr_news: cname,
    qs_sort: university.qs <= 100 ? university.qs : 0,
  };
}

export const evaluationRows = (adviser: Adviser) =>
  evaluationsOf(adviser).map(({ admission, text, score, label, pictures }) => {
    const { university, direction } = admission.programme;
    return {
      avatar: contentUrl(`people/200x200/${admission.student}${admission.id}.png`),
      name_cust: admission.student,
      evaluate_time: day(admission.publishedAt),
      tab_cust: label,
      admission_info: `${university.name} ${direction.name} ${admission.season}年入学`,
      evaluate_cont: text,
      evaluate_imgs: Array.from({ length: pictures }, (_, index) =>
        contentUrl(`campus/600x600/${university.name} ${index}.png`),
      ),
      score,
    };
  });
