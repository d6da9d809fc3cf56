import { PixelRatio } from 'react-native';

type ImageOptions = {
  /** Both in points. */
  width?: number;
  height?: number;
  /** Of the stored size, in place of `width` and `height`. */
  percent?: number;
  blur?: boolean | { radius: number; sigma: number };
  /** "origin" keeps the stored format. */
  format?: string;
  quality?: number;
};

const FREE = 9999;
const DEFAULT_WIDTH = 1080;

const pixels = (points = 0) =>
  points > 0 ? Math.ceil(points * Math.min(PixelRatio.get(), 3)) : undefined;

function thumbnail({ width, height, percent }: ImageOptions) {
  if (percent) return `!${Math.min(percent, 100)}p`;
  const [w, h] = [pixels(width), pixels(height)];
  // The ">" shrinks a picture into the box and never enlarges it.
  return `${w ?? (h ? FREE : DEFAULT_WIDTH)}x${h ?? FREE}>`;
}

/** A picture of the content host in the size and format that a screen needs. */
export function optimizedImage(url: unknown, options: ImageOptions = {}): string {
  if (typeof url !== 'string' || !url) return '';
  if (/^(data:image|file:\/\/)/.test(url)) return url;

  const { blur, format = 'webp', quality = 80 } = options;
  const steps = ['imageMogr2', 'auto-orient', `thumbnail/${thumbnail(options)}`];
  if (blur) {
    const { radius, sigma } = blur === true ? { radius: 15, sigma: 5 } : blur;
    steps.push(`blur/${radius}x${sigma}`);
  }
  if (format && format !== 'origin') steps.push(`format/${format}`);
  if (quality) steps.push(`quality/${quality}`);
  return `${url.replace(/\?.*/s, '')}?${steps.join('/')}|imageslim`;
}
