/*
 * Tries the parser on made-up markup and on the real articles, and checks which country an address
 * leads to.
 */
import { parseTipsContent } from './parseTipsContent';
import { tipsArticles } from './tipsArticles';
import { tipsCountryOf } from './tipsCountryTabs';

test('only headings, paragraphs and pictures are kept', () => {
  // Only a span of class `num` becomes a number. The one of class `other` loses its tags but keeps
  // its text, hence '2吃'. Entities stay undecoded and inner line breaks remain.
  const markup = `stray <h2 id="a"><span class='num'>1</span> 住 </h2><div>gone</div>
    <p>a <b>b</b> &amp;\n  c</p><img alt="" src='x.png'><h3><span class="other">2</span>吃</h3>`;
  expect(parseTipsContent(markup)).toEqual([
    { type: 'h2', text: '住', num: '1' },
    { type: 'p', text: 'a b &amp;\n  c' },
    { type: 'img', src: 'x.png' },
    { type: 'h3', text: '2吃' },
  ]);
});

test.each([
  [7, 'h2', 7, 26, ['2 uk/pic-1.png']],
  [9, 'h2', 8, 19, ['3 aust/pic-1.png']],
  [10, 'h3', 15, 15, ['2 sg/pic-1.png', '15 sg/pic-2.png']],
  [11, 'h2', 4, 27, ['2 hk/pic-1.png']],
  [12, 'h2', 6, 6, ['1 usa/pic-1.png']],
  [13, 'h2', 5, 11, ['5 macao/pic-1.png']],
] as const)('article %d is read whole', (id, heading, sections, paragraphs, pictures) => {
  const blocks = parseTipsContent(tipsArticles[id].content);
  // Reads the number from the badge, or else from the start of the heading's text. Other blocks
  // give an empty array, which flatMap drops.
  const numbers = blocks.flatMap((block) =>
    block.type === heading ? Number.parseInt(block.num ?? block.text, 10) : [],
  );
  // Collects pictures with no paragraph right after them, each with the count of headings before
  // it: '2 uk/pic-1.png' stands in the second section.
  const closings = blocks.flatMap((block, index) => {
    if (block.type !== 'img' || blocks[index + 1]?.type === 'p') return [];
    const section = blocks.slice(0, index).filter(({ type }) => type === heading).length;
    return `${section} ${block.src.split('/tips/')[1]}`;
  });
  expect(numbers).toEqual(Array.from({ length: sections }, (_, index) => index + 1));
  expect(blocks.filter(({ type }) => type === 'p')).toHaveLength(paragraphs);
  expect(closings).toEqual(pictures);
});

test('an address without an article opens the first', () => {
  expect([' 11 ', 13, '8', 'x', undefined].map(tipsCountryOf)).toEqual([11, 13, 7, 7, 7]);
});
