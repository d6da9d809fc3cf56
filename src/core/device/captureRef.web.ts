import html2canvas from 'html2canvas-pro';

type Target = { current: HTMLElement | null };

/** As on most phones: a computer's screen would give a report whose small print nobody can read. */
const PIXELS_PER_POINT = 3;

export async function captureRef(
  { current }: Target,
  { format, quality }: { format: 'png' | 'jpg'; quality: number },
): Promise<string> {
  if (!current) throw new Error('Nothing is drawn there.');
  const canvas = await html2canvas(current, { useCORS: true, scale: PIXELS_PER_POINT });
  return canvas.toDataURL(format === 'jpg' ? 'image/jpeg' : 'image/png', quality);
}
