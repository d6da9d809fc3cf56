const EMPTY = String.raw`(<p(?:\s[^>]*)?>)(\s*&nbsp;\s*</p>)`;
const RUN_OF_EMPTY = new RegExp(String.raw`${EMPTY}(?:\s*${EMPTY})*`, 'gi');
const QUOTED_CLASS = /(\s)class\s*=\s*(["'])(.*?)\2/is;
const MARK = 'empty-p';

function marked(tag: string): string {
  if (!/\sclass\s*=/i.test(tag)) return `${tag.slice(0, -1)} class="${MARK}">`;
  return tag.replace(QUOTED_CLASS, (_, blank: string, _quote, names: string) => {
    const all = names.split(/\s+/).includes(MARK) ? names : `${names} ${MARK}`.trim();
    return `${blank}class="${all}"`;
  });
}

/** Editors make room with empty paragraphs. One of each run stays, marked for the stylesheet. */
export const formatHtml = (html: string): string =>
  html.replace(RUN_OF_EMPTY, (_, tag: string, rest: string) => marked(tag) + rest);
