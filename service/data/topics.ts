import type { Fields } from '../family.ts';
import { CASES } from './cases.ts';

/** A list that the editors have put together. */
export type Topic = {
  id: number;
  title: string;
  /** What it lists: 1 universities, 2 programmes, 3 cases. */
  type: 1 | 2 | 3;
  reading: number;
  /** The filter that finds its rows. */
  filter: Fields;
  /** Of its page, where that is not a banner below the header and filters below the banner. */
  look?: 'underHeader' | 'plain' | 'withdrawn';
};

const tagId = (tag: string) =>
  CASES.flatMap(({ tags }) => tags).find(({ name }) => name === tag)?.id;

export const TOPICS: Topic[] = [
  {
    id: 1,
    title: 'QS百强名校，一次看全',
    type: 1,
    reading: 23_410,
    filter: { rank_type: 'qs_rank', rank_params: '1,2' },
  },
  {
    id: 2,
    title: '一年就能毕业的硕士专业',
    type: 2,
    reading: 18_275,
    filter: { edu_years: '2' },
    look: 'underHeader',
  },
  {
    id: 3,
    title: '双非背景拿到的百强录取',
    type: 3,
    reading: 12_860,
    filter: { tag_id: tagId('双非逆袭') },
  },
  {
    id: 4,
    title: '英国院校速览',
    type: 1,
    reading: 6_420,
    filter: { area_id: '7' },
    look: 'plain',
  },
  { id: 5, title: '去年的春季入学', type: 2, reading: 3_105, filter: {}, look: 'withdrawn' },
];
