const SECRETS = 'unionid|phone|mobile|captcha|password|token';

/** How deep addresses lie in one another: a link that is a parameter of a page that is one, too. */
const DEPTHS = [0, 1, 2, 3];

/** Matches one of the signs as it stands in a text that was URI-encoded `depth` times. */
function written(signs: string, depth: number): string {
  if (depth === 0) return `[${signs}]`;
  const codes = [...signs].map((sign) => sign.charCodeAt(0).toString(16));
  return `%${'25'.repeat(depth - 1)}(?:${codes.join('|')})`;
}

/** Matches the secret pairs of the queries at one depth, each with one of the signs around it. */
function secretPairs(depth: number): RegExp {
  const and = written('&', depth);
  const start = written('?&#', depth);
  // A query ends where its own address does, or the parameter that holds the address.
  const outer = DEPTHS.slice(0, depth).map((outerDepth) => written('&#', outerDepth));
  const end = [written('#', depth), ...outer].join('|');
  const pair = `(?:${SECRETS})${written('=', depth)}(?:(?!${and}|${end})[^])*`;
  return new RegExp(
    `${start}${pair}(?:${and}${pair})*(?=${end}|$)|(?<=${start})${pair}${and}`,
    'gi',
  );
}

const PAIRS = DEPTHS.map(secretPairs);

/**
 * A route or link as a record may carry it. Who the student is and what opens the account stays out,
 * also of addresses that are parameters themselves; all else keeps its spelling.
 */
export const withoutSecrets = (text: unknown): string =>
  PAIRS.reduce((rest, pairs) => rest.replace(pairs, ''), String(text ?? ''));
