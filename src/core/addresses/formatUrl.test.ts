import { config } from '#/core/settings/config';
import { formatUrl } from './formatUrl';

test.each([
  [' http://x.cn/a b.mp4\n', 'https://x.cn/ab.mp4'],
  [`${config.contentHost}/clips/a.mp4`, `${config.contentHost}/clips/a.mp4`],
  [undefined, ''],
])('%j becomes %j', (url, formatted) => {
  expect(formatUrl(url)).toBe(formatted);
});
