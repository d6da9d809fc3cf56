/*
 * Checks the text of a share note part by part. Each row of the table gives a few fields and the
 * beginning expected from them, and the constant tail of hashtags is added to it; a second test
 * covers the programmes.
 */
import { shareNote } from './shareTexts';
import type { UnivBaseInfo } from './UnivBaseInfo';

const TAGS = '\n#留学 #留学申请 #留学英国 #某大 #Orvane留学 #Orvane留学App';
const QS = { value: 2, year: 2027 };

/**
 * The fields are spread last, so a row can override the default name and country. The default
 * country is what puts 留学英国 among the tags.
 */
const noteOf = (fields: UnivBaseInfo, majors: Parameters<typeof shareNote>[1] = []) =>
  shareNote({ univ_name: '某大', country_name: '英国', ...fields }, majors);

// The rows hold the edges: a fee of '' drops its line although a currency is given, 150 characters
// stay whole while 151 are cut, and a rank without a year loses the year's prefix. With country 12
// the second entry, U.S.News, is used, and a value of 0 there counts as no rank.
test.each<[UnivBaseInfo, string]>([
  [{ shotcut: null, room_fee_text: { fee: '', coin: '元' } }, ''],
  [{ univ_info: '好'.repeat(150) }, `🏫学校简介：${'好'.repeat(150)}\n-\n`],
  [{ univ_info: '好'.repeat(151) }, `🏫学校简介：${'好'.repeat(150)}...\n-\n`],
  [{ shotcut: [{ value: '2' }] }, '某大排名：\nQS排名第2名'],
  [
    { country_id: 12, shotcut: [QS, { value: 5, year: 2026 }] },
    '某大排名：\n2026年U.S.News排名第5名',
  ],
  [{ country_id: 12, shotcut: [QS, { value: 0 }] }, ''],
  [
    { tuition_fee_text: { fee: '27' }, living_fee_text: { fee: '6', coin: '万' } },
    '\n某大留学费用：\n学费：27\n生活费：约6万\n-\n',
  ],
])('the note of %j', (fields, beginning) => {
  expect(noteOf(fields)).toBe(beginning + TAGS);
});

test('the note lists five programmes with what is known of them', () => {
  // Six programmes go in and five come out. Only the first, with id 0, has a fee, so it alone gets
  // a line of facts, with '/' for the unknown years.
  const majors = [...'甲乙丙丁戊己'].map((major_cname, id) => ({
    id,
    major_cname,
    edu_fee: id ? null : '9万',
  }));
  expect(noteOf({}, majors)).toBe(
    `某大热门专业：\n✅甲\n💡学制 /、学费9万\n✅乙\n✅丙\n✅丁\n✅戊\n-${TAGS}`,
  );
});
