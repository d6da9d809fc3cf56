/*
 * Turns a programme's record into the texts and links used for sharing. `programmeShare` gives the
 * link, icon and general texts, while `sheetFields` adds the channels and a longer note made of
 * the facts that are known. Both build on the same title.
 */
import { ShareUrlPrefix } from '#/api/clientConfig';
import { handleHtml } from '#/core/text/handleHtml';
import { isSet } from '#/core/values/isSet';
import { programmeHashtag } from '#/navigation/share/programmeHashtag';
import type { ShareParams } from '#/navigation/share/ShareParams';
import type { MajorInfo } from '../records';
import { amountText, cultivateOf, otherLimitsOf, programmeTitle } from './programmeTexts';

/**
 * Counted before the three dots are added, so a shortened title has 21 characters.
 */
const LONGEST_TITLE = 18;

export function programmeShare(id: string, info: MajorInfo): ShareParams {
  const title = programmeTitle(info);
  const shareLink = `${ShareUrlPrefix()}/majr/${id}`;
  return {
    shareIcon: info.school?.imageurl ?? '',
    shareText: info.base?.major_ename ?? '',
    shareTitle: title,
    shareLink,
    shareWXMinPath: `/subCollege/major/detail?id_majr=${id}&from=app`,
    shareWbText: `${title}硕士研究生申请要求及留学费用，分享自@Orvane留学 ${shareLink}`,
  };
}

/** What the sheet needs on top: its channels, and the note for Xiaohongshu. */
export function sheetFields(info: MajorInfo): ShareParams {
  const { base, edu_years, edu_fee, in_month } = info;
  const title = programmeTitle(info);
  const school = info.school?.univ_name ?? '';
  const goals = cultivateOf(info);
  const limits = otherLimitsOf(info);
  const tag = programmeHashtag(school, base?.major_cname ?? '');
  // Missing facts leave undefined, `false` or an empty string here, and `filter(Boolean)` drops
  // them before joining, so no blank lines appear. Each closing dash belongs to its own entry and
  // goes with it. The title, school and hashtag lines are always kept, and so is the last one,
  // because a string of spaces is truthy.
  const lines = [
    `🎓${title}（${base?.major_ename ?? ''}）`,
    edu_years && `项目时长：${amountText(edu_years)}`,
    edu_fee && `项目学费：${amountText(edu_fee)}`,
    isSet(in_month?.value) && `入学时间：${amountText(in_month)}`,
    `所属学校：${school}\n-`,
    goals && `💡培养目标：\n${goals}\n-`,
    limits && `🌟申请要求\n${handleHtml(limits)}\n-`,
    `#留学 #留学${info.country_name ?? ''} #${school} ${tag} #Orvane留学 #Orvane留学App `,
    ' '.repeat(10),
  ];
  return {
    shareTypeArr: [2, 3, 7, 0, 1, 10001],
    shareXhsTitle: title.length > LONGEST_TITLE ? `${title.slice(0, LONGEST_TITLE)}...` : title,
    shareXhsText: lines.filter(Boolean).join('\n'),
  };
}
