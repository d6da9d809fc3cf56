import { openLink } from '#/core/device/openLink';
import { newRouteTo } from './newRouteTo';
import { openTextLink } from './openTextLink';

jest.mock('#/core/device/openLink', () => ({ openLink: jest.fn() }));
jest.mock('./newRouteTo', () => ({ newRouteTo: jest.fn() }));

test('links in texts go to the system, to the router or nowhere', () => {
  const links = [
    'mailto:a@b.example',
    'TEL:+44 1',
    '#fees',
    'about:blank#fees',
    'javascript:void(0)',
    '',
  ];
  links.push(
    ' www.a.example/b ',
    '//a.example',
    'Http://a.example',
    'https://a.example',
    'univ?id=5',
  );
  links.forEach(openTextLink);
  expect(jest.mocked(openLink).mock.calls.flat()).toEqual(['mailto:a@b.example', 'TEL:+44 1']);
  expect(jest.mocked(newRouteTo).mock.calls.flat()).toEqual([
    'https://www.a.example/b',
    'https://a.example',
    'http://a.example',
    'https://a.example',
    'univ?id=5',
  ]);
});
