/*
 * Turns a case into the data for the share menu: titles, links and a longer note in plain text.
 * The note is put together from optional lines, and those without data fall away before joining.
 * Missing fields become '' in the other texts, so even an empty record gives a complete result.
 */
import { ShareUrlPrefix } from '#/api/clientConfig';
import { isSet } from '#/core/values/isSet';
import { programmeHashtag } from '#/navigation/share/programmeHashtag';
import type { ShareParams } from '#/navigation/share/ShareParams';
import type { CaseDetail } from './CaseDetail';
import { gpaScale } from './caseRules';

/** Leaves room for "offer" in the title of a Xiaohongshu note. */
const LONGEST_NAMES = 17;

function noteOf(id: string, detail: CaseDetail) {
  const { univ_name, major_name, cuniv_news, cmajr_news, gpa_score, langs, exp } = detail;
  const scale = gpaScale(detail);
  // The scale decides whether a percentage is shown, but the value is printed as it came: '88.0'
  // gives 88.0分.
  const percent = scale?.percent ? `${detail.gpa_percent_score}分` : '';
  const offers = detail.all_offer ?? [];
  // Ids are compared as strings, since id_news may be a number while the page's id is a string.
  const others = offers.filter(({ id_news }) => String(id_news) !== id);
  const tag = programmeHashtag(univ_name ?? '', major_name ?? '');
  const block = (title: string, lines: string[]) => `${title}：\n${lines.join('\n')}\n-`;

  // Order matters, as the dashes divide the note into blocks. The one after the scores is left out
  // only when there is no GPA and `langs` is an empty list; a missing `langs` keeps it.
  const lines = [
    `姓名：${detail.cname_news ?? ''}\n-`,
    univ_name && `录取学校：${univ_name}`,
    major_name && `录取专业：${major_name}`,
    cuniv_news && `毕业学校：${cuniv_news}`,
    cmajr_news && `毕业专业：${cmajr_news}`,
    '-',
    isSet(gpa_score) && `均分成绩：${gpa_score}${scale?.text ?? ''}${percent}`,
    langs?.length && `语言成绩：${langs.join(' ')}`,
    (isSet(gpa_score) || langs?.length !== 0) && '-',
    exp?.length &&
      block(
        '主要经历',
        exp.map(({ from_exp, point_exp }) => `${from_exp ?? ''} ${point_exp ?? ''}`),
      ),
    offers.length > 1 &&
      block(
        '其他offer',
        others.map(({ title_news }) => title_news ?? ''),
      ),
    `#留学 #留学${detail.country_name ?? ''} #${univ_name ?? ''}offer #${cuniv_news ?? ''} ${tag} #Orvane留学 #Orvane留学App \n`,
  ];
  // Drops each undefined, false, '' or 0 left by a condition above, so no blank lines appear.
  return lines.filter(Boolean).join('\n');
}

export function caseShare(id: string, detail: CaseDetail): ShareParams {
  const title = detail.title_news ?? '';
  const university = detail.univ_name ?? '';
  // Names of 6 and 11 characters make 17 and both stay in the note's title; 6 and 12 make 18, and
  // only the university is kept.
  const names = university + (detail.major_name ?? '');
  const shareLink = `${ShareUrlPrefix()}/newst/${id}`;
  return {
    shareTitle: title,
    shareText: detail.detail_news ?? '',
    shareIcon: detail.avatar_news ?? '',
    shareLink,
    shareWXMinPath: `/subCollege/case/detail?id_news=${id}&from=app`,
    shareTypeArr: [2, 3, 7, 0, 1, 10001],
    shareWbText: `${title}，分享自@Orvane留学 ${shareLink}`,
    shareXhsTitle: `${names.length > LONGEST_NAMES ? university : names}offer`,
    shareXhsText: noteOf(id, detail),
  };
}
