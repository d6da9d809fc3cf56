/*
 * Works out from the measured frames where each step of the guide puts its tip, button and
 * decoration. `hanging` places the tip's box, and `buttonUnder` goes by that box, so a box that is
 * pushed back into the window takes its button along. The result is indexed by step: the tab
 * first, then the card.
 */
import { adaptW as s, WIDTH } from '#/core/device/layout';
import type { GuideTargetFrame } from '#/navigation/tabEvents';
import type { TipBox } from '#/ui/guide/CoachTip';

/** A box whose line hangs from `x`, `anchor` from its left side unless it would leave the window. */
function hanging(x: number, anchor: number, top: number, width: number, height: number) {
  // Keeps the box at least s(8) from both sides. Taking s(n) as n and WIDTH as 375, a box 162 wide
  // with x 30 and anchor 36 would start at -6; it starts at 8, and the returned anchor shrinks to
  // 22, so the line still meets x.
  const left = Math.max(s(8), Math.min(x - anchor, WIDTH - width - s(8)));
  return { box: { left, top, width, height }, anchor: x - left };
}

/**
 * Lines up the right edges: under a box at 8 that is 162 wide, a button of 80 starts at 90.
 */
const buttonUnder = (box: TipBox, text: string, width: number) => ({
  text,
  style: { width, left: box.left + box.width - width, top: box.top + box.height + s(24) },
});

function tabStep(target: GuideTargetFrame) {
  const { x, y, width, height } = target;
  const tip = hanging(x + width / 2, s(36), y + height - s(14), s(162), s(98));
  return {
    target,
    tip: { ...tip, title: '同校案例', text: '看看学长学姐去了哪里' },
    button: buttonUnder(tip.box, '我知道了', s(80)),
    decorationStyle: undefined,
  };
}

function cardStep(target: GuideTargetFrame) {
  const bottom = target.y + target.height;
  const tip = hanging(target.x + s(55), s(37.5), bottom - s(4), s(223.5), s(87));
  return {
    target,
    tip: { ...tip, title: '点击查看案例详情', text: '背景、成绩和申请经历都在里面' },
    button: buttonUnder(tip.box, '完成', s(52)),
    decorationStyle: {
      width: s(72),
      height: s(64),
      left: WIDTH - s(45) - s(72),
      top: bottom + s(10) - s(64),
    },
  };
}

/** A step is missing until the frames that it needs are known. */
export const getSteps = (tab?: GuideTargetFrame, card?: GuideTargetFrame) => [
  tab && tabStep(tab),
  tab && card && cardStep(card),
];
