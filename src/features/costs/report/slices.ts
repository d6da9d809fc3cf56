/*
 * Turns a cost report's fee items into chart slices, and works out the share text and the card
 * place of a slice. Both of these need the values of the whole chart, since a share depends on the
 * sum and an angle on the other slices.
 */
import { ringSweeps } from '#/ui/chart/ringGeometry';
import { listIn } from '../listIn';
import type { CostReport } from '../records';

export type CostTab = 'study' | 'plan';

export type CostSlice = {
  id: string;
  label: string;
  value: number;
  color: string;
  icon?: string;
  desc: string;
};

const PALETTES = {
  study: ['#FF6A00', '#FF8A00', '#FFB45D', '#A9ACA4', '#D8D1CB', '#F8E4E5'],
  plan: ['#39F000', '#9DE94C', '#E4F000', '#A7AEA1', '#D8DDD4', '#C9D7BE'],
};

/**
 * Looked up by the exact `fee_type`, hence several names for one icon; a type that is not listed
 * leaves the slice without one.
 */
const ICONS = new Map([
  ['学费', 'icon-xuefei'],
  ['住宿费', 'icon-zhusu'],
  ['饮食费', 'icon-yinshi'],
  ['出行费', 'icon-chuxing'],
  ['娱乐费', 'icon-yule'],
  ['旅游费', 'icon-lvxing'],
  ['中介费', 'icon-zhongjie'],
  ['语言', 'icon-yuyan'],
  ['语言考试', 'icon-yuyan'],
  ['签证', 'icon-qianzheng'],
  ['签证费', 'icon-qianzheng'],
  ['保险', 'icon-baoxian'],
  ['保险费', 'icon-baoxian'],
  ['体检', 'icon-tijian'],
  ['机票', 'icon-jipiao'],
]);

/**
 * A fee that is no number, such as '待定', becomes NaN and then 0. Plan ids use the item's own id
 * where it has one, so they are only as distinct as those; study ids use the place in the list.
 */
export const slicesOf = (report: CostReport, tab: CostTab): CostSlice[] =>
  listIn(tab === 'study' ? report.life_fee_items : report.prepare_fee_items).map((item, index) => ({
    id: `${tab}-${tab === 'plan' ? (item.id ?? index) : index}`,
    label: item.fee_type ?? '',
    value: Number(item.fee) || 0,
    color: PALETTES[tab][index % 6] ?? '',
    icon: ICONS.get(item.fee_type ?? ''),
    desc: item.desc ?? '',
  }));

/** "3.5万 (12.5%)" */
export function shareText(value: number, values: readonly number[]) {
  const sum = values.reduce((all, one) => all + one, 0);
  // Without the check, a sum of 0 would print NaN for 0 / 0.
  return `${value.toFixed(1)}万 (${(sum ? (value / sum) * 100 : 0).toFixed(1)}%)`;
}

/** Where a slice's card stands, in design units from the chart's edges: on the side that the slice faces. */
export function cardPlace(
  values: readonly number[],
  index: number,
): { top: number; left?: number; right?: number } {
  const sweep = ringSweeps(values)[index];
  // An empty slice faces no side, so its card gets a fixed place.
  if (!sweep || sweep.end === sweep.start) return { left: 98, top: 26 };
  // The mean of both ends in radians: a sweep from 0 to 90 gives π / 4, so x is 0.71 and y is
  // -0.71. As y points down, that slice faces up and its card goes above the chart.
  const middle = ((sweep.start + sweep.end) / 360) * Math.PI;
  const [x, y] = [Math.sin(middle), -Math.cos(middle)];
  if (y < -0.45) return { left: 98, top: -34 };
  const top = y > 0.35 ? 122 : 52;
  if (x > 0.35) return { right: -2, top };
  return x < -0.35 ? { left: -2, top } : { left: 98, top: 136 };
}
