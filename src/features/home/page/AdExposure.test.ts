import { postToRecordHost } from '#/api/analytics/postToRecordHost';
import type { WaterfallItem } from '#/api/records/home';
import type { WaterfallAd } from '../cards/WaterfallAd';
import { AdExposure } from './AdExposure';

jest.mock('#/api/analytics/postToRecordHost', () => ({ postToRecordHost: jest.fn() }));

const ad: WaterfallAd = { obj_type: 'ad', id: 3101, img: 'ad.png', title_adv: '雅思' };
const school: WaterfallItem = { obj_type: '1', id: 3101 };

const below = { item: school, index: 1 };

const steps = {
  shown: (exposure: AdExposure, item: WaterfallAd) =>
    exposure.onVisibleChange([{ item, index: 0 }, below]),
  gone: (exposure: AdExposure) => exposure.onVisibleChange([below]),
  loaded: (exposure: AdExposure, item: WaterfallAd) => exposure.onImageLoad(item),
  failed: (exposure: AdExposure, item: WaterfallAd) => exposure.onImageError(item),
  tapped: (exposure: AdExposure, item: WaterfallAd) => exposure.onClick(item),
};

test.each<[sequence: string, reports: string[], item?: WaterfallAd]>([
  ['shown loaded shown', ['ad_expose']],
  ['loaded shown', ['ad_expose']],
  ['loaded gone', []],
  ['loaded shown gone shown', ['ad_expose', 'ad_expose']],
  ['shown failed', ['ad_error']],
  ['loaded failed shown loaded', ['ad_error', 'ad_expose']],
  ['loaded shown tapped tapped', ['ad_expose', 'ad_click', 'ad_click']],
  ['loaded shown tapped', ['ad_click'], { ...ad, id: undefined }],
])('%s: %j', (sequence, reports, item = ad) => {
  jest.mocked(postToRecordHost).mockClear();
  const exposure = new AdExposure();
  for (const step of sequence.split(' ')) steps[step as keyof typeof steps](exposure, item);
  expect(jest.mocked(postToRecordHost).mock.calls.map(([, record]) => record)).toEqual(
    reports.map((event_name) => expect.objectContaining({ event_name })),
  );
});
