import { numberFormat } from '#/core/text/numberFormat';
import { levelOf, type MemberLevel, memberLevels } from './memberLevels';

type Figures = { level_id?: number | string | null; contribute?: number | string | null };

/** Where a student stands. At the top there is no `ascent`. */
export function standingOf({ level_id, contribute }: Figures) {
  const current = levelOf(level_id);
  const value = Number(contribute) || 0;
  const next = memberLevels.find(({ level }) => level === current.level + 1);
  const ascent = next && {
    to: next.name,
    /** In percent. */
    progress: ((value - current.contribution) * 100) / (next.contribution - current.contribution),
    remaining: next.contribution - value,
  };
  return { current, value, ascent };
}

export type Standing = ReturnType<typeof standingOf>;

/** What a level's card says to a student. With an `ascent`, its bar stands over the verdict. */
export function cardTexts(card: MemberLevel, { current, value, ascent }: Standing) {
  const own = card.level >= current.level ? `贡献值 ${numberFormat(value)}` : undefined;
  const lack = (missing: number) => `还需${numberFormat(missing)}贡献值可升级`;
  if (value < card.contribution) return { own, verdict: lack(card.contribution - value) };
  if (card === current && ascent) return { own, verdict: lack(ascent.remaining), ascent };
  return { own, verdict: card === memberLevels.at(-1) ? '您已达到最高等级' : '已达到该等级' };
}
