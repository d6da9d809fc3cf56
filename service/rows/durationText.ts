/** "1年", "18个月" */
export const durationText = (months: number) =>
  months % 12 === 0 ? `${months / 12}年` : `${months}个月`;
