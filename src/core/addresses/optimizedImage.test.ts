import { PixelRatio } from 'react-native';
import { optimizedImage } from './optimizedImage';

const PICTURE = 'https://img.example/a.jpg';
const SMALL = { width: 10, height: 10 };

test.each<[url: unknown, options: Parameters<typeof optimizedImage>[1], steps: string]>([
  [PICTURE, {}, 'thumbnail/1080x9999>/format/webp/quality/80'],
  [`${PICTURE}?w=1?h=2`, { width: 64, height: 64 }, 'thumbnail/192x192>/format/webp/quality/80'],
  [PICTURE, { width: 33.4 }, 'thumbnail/101x9999>/format/webp/quality/80'],
  [PICTURE, { width: -1, height: 50 }, 'thumbnail/9999x150>/format/webp/quality/80'],
  [PICTURE, { percent: 150, width: 64 }, 'thumbnail/!100p/format/webp/quality/80'],
  [PICTURE, { ...SMALL, quality: 0, format: 'origin' }, 'thumbnail/30x30>'],
  [
    PICTURE,
    { ...SMALL, quality: 0, format: 'png', blur: true },
    'thumbnail/30x30>/blur/15x5/format/png',
  ],
  [
    PICTURE,
    { ...SMALL, quality: 9, format: '', blur: { radius: 8, sigma: 2 } },
    'thumbnail/30x30>/blur/8x2/quality/9',
  ],
])('%s with %j', (url, options, steps) => {
  jest.spyOn(PixelRatio, 'get').mockReturnValue(3.5);
  expect(optimizedImage(url, options)).toBe(`${PICTURE}?imageMogr2/auto-orient/${steps}|imageslim`);
});

test('pictures of the device stay as they are; what is no address gives none', () => {
  for (const local of ['data:image/png;base64,AA?=', 'file:///a.png?b'])
    expect(optimizedImage(local, SMALL)).toBe(local);
  for (const nothing of ['', null, undefined, 7]) expect(optimizedImage(nothing)).toBe('');
});
