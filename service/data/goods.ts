/*
 * Holds three goods and one reward as fixed data; `picture` builds the image path from a glyph's
 * name, so each name used here needs a file of that name under `goods/`.
 */
import { contentUrl } from '../hosts.ts';

const picture = (glyph: string) => contentUrl(`goods/${glyph}.png`);

export const GOODS = [
  { id: 1, name: '留学行前收纳背包', price: 60, isPhysical: true, picture: picture('backpack') },
  {
    id: 2,
    name: '雅思口语精讲课兑换码',
    price: 20,
    isPhysical: false,
    picture: picture('headphones'),
  },
  {
    id: 3,
    name: '海外名校访学机票补贴',
    price: 50_000,
    isPhysical: true,
    picture: picture('plane'),
  },
];

/** What everybody has won at a lecture. */
export const REWARD = {
  id: '1',
  reward_url: picture('gift'),
  reward_name: '帆布袋',
  replay_name: '申请讲座',
  create_time: '2026-10-08',
};
