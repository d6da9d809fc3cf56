import { contentUrl } from '../hosts.ts';
import type { University } from './universities.ts';

/** A photo of a university, or a film with the photo as its cover. */
export type Photo = { id: number; kind: number; caption: string; url: string; isFilm: boolean };

/** Their ids are their places, from 1. */
export const PHOTO_KINDS = ['视频', '校园', '宿舍', '图书馆'];

const CAPTIONS = [
  ['校园漫步', '学生的一天'],
  ['主楼', '中央草坪', '教学楼', '礼堂', '学生中心'],
  ['新生宿舍', '研究生公寓', '宿舍庭院'],
  ['中央图书馆', '自习大楼'],
];

/** The first university has all; the last none; the others have pictures of their campus and dormitories. */
export function photosOf({ id, name }: University): Photo[] {
  if (id === 60) return [];
  return CAPTIONS.flatMap((captions, index) => {
    if (id !== 1 && (index === 0 || index === 3)) return [];
    return captions.map((caption, place) => ({
      id: id * 100 + index * 10 + place,
      kind: index + 1,
      caption,
      url: contentUrl(`campus/1500x1000/${name} ${caption}.png`),
      isFilm: index === 0,
    }));
  });
}
