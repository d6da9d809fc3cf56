import { contentUrl } from '../hosts.ts';

export type Region = {
  id: number;
  name: string;
  flag: string;
  /** The money that fees are named in, and its worth in yuan. */
  coin: string;
  yuan: number;
  /** A year's usual tuition and living cost, in that money. */
  tuition: number;
  living: number;
  /** How long a master's programme takes, in months. */
  months: number[];
};

/** The ids are the app's own. */
const TABLE: [number, string, string, number, number, number, number[]][] = [
  [7, '英国', '英镑', 9.4, 29_000, 14_000, [12]],
  [11, '中国香港', '港币', 0.91, 210_000, 110_000, [12, 12, 18]],
  [10, '新加坡', '新币', 5.5, 49_000, 20_000, [12, 12, 18]],
  [12, '美国', '美元', 7.1, 56_000, 22_000, [12, 18, 24]],
  [9, '澳大利亚', '澳元', 4.7, 49_000, 27_000, [18, 24, 24]],
  [13, '中国澳门', '澳门元', 0.89, 120_000, 65_000, [24]],
  [14, '加拿大', '加元', 5.1, 38_000, 18_000, [12, 24, 24]],
  [15, '爱尔兰', '欧元', 8.2, 23_000, 13_000, [12]],
];

export const REGIONS: Region[] = TABLE.map(([id, name, coin, yuan, tuition, living, months]) => ({
  id,
  name,
  flag: contentUrl(`flags/${id}.png`),
  coin,
  yuan,
  tuition,
  living,
  months,
}));
