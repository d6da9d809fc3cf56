/** Where the mini-program shows a comparison. `t` tells its statistics what brought the reader. */
const PAGES = {
  programmes: { page: 'subPackage2/majorpk/index', t: '10900079999' },
  universities: { page: 'subPackage2/univpk/index', t: '10900169999' },
};

export type ComparisonKind = keyof typeof PAGES;

/** `page` and `scene` make a report's code, `path` a card. */
export function miniProgramAddress(kind: ComparisonKind, ids: string, userId?: number | null) {
  const { page, t } = PAGES[kind];
  const scene = `ids=${ids}&t=${t}&u=${userId ?? ''}`;
  return { page, scene, path: `/${page}?${scene}` };
}
