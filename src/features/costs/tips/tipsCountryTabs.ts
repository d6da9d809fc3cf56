export const tipsCountryTabs = [
  { id: 7, label: '英国' },
  { id: 12, label: '美国' },
  { id: 11, label: '中国香港' },
  { id: 10, label: '新加坡' },
  { id: 9, label: '澳大利亚' },
  { id: 13, label: '中国澳门' },
] as const;

export type TipsCountry = (typeof tipsCountryTabs)[number]['id'];

/** The country that an address asks for; the first one where that has no article. */
export const tipsCountryOf = (type: unknown): TipsCountry =>
  (tipsCountryTabs.find(({ id }) => id === Number(type)) ?? tipsCountryTabs[0]).id;
