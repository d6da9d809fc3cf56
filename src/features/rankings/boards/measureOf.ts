/*
 * Turns a row into what its board shows: icon, label, colour, a text and a value in percent.
 * Counts become percentages of the first row's count, while rates are percentages already.
 */
import type { Id } from '#/api/catalogue/Id';
import { numberFormat } from '#/core/text/numberFormat';
import { colors } from '#/ui/theme';
import type { UkRow } from './ukBoards';

type Figure = Id | null | undefined;

/**
 * 50 against 200 gives 25. A missing, zero or unreadable `most` gives 0 and so avoids dividing by
 * zero. Nothing is capped: a count above that of the first row exceeds 100.
 */
const count = (own: Figure, most: Figure) => ({
  value: Number(most) ? ((Number(own) || 0) * 100) / Number(most) : 0,
  text: numberFormat(Number(own)),
});

/**
 * Only the value is forced to a number; the text keeps what was sent, with 0 standing in for null.
 */
const rate = (own: Figure) => ({ value: Number(own) || 0, text: `${own ?? 0}%` });

/** What a board says of a programme. Counts are measured against those of its first row. */
export function measureOf(from: number, row: UkRow, first?: UkRow) {
  switch (from) {
    case 1:
      return {
        icon: 1,
        label: '申请数',
        color: '#25D46C',
        ...count(row.apply_count, first?.apply_count),
      };
    case 2:
      return {
        icon: 2,
        label: '录取数',
        color: colors.brand,
        ...count(row.pass_count, first?.pass_count),
      };
    case 3:
      return { icon: 3, label: '失败率', color: '#9A9493', ...rate(row.difficult_rate) };
    // Takes board 4 and also numbers that name no board.
    default:
      return { icon: 4, label: '录取率', color: colors.accent, ...rate(row.accept_rate) };
  }
}
