import type { Fields } from '#/api/types';

const WAN = 10_000;

/** Panels hold the bounds of a year's tuition in units of 10,000 yuan. An open bound is sent as "". */
export const inYuan = ({ edu_fee_min, edu_fee_max }: Fields) => ({
  edu_fee_max: Number(edu_fee_max) * WAN || '',
  edu_fee_min: edu_fee_min === undefined ? '' : Number(edu_fee_min) * WAN,
});
