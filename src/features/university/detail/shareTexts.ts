/*
 * Builds what the share dialog needs for a university. shareNote joins independent parts for
 * introduction, rank, fees, programmes and hashtags; a part without data returns an empty string
 * and so vanishes together with its heading. shareParams adds the link, title and icon, and puts
 * the note in as one of several texts.
 */
import type { Id } from '#/api/catalogue/Id';
import { ShareUrlPrefix } from '#/api/clientConfig';
import type { MajorListRow } from '#/cards/programmes/MajorListRow';
import type { ShareParams } from '#/navigation/share/ShareParams';
import { sharedRank } from './rankRules';
import type { UnivBaseInfo } from './UnivBaseInfo';

const INTRO_LENGTH = 150;
const PROGRAMMES = 5;

function introPart({ univ_info }: UnivBaseInfo) {
  if (!univ_info) return '';
  // 150 characters pass unchanged; 151 become the first 150 and '...'. The text is already plain
  // when it comes from loadUniversity, so the cut can't split a tag.
  const cut = univ_info.length > INTRO_LENGTH ? '...' : '';
  return `🏫学校简介：${univ_info.slice(0, INTRO_LENGTH)}${cut}\n-\n`;
}

function rankPart(university: UnivBaseInfo, name: string) {
  // Just one ranking is named, the one that sharedRank picks by country, even if the university
  // has a place in several.
  const rank = sharedRank(university);
  if (!rank) return '';
  return `${name}排名：\n${rank.year ? `${rank.year}年` : ''}${rank.name}排名第${rank.value}名`;
}

function feePart(university: UnivBaseInfo, name: string) {
  // Spreading a missing fee adds nothing to its label, and the empty array then drops the line. A
  // living fee of '6' with the coin '万' gives '生活费：约6万'.
  const lines = [
    { label: '学费：', ...university.tuition_fee_text },
    { label: '住宿费：', ...university.room_fee_text },
    { label: '生活费：约', ...university.living_fee_text },
  ].flatMap(({ label, fee, coin }) => (fee ? `\n${label}${fee}${coin ?? ''}` : []));
  return lines.length > 0 ? `\n${name}留学费用：${lines.join('')}\n-\n` : '';
}

function programmePart(majors: readonly MajorListRow[], name: string) {
  const lines = majors.slice(0, PROGRAMMES).map(({ major_cname, edu_years, edu_fee }) => {
    // One known fact is enough for the line, and '/' stands in for the other: a fee of 9万 without
    // years reads '学制 /、学费9万'. With neither, the programme keeps just its name.
    const facts = edu_years || edu_fee ? `\n💡学制 ${edu_years || '/'}、学费${edu_fee || '/'}` : '';
    return `\n✅${major_cname ?? ''}${facts}`;
  });
  return lines.length > 0 ? `${name}热门专业：${lines.join('')}\n-` : '';
}

/** The long text of a Xiaohongshu note. */
export function shareNote(university: UnivBaseInfo, majors: readonly MajorListRow[]) {
  const name = university.univ_name ?? '';
  // The parts bring their own line breaks, so they are joined with nothing between them; a
  // separator here would show up around the empty ones.
  return [
    introPart(university),
    rankPart(university, name),
    feePart(university, name),
    programmePart(majors, name),
    `\n#留学 #留学申请 #留学${university.country_name ?? ''} #${name} #Orvane留学 #Orvane留学App`,
  ].join('');
}

export function shareParams(
  university: UnivBaseInfo,
  majors: readonly MajorListRow[],
  { id, wxPath }: { id: Id; wxPath?: string },
): ShareParams {
  const name = university.univ_name ?? '';
  const shareLink = `${ShareUrlPrefix()}/univ/${id}`;
  // The icon is chosen with `||`, so an empty share_cover_url falls back to the logo. The Weibo
  // text carries the link within its words.
  return {
    shareTypeArr: [2, 3, 7, 0, 1, 10001],
    shareTitle: name,
    shareText: university.univ_ename ?? '',
    shareIcon: university.share_cover_url || university.imageurl || '',
    shareLink,
    shareWXMinPath: `/${wxPath}?id_univ=${id}`,
    shareWbText: `${name}研究生申请要求及留学费用，分享自@Orvane留学 ${shareLink}`,
    shareXhsTitle: name,
    shareXhsText: shareNote(university, majors),
  };
}
