/*
 * Computes where the guide's steps point and where their tips, buttons and decorations stand, in
 * window coordinates. Measured positions of the filter titles are used where given, and equal
 * shares of the bar fill in for the rest. Both guides first build their target boxes, then hang
 * the tips below them, then place the buttons relative to the tips, so moving a target moves what
 * belongs to it. The long guide shrinks its targets at the very end, after the tips have been
 * placed against the larger boxes.
 */
import { HEIGHT_HEADER, PD_20, adaptW as u, WIDTH } from '#/core/device/layout';
import type { TipBox } from '#/ui/guide/CoachTip';
import type { Spot } from '#/ui/guide/roundedRectPath';

export type Rect = Omit<Spot, 'radius'>;
export type Point = { x: number; y: number };
/**
 * Indexed like the titles of the bar; undefined marks one that wasn't measured.
 */
export type FilterTargets = readonly (Rect | undefined)[];

type Step = {
  target: Spot;
  tip: { box: TipBox; anchor: number; foot?: number; title: string; text: string };
  /** A step without one goes on by itself. */
  buttonStyle?: Partial<TipBox>;
  /**
   * MajorListGuideMask passes on a tap on the target just for steps that have this.
   */
  decorationStyle?: TipBox;
};

const INSET = u(1);
/** Room for the frame around what it shows. */
const FRAME = 2 + INSET;
const radius = u(8);
const BAR_TOP = HEIGHT_HEADER;
const BAR = 46;
const GAP = 10;
/**
 * If u(n) is n, FRAME is 3 and this is 32 + 6 = 38.
 */
const FILTER_HEIGHT = u(32) + 2 * FRAME;

const bottomOf = ({ y, height }: Rect) => y + height;

/**
 * Centres the frame on the title's height, or on the bar when the title is undefined. With a frame
 * of 38, a title at y 100 and 20 high gives 100 + (20 - 38) / 2 = 91; the bar gives BAR_TOP + 4.
 */
const filterTop = (title: Pick<Rect, 'y' | 'height'> = { y: BAR_TOP, height: BAR }) =>
  title.y + (title.height - FILTER_HEIGHT) / 2;

/** A title of the filter bar. One that wasn't measured has an equal share of it. */
function getMeasuredFilterTarget(index: number, count: number, filterTargets: FilterTargets): Spot {
  // With a WIDTH of 375, a PD_20 of 20 and four titles, a share is (375 - 40 - 30) / 4 = 76.25, so
  // the unmeasured title 1 starts at 20 + 86.25 = 106.25.
  const share = (WIDTH - 2 * PD_20 - GAP * (count - 1)) / count;
  const measured = filterTargets[index];
  const { x, width } = measured ?? { x: PD_20 + (share + GAP) * index, width: share };
  return {
    x: x - u(2),
    y: filterTop(measured),
    width: width + u(4),
    height: FILTER_HEIGHT,
    radius,
  };
}

/**
 * A cardHeight of 0 falls back to u(161), so the step can be shown before the first programme is
 * known.
 */
const cardTarget = (cardHeight: number): Spot => ({
  x: u(10.5),
  y: BAR_TOP + BAR + u(10),
  width: WIDTH - u(21),
  height: cardHeight || u(161),
  radius,
});

/**
 * Here x is the middle and not the left edge: 100 with a width of 40 starts at 80. Top, height and
 * radius stay those of the row.
 */
const centredAt = (x: number, width: number, row: Spot): Spot => ({
  ...row,
  x: x - width / 2,
  width,
});

/** Under the target's middle by its `anchor`, as far as the window allows. */
function imageBelowWithAnchor(target: Spot, width: number, height: number, anchor: number) {
  const middle = target.x + target.width / 2;
  // Keeps u(8) free at both sides; if the image is too wide for that, the left margin wins. With
  // u(n) as n, a middle of 30 and an anchor of 35 would start at -5, so left becomes 8.
  const left = Math.max(u(8), Math.min(middle - anchor, WIDTH - width - u(8)));
  // The anchor is worked out again from the final left, so it still points at the target's middle
  // after a shift: 30 - 8 = 22 instead of 35.
  return { box: { left, top: bottomOf(target) - u(4), width, height }, anchor: middle - left };
}

/**
 * Aligns the button's right edge with that of the tip. The height is left out.
 */
const buttonUnder = ({ left, top, width, height }: TipBox, own: number) => ({
  left: left + width - own,
  top: top + height + u(24),
  width: own,
});

/**
 * Takes INSET off every side, hence twice off width and height; the corner radius shrinks along
 * with it.
 */
const shrunk = ({ x, y, width, height }: Spot): Spot => ({
  x: x + INSET,
  y: y + INSET,
  width: width - 2 * INSET,
  height: height - 2 * INSET,
  radius: radius - INSET,
});

/** The long guide: the page's title, three filters, the first programme. */
export function getSteps(
  filterCount: number,
  cardHeight: number,
  filterTargets: FilterTargets,
  step1Center: Point,
  moreIndex = filterCount - 1,
): Step[] {
  const filter = (index: number) => getMeasuredFilterTarget(index, filterCount, filterTargets);
  /** All titles but the first stand at the end of their share. */
  const atEnd = (row: Spot, width: number) =>
    centredAt(row.x + row.width - u(21.5), width + 2 * FRAME, row);

  // The row's x and width of 0 are placeholders that centredAt replaces. Its y puts the measured
  // centre in the middle of the height.
  const height = u(36) + 2 * FRAME;
  const titleRow = { x: 0, y: step1Center.y - height / 2, width: 0, height, radius };
  const title = centredAt(step1Center.x, u(56) + 2 * FRAME, titleRow);
  const area = centredAt(filter(0).x + u(34), u(86) + 2 * FRAME, filter(0));
  const classes = atEnd(filter(1), u(72));
  // Without a moreIndex this is the last title, filterCount - 1.
  const more = atEnd(filter(moreIndex), u(68));
  const card = cardTarget(cardHeight);

  const titleTip = imageBelowWithAnchor(title, u(196), u(117), u(35));
  // The step lifts this box by another u(10). It has no button, so nothing else has to move with
  // it.
  const areaTip = imageBelowWithAnchor(area, u(273), u(139), u(25));
  const moreTip = imageBelowWithAnchor(more, u(273), u(139), u(258));
  const cardBox = { left: u(30), top: bottomOf(card) - u(5), width: u(211.5), height: u(87) };

  const steps: Step[] = [
    {
      target: title,
      tip: { ...titleTip, title: '这里是专业库', text: '各校硕士专业，一处看全' },
      buttonStyle: buttonUnder(titleTip.box, u(66)),
    },
    {
      target: area,
      tip: {
        ...areaTip,
        box: { ...areaTip.box, top: areaTip.box.top - u(10) },
        title: '先圈定地区和排名',
        text: '想去哪里、要多少名以内，可以一起选',
      },
    },
    {
      target: classes,
      tip: {
        ...imageBelowWithAnchor(classes, u(273), u(139), u(50)),
        title: '再选感兴趣的方向',
        text: '商科、社科、工科、理科，都能细到具体方向',
      },
    },
    {
      target: more,
      tip: { ...moreTip, title: '还有更多条件', text: '时长、学费、语言要求，按你的情况来筛' },
      buttonStyle: buttonUnder(moreTip.box, u(66)),
    },
    {
      target: card,
      tip: { box: cardBox, anchor: u(30), title: '点开看看', text: '课程、申请要求和案例都在里面' },
      buttonStyle: buttonUnder(cardBox, u(52)),
      decorationStyle: {
        left: WIDTH - u(45) - u(72),
        top: bottomOf(card) + u(10) - u(64),
        width: u(72),
        height: u(64),
      },
    },
  ];
  // Shrinking comes last because the tips and the decoration above were measured from the full
  // boxes.
  return steps.map((step) => ({ ...step, target: shrunk(step.target) }));
}

/** A part of a box, given in per cent of it. */
const areaIn = (box: TipBox, [left, top, width, height]: [number, number, number, number]) => ({
  left: box.left + (box.width * left) / 100,
  top: box.top + (box.height * top) / 100,
  width: (box.width * width) / 100,
  height: (box.height * height) / 100,
});

/** The short guide: the first programme, then the whole bar. Its buttons lie inside the boxes of its tips. */
export function getBSteps(cardHeight: number, filterTargets: FilterTargets): Step[] {
  const card = cardTarget(cardHeight);
  const y = filterTop(filterTargets[0]);
  const bar = { x: u(12), y, width: WIDTH - u(24), height: FILTER_HEIGHT, radius };
  const cardBox = { left: u(16), top: bottomOf(card) - u(20), width: u(324.5), height: u(241) };
  // The button is placed in per cent of this full width, while the tip's own box is u(30)
  // narrower. Changing one width means checking the other. In both steps top and height add up to
  // 100 per cent, so the button ends at the bottom of the box.
  const barBox = { left: WIDTH - u(344.5), top: bottomOf(bar), width: u(344.5), height: u(196) };
  return [
    {
      target: card,
      tip: {
        box: cardBox,
        anchor: u(40),
        foot: u(48),
        title: '一张卡片，看懂一个专业',
        text: '学校排名、项目时长和学费一目了然\n下方还有录取案例和申请建议\n点开卡片，查看课程和完整的申请要求',
      },
      buttonStyle: areaIn(cardBox, [66.7, 86.3, 27.4, 13.7]),
    },
    {
      target: bar,
      tip: {
        box: { ...barBox, width: barBox.width - u(30) },
        anchor: u(156),
        foot: u(48),
        title: '用筛选找到适合你的专业',
        text: '按地区、排名和类别缩小范围\n在“更多”里还能选时长、学费和语言要求',
      },
      buttonStyle: areaIn(barBox, [30.3, 83.4, 29.2, 16.6]),
    },
  ];
}
