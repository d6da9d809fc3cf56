import type { BrowserContext } from '@playwright/test';

const QUALITY = 0.8;

/** What the content host has sent so far, by its address. */
const photos = new Map<string, Buffer>();

/**
 * The content host sends WebP, which a browser decodes beside the page. The local service draws its pictures as
 * SVG; each of them would hold the page up, and the app that shows more of them the longest.
 */
export async function servePhotos(context: BrowserContext) {
  const painter = await context.newPage();
  const paint = (drawing: string) =>
    painter.evaluate(
      async ([svg, quality]) => {
        const image = new Image();
        image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
        await image.decode();
        const canvas = document.createElement('canvas');
        canvas.width = image.naturalWidth;
        canvas.height = image.naturalHeight;
        canvas.getContext('2d')?.drawImage(image, 0, 0);
        return canvas.toDataURL('image/webp', quality).replace(/^.*,/, '');
      },
      [drawing, QUALITY] as const,
    );

  await context.route(/\.(png|jpe?g|webp)\b/, async (route) => {
    const address = route.request().url();
    let body = photos.get(address);
    if (!body) {
      const answer = await route.fetch();
      const isDrawing = answer.headers()['content-type']?.startsWith('image/svg');
      body = isDrawing
        ? Buffer.from(await paint(await answer.text()), 'base64')
        : await answer.body();
      photos.set(address, body);
    }
    await route.fulfill({ body, headers: { 'cache-control': 'max-age=3600' } });
  });
}
