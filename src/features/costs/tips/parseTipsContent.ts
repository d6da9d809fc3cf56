export type TipsBlock =
  { type: 'img'; src: string } | { type: 'h2' | 'h3' | 'p'; text: string; num?: string };

const BLOCK = /<(h2|h3|p)[^>]*>([\s\S]*?)<\/\1>|<img[^>]*src=["']([^"']+)["'][^>]*>/g;
const NUMBER = /<span[^>]*\sclass=["']num["'][^>]*>(.*?)<\/span>/g;

/** The headings, paragraphs and pictures of an article. Whatever else it holds is dropped. */
export const parseTipsContent = (markup: string): TipsBlock[] =>
  [...markup.matchAll(BLOCK)].map(([, tag, inner = '', src = '']) => {
    if (tag !== 'h2' && tag !== 'h3' && tag !== 'p') return { type: 'img', src };
    const text = inner
      .replace(NUMBER, '')
      .replace(/<[^>]*>/g, '')
      .trim();
    return { type: tag, text, num: [...inner.matchAll(NUMBER)][0]?.[1] };
  });
