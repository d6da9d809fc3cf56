import { cleanText, handleHtml } from './handleHtml';

const WORD =
  '<!--[if gte mso 9]><xml><w:View>Normal</w:View></xml><![endif]--><style>p.Mso{margin:0}</style>';

test.each([
  // HTML → its lines; in one paragraph
  [undefined, '', ''],
  [
    '\n<p class="a">哈佛\n大学 建 于</p>  <br/>1636 年, in   Cambridge ',
    '哈佛|大学 建 于|1636 年, in   Cambridge',
    '哈佛大学建于 1636 年, in Cambridge',
  ],
  [
    '<p>&nbsp; &nbsp;简称&ldquo;帝国理工&rdquo;&mdash;&mdash;建于1907年</p>',
    '简称“帝国理工”——建于1907年',
    '简称“帝国理工”——建于1907年',
  ],
  [
    `${WORD}<p>截止<o:p></o:p><st1:date Year="2026">1月5日</st1:date></p>`,
    '截止1月5日',
    '截止1月5日',
  ],
  [
    '目标：<ul><li>分析<li>领导力</ul>\n<p>&nbsp;</p><div><p>就业</p></div>',
    '目标：|分析|领导力|就业',
    '目标： 分析 领导力 就业',
  ],
  ['一<br />\n二<BR><br data-mce-bogus="1">三', '一|二||三', '一 二 三'],
  [
    'GPA<3.0 且雅思>6.5，平均分&lt;B+ &#38; A<B+ 的<b>同学</b>',
    'GPA<3.0 且雅思>6.5，平均分<B+ & A<B+ 的同学',
    'GPA<3.0 且雅思>6.5，平均分<B+ & A<B+ 的同学',
  ],
  [
    '&amp;ldquo;R&amp;D&amp;rdquo; &Eacute;cole&#8217;s &#x1F393;&apos; &constructor; &#9999999;',
    "“R&D” École’s 🎓' &constructor; &#9999999;",
    "“R&D” École’s 🎓' &constructor; &#9999999;",
  ],
  [
    '<table><tr><td>雅思</td><td>6.5</td></tr></table>截止<hr>没有关的<b>粗体<!-- 旧的',
    '雅思|6.5|截止|没有关的粗体',
    '雅思 6.5 截止 没有关的粗体',
  ],
])('%j is read as %j', (html, lines, paragraph) => {
  expect(cleanText(html).replaceAll('\n', '|')).toBe(lines);
  expect(handleHtml(html)).toBe(paragraph);
});

test.each(['<!--', '<a ', '<style>', ' ', '中 '])('a long text of %j is read at once', (piece) => {
  const start = performance.now();
  cleanText(piece.repeat(100_000));
  handleHtml(piece.repeat(100_000));
  expect(performance.now() - start).toBeLessThan(2_000);
});
