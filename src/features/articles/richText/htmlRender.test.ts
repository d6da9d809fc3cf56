/*
 * Checks how article bodies are prepared and how page messages are filtered: empty paragraphs,
 * editable content, the video player and malformed messages.
 */
import { config } from '#/core/settings/config';
import { readPageMessage } from './ArticlePageMessage';
import { formatHtml } from './formatHtml';
import { htmlRender } from './htmlRender';

// In the first case three empty paragraphs shrink to the first one, and the later ones go with
// their attributes. An unquoted class stays as it is, and two spaces in one paragraph do not count
// as empty.
test.each([
  ['<p>&nbsp;</p>\n<P> &nbsp; </P><p id="b">&nbsp;</p>字', '<p class="empty-p">&nbsp;</p>字'],
  [`<p class='a b' id="c">&nbsp;</p>`, '<p class="a b empty-p" id="c">&nbsp;</p>'],
  ['<p class="empty-p a">&nbsp;</p>', '<p class="empty-p a">&nbsp;</p>'],
  ['<p data-class="a">&nbsp;</p>', '<p data-class="a" class="empty-p">&nbsp;</p>'],
  ['<p class=a>&nbsp;</p>', '<p class=a>&nbsp;</p>'],
  ['<p>&nbsp;&nbsp;</p><pre>&nbsp;</p>', '<p>&nbsp;&nbsp;</p><pre>&nbsp;</p>'],
])('empty paragraphs: %s', (html, formatted) => {
  expect(formatHtml(html)).toBe(formatted);
});

test('nothing stays editable, and only a body with a video loads the player', () => {
  // The odd capitals make sure that the attribute is found whatever its case.
  const page = htmlRender('<p ContentEditable="true">字</p>');
  expect(page).not.toMatch(/contenteditable="true"/i);
  expect(page).not.toContain(config.webPlayer);
  expect(htmlRender('<div class="custom-alipay-video"></div>')).toContain(config.webPlayer);
});

// In turn: text that is not JSON, JSON that is no object, an unknown type, and the height of a
// hidden page.
test.each(['navigationStateChange', 'null', '{"type":"other"}', '{"type":"resize","height":0}'])(
  'the message %s is dropped',
  (text) => expect(readPageMessage(text)).toBeUndefined(),
);
