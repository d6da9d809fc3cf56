/*
 * Tries the small rules about pages on plain values: where back leads, which report an address
 * names, how the bar changes, how far a page is read and whether it is an employment report.
 * Several addresses are built from the config, so they follow its environment.
 */
import { WebUrlPrefix } from '#/api/clientConfig';
import { config } from '#/core/settings/config';
import { getAdmissionReportId } from './getAdmissionReportId';
import { isEmploymentReport } from './isEmploymentReport';
import { changeNavBar, START_BAR } from './PageBar';
import { barBackStep, keyBackStep } from './pageBackSteps';
import { readingProgress } from './readingProgress';

const PAGE = { url: 'https://a.example/', canGoBack: true, isFailed: false };

// The last two columns are the bar's button and the back key. They part only on contract pages,
// which barBackStep checks and keyBackStep does not.
test.each([
  ['a page with history', PAGE, 'back', 'back'],
  ['the first page', { ...PAGE, canGoBack: false }, 'close', 'close'],
  ['a page that failed', { ...PAGE, isFailed: true }, 'close', 'close'],
  ['the contracts', { ...PAGE, url: `${WebUrlPrefix()}/contract/list?a` }, 'close', 'back'],
  ['a signing page', { ...PAGE, url: `http://${config.contractSigningHost}/9` }, 'close', 'back'],
])('back on %s', (_, page, bar, key) => {
  expect([barBackStep(page), keyBackStep(page, true)]).toEqual([bar, key]);
});

test('a page may keep the back key, but not when it failed', () => {
  expect(keyBackStep(PAGE, false)).toBe('stay');
  expect(keyBackStep({ ...PAGE, isFailed: true }, false)).toBe('close');
});

// What follows # is cut off first, so an id there doesn't count. Of two ids the first wins, and a
// lone %, on which decodeURIComponent throws, comes back as it stands.
test.each([
  ['/admissionReport/?id=12#top', '12'],
  ['/admissionReport?a=1&id=%E5%8C%97&id=2', '北'],
  ['/admissionReport?id=%', '%'],
  ['/admissionReport?id=', undefined],
  ['/admissionReports?id=12', undefined],
  ['/#/admissionReport?id=12', undefined],
])('the report of %s', (path, id) => {
  expect(getAdmissionReportId(`https://a.example${path}`)).toBe(id);
});

test('what a page leaves out of its bar is as at the start', () => {
  const light = changeNavBar(START_BAR, { title: '会员', textColor: 'light', barColor: '#000' });
  expect(light).toMatchObject({ title: '会员', isLight: true, barColor: '#000', gesture: true });
  // toBe asks for the very same object: "custom" returns the bar untouched and ignores the title.
  expect(changeNavBar(light, { navBar: 'custom', title: '别的' })).toBe(light);
  expect(changeNavBar(light, { navBar: 'none', gesture: false })).toEqual({
    ...light,
    isShown: false,
    gesture: false,
  });
  expect(changeNavBar(light, {})).toEqual(START_BAR);
});

test('progress only grows, and a page that fits is read', () => {
  const page = { pageHeight: 2000, innerHeight: 1000, scrollTop: 500 };
  // 500 / (2000 - 1000) gives 50; scrolled back to 200 it would be 20, but the earlier 50 stands.
  expect(readingProgress(page, 0)).toBe(50);
  expect(readingProgress({ ...page, scrollTop: 200 }, 50)).toBe(50);
  expect(readingProgress({ ...page, pageHeight: 900 }, 50)).toBe(100);
});

// The second address matches by integral/employmentReport in its path, whatever its host.
test.each([
  [`${config.pointsHost}/employmentReport?id=1`, true],
  [`${config.testWebHost}/integral/employmentReport?id=1`, true],
  [`${config.pointsHost}/mission`, false],
])('%s asks for feedback on an employment report: %s', (address, expected) => {
  expect(isEmploymentReport(address)).toBe(expected);
});
