/*
 * Builds the texts shown for a consultant and the share content of the profile and honours pages,
 * with empty strings for missing fields.
 */
import { ShareUrlPrefix } from '#/api/clientConfig';
import type { AdviserProfile, HonorTag } from '#/cards/records';
import type { ShareParams } from '#/navigation/share/ShareParams';

export const gradeOf = ({ level, position }: AdviserProfile) => `${level ?? ''}${position ?? ''}`;

/**
 * Only the first character of the name is used, 'A' for 'Anna'. Spreading splits by code point, so
 * a rare character stored as two units stays whole.
 */
export const profileShare = (id: string, profile: AdviserProfile): ShareParams => ({
  shareTitle: `Orvane留学-${gradeOf(profile)}${[...(profile.name ?? '')][0] ?? ''}老师`,
  shareText: profile.intro ?? '',
  shareIcon: profile.ava ?? '',
  shareLink: `${ShareUrlPrefix()}/adviser/${id}`,
  shareWXMinPath: `/subpages/adviser/index?id=${id}&from=app`,
});

/**
 * Names at most four honours, however many there are.
 */
export function honourShare(id: string, { name, ava, tag }: AdviserProfile): ShareParams {
  const honours = (tag ?? []).slice(0, 4).map((honour) => honour.name);
  return {
    shareTitle: `Orvane留学-${name ?? ''}老师的荣誉墙`,
    shareText: `荣获Orvane留学${honours.join('、')}`,
    shareIcon: ava ?? '',
    shareLink: `${ShareUrlPrefix()}/adviserhonor/${id}`,
    shareWXMinPath: `/subpages/adviser/honor/index?id=${id}&from=app`,
  };
}

/**
 * Splits at the hyphens: a second part of '05' becomes '05月', and without one the month stays
 * empty.
 */
export function honourDate({ receive_time }: HonorTag) {
  const [year = '', month] = (receive_time ?? '').split('-');
  return { year, month: month ? `${month}月` : '' };
}
