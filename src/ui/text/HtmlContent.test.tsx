import '#test/awkwardPhone';
import { act, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { View } from 'react-native';
import type { ReactTestRendererJSON } from 'react-test-renderer';
import { type LaidOut, onPhone } from '#test/phoneLayout';
import { HtmlContent } from './HtmlContent';

beforeEach(() => {
  jest.spyOn(Image, 'loadAsync').mockImplementation(async (uri) => {
    if (uri !== 'https://any.test/a.svg') throw new Error('not found');
    return { width: 600, height: 400, release() {} } as never;
  });
});

test('a picture is measured by the library that reads SVG; one that fails leaves its words', async () => {
  const renderImage = jest.fn(() => null);
  const html = '<img src="https://any.test/a.svg"><img src="https://any.test/b.svg" alt="校园">';
  render(<HtmlContent html={html} width={300} renderImage={renderImage} />);

  await screen.findByText('校园');
  const size = { width: 300, maxWidth: '100%', aspectRatio: 1.5 };
  expect(renderImage).toHaveBeenLastCalledWith('https://any.test/a.svg', size);
});

test('every word of an old editor shows, in its colour', () => {
  const html = `<center><font color="red">截止</font></center>
    <p align="right">开学<st1:date>九月</st1:date></p><form><label>学费</label></form>
    <div align="center"><p style="width:90px">流程</p></div>
    <table align="center"><caption>费用</caption>
    <tr bgcolor="#1f4e79"><td style="color:white">雅思</td></tr></table>`;
  render(<HtmlContent html={html} width={300} />);

  expect(screen.getByText('截止')).toHaveStyle({ color: 'red', textAlign: 'center' });
  expect(screen.getByText('九月')).toHaveStyle({ textAlign: 'right' });
  expect(screen.getByText('学费')).toBeOnTheScreen();
  expect(screen.getAllByTestId('p')[1]).toHaveStyle({ minWidth: 90, alignSelf: 'center' });
  expect(screen.getByText('费用')).toBeOnTheScreen();
  expect(screen.getByText('雅思')).not.toHaveStyle({ textAlign: 'center' });
  expect(screen.getByTestId('tr')).toHaveStyle({ backgroundColor: '#1f4e79' });
});

/** Where words and pictures begin, and how wide they are. */
function placesIn({ drawn, node, children }: LaidOut, left = 0, top = 0): number[][] {
  const x = left + node.getComputedLeft();
  const y = top + node.getComputedTop();
  if (drawn.type === 'Text' || children.length === 0)
    return [[x, y, node.getComputedWidth()].map(Math.round)];
  return children.flatMap((child) => placesIn(child, x, y));
}

const LONG = '申请材料一般包括成绩单、推荐信、个人陈述和语言成绩。';
const PICTURE = '<img src="https://any.test/a.svg" style="width:100%">';
const row = (...boxes: [style: string, html: string][]) =>
  `<div style="display:flex;flex-flow:row nowrap">${boxes.map(([style, html]) => `<div style="${style}">${html}</div>`).join('')}</div>`;

test.each([
  [
    'a number in a circle',
    row(['width:25px', '1'], ['', LONG]),
    [
      [0, 0, 25],
      [0, 24, 300],
    ],
  ],
  [
    'a picture beside words',
    row(['width:60px;flex:0 0 auto', PICTURE], ['flex:1', LONG]),
    [
      [0, 0, 60],
      [60, 0, 240],
    ],
  ],
  [
    'a label beside a wide column',
    row(['', '步骤一'], ['width:600px', LONG]),
    [
      [0, 0, 42],
      [42, 0, 258],
    ],
  ],
  [
    'a row of four pictures',
    `<div style="align-self:center">${row(...Array<[string, string]>(4).fill(['flex:1;margin:0 2px', PICTURE]))}</div>`,
    [
      [2, 0, 71],
      [77, 0, 71],
      [152, 0, 71],
      [227, 0, 71],
    ],
  ],
  [
    'columns of a big screen',
    row(['width:400px', LONG], ['width:400px', LONG]),
    [
      [0, 0, 150],
      [150, 0, 150],
    ],
  ],
  [
    'a row of cards with several lines',
    `<div style="display:flex;flex-flow:row wrap">${`<div style="width:300px;padding:10px">${LONG}</div>`.repeat(4)}</div>`,
    [
      [10, 10, 80],
      [110, 10, 80],
      [210, 10, 80],
      [10, 150, 280],
    ],
  ],
  [
    'cards to swipe through',
    row(...Array<[string, string]>(4).fill(['width:200px;flex-shrink:0;padding:10px', '甲'])),
    [
      [10, 10, 80],
      [110, 10, 80],
      [210, 10, 80],
      [10, 54, 280],
    ],
  ],
  [
    'pages to swipe through',
    row(['flex:0 0 100%', '甲'], ['width:100%;flex-shrink:0', '乙']),
    [
      [0, 0, 300],
      [0, 24, 300],
    ],
  ],
  [
    'shares of a column',
    '<div style="display:flex"><p style="flex:1">甲</p><p style="flex:1 1 0%">乙</p></div><p>丙</p>',
    [
      [0, 0, 300],
      [0, 24, 300],
      [0, 48, 300],
    ],
  ],
  [
    'boxes of a big screen',
    '<p style="width:677px">甲</p><p style="width:426.1pt">乙</p><p style="min-width:40em">丙</p>',
    [
      [0, 0, 300],
      [0, 24, 300],
      [0, 48, 300],
    ],
  ],
  ['a big box with a margin', '<p style="margin:0 30px;width:617px">甲</p>', [[30, 0, 240]]],
  [
    'words higher than their box',
    '<p style="height:10px;max-height:10px;line-height:0">甲</p><p>乙</p>',
    [
      [0, 0, 300],
      [0, 24, 300],
    ],
  ],
  ['a signature from Word', '<p style="margin-left:231pt">甲</p>', [[0, 0, 300]]],
  ['words alone in a line', `<p><strong style="width:30px">${LONG}</strong></p>`, [[0, 0, 300]]],
  ['a padding as wide as its box', '<p style="width:30px;padding:0 15px">12</p>', [[15, 0, 28]]],
  [
    'a table in a centred box',
    '<div style="text-align:center"><div style="width:auto"><table><tr><td>甲</td><td>乙</td></tr></table></div></div>',
    [
      [2, 2, 146],
      [152, 2, 146],
    ],
  ],
  [
    'a table from Word',
    `<table style="width:426pt"><tr><td style="width:300pt">${PICTURE}</td><td style="width:126pt">乙</td></tr></table>`,
    [
      [2, 2, 146],
      [152, 2, 146],
    ],
  ],
])('%s fits a phone', async (_what, html, places) => {
  const tagsStyles = { p: { marginTop: 0, marginBottom: 0 } };
  render(
    // As high as an article that is cut off.
    <View style={{ width: 300, height: 200 }}>
      <HtmlContent html={html} width={300} tagsStyles={tagsStyles} />
    </View>,
  );
  await act(async () => {});
  expect(await onPhone([screen.toJSON() as ReactTestRendererJSON], placesIn)).toEqual(places);
});
