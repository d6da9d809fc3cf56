import type { SectionedPage } from '#/ui/scroll/useSectionMark';

export const ANCHORS = ['项目介绍', '进度安排', '学员故事', '录取捷报'];

const ABOVE = 50;
/** A project without stories or cases keeps their tabs, which then lead a little further than the one before. */
const STEP = 100;

/** Where each tab's part of the page begins. A short last section doesn't reach the top before the page's end. */
export function anchorOffsets(
  { places }: Pick<SectionedPage<number>, 'places'>,
  end = Number.POSITIVE_INFINITY,
) {
  let offset = 0;
  return ANCHORS.map((_, tab) => {
    const place = places.get(tab);
    if (tab > 0) offset = place ? Math.min(place.top - ABOVE, end) : offset + STEP;
    return offset;
  });
}

/** A scroll that was sent to a tab's offset may rest a fraction of a point before it. */
export const anchorAt = (offset: number, offsets: readonly number[]) =>
  Math.max(
    0,
    offsets.findLastIndex((start) => offset > start - 1),
  );
