import type { Programme } from '../data/programmes.ts';

/** Its name, its second name, and the least in each skill for a total. */
const EXAMS: Record<keyof Programme['languages'], [string, string, (total: number) => number]> = {
  ielts: ['雅思', 'IELTS', (total) => total - 0.5],
  toefl: ['托福', 'TOEFL', (total) => Math.floor(total / 4) - 3],
  newToefl: ['托福（新版）', '', (total) => total - 0.5],
  pte: ['PTE', '', () => 0],
  cet6: ['六级', 'CET-6', () => 0],
};

/** What a programme asks for in each exam: in bands, and in the one text of American programmes. */
export const languageRows = ({ id, languages, university }: Programme) =>
  Object.entries(EXAMS).flatMap(([exam, [name, ename, leastOf]]) => {
    const total = languages[exam as keyof typeof EXAMS];
    if (!total) return [];
    const band = (place: number, segment_desc: string, score: number) => {
      const least = String(leastOf(score) || '/');
      const skills = { Listening: least, reading: least, writing: least, speaking: least };
      return { id: place, segment_desc, total: String(score), ...skills };
    };
    const segments =
      id === 1 && exam === 'ielts'
        ? [band(1, '直接入学', total), band(2, '先读6周语言班', total - 0.5)]
        : [band(1, '', total)];
    const ac = Number(university.region.name !== '美国' || exam !== 'pte');
    const min = leastOf(total) ? `各项不低于${leastOf(total)}` : '';
    return [{ name, ename, ac, total: String(total), min, segments }];
  });
