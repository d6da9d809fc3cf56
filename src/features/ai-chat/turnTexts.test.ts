/*
 * Checks the wording of both texts: the clause about experiences must vanish when there are none,
 * and the phrase must join its parts in a fixed order.
 */
import { openingText, preferencePhrase } from './turnTexts';

test.each([
  [{}, ''],
  [{ competition_desc: '国赛', internship_desc: null }, '，有国赛的竞赛经历'],
  [{ internship_desc: '券商', scientific_desc: '论文' }, '，有券商的实习经历、论文的科研经历'],
])('the opening text with %j', (experiences, clause) => {
  const dialog = { id: 1, cust_school_name: '南京大学', cust_major_name: '金融学', cust_gpa: 86 };
  expect(openingText({ ...dialog, ...experiences })).toBe(
    `小澜您好，我的本科学校是南京大学，本科专业是金融学，GPA是86分${clause}，请为我推荐合适的留学选校方案`,
  );
});

test('a phrase names whole values, in the order of their lists', () => {
  const options = [
    { value: 1, title: '英国' },
    { value: 2, title: '新加坡' },
    { value: 12, title: '美国' },
  ];
  // '12,1' must match 1 and 12 but not 2, and 英国 comes first although 12 was chosen before 1.
  const phrase = preferencePhrase({
    regions: { options, chosen: '12,1' },
    directions: { options: [{ value: '101', title: '金融' }], chosen: '101' },
    style: { options: [{ value: 3, title: '稳妥录取' }], chosen: '3' },
    language: { title: '雅思', score: '6.5' },
  });
  expect(phrase).toBe('给我换一批英国地区、美国地区、金融方向、稳妥一点、雅思6.5分可申请的');
});
