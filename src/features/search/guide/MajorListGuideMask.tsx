/*
 * Leads a student through the coach marks of the programme list and reports what happens to
 * analytics. The step index and visibility come from useCoachMark, while the steps themselves are
 * rebuilt on render from the measurements in the props. Buttons, taps and the reading timer go
 * through next or close, which record the event first and then move the guide.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { ClickTypes, EventTypes, sendAnylysisData } from '#/api/analytics';
import { globals } from '#/core/settings/globals';
import { clock } from '#/core/time/clock';
import { getCurrentPageId } from '#/navigation/pageIds';
import { CoachMark } from '#/ui/guide/CoachMark';
import { CoachTip } from '#/ui/guide/CoachTip';
import { guideFlags } from '#/ui/guide/guideFlags';
import { useCoachMark } from '#/ui/guide/useCoachMark';
import { type FilterTargets, getBSteps, getSteps, type Point } from './guideSteps';

type Props = {
  enabled: boolean;
  filterCount?: number;
  /** Where 更多 stands among them. */
  moreIndex?: number;
  /** Of the first programme; 0 while it isn't known. */
  cardHeight: number;
  filterTargets?: FilterTargets;
  /** The middle of the title 专业. */
  step1Center?: Point;
  /** The long guide's last step invites a tap on the first programme. */
  onTargetPress?: () => void;
};

const READING_TIME = 2000;

const record = (what: string) =>
  void sendAnylysisData({
    abtest: globals.AB_TEST,
    type: EventTypes.ResultEvent,
    page: getCurrentPageId(),
    button_id: ClickTypes.MajorListGuideMask,
    module_name: `专业列表引导${what}`,
  });

/** Walks a student through the programme list, once. Group "b" gets the short way. */
export function MajorListGuideMask({
  enabled,
  filterCount = 4,
  moreIndex,
  cardHeight,
  filterTargets = [],
  step1Center,
  onTargetPress,
}: Props) {
  // Read once, so a guide under way can't switch between the short list of two steps and the long
  // one of five, where the same index means another step.
  const [isShort] = useState(() => globals.AB_TEST.includes('b'));
  const { isVisible, index, ...guide } = useCoachMark({ flag: guideFlags.majorList, enabled });
  // The long guide has no steps until step1Center is measured; until then the component renders
  // null.
  const steps = isShort
    ? getBSteps(cardHeight, filterTargets)
    : step1Center && getSteps(filterCount, cardHeight, filterTargets, step1Center, moreIndex);
  const step = enabled && isVisible ? steps?.[index] : undefined;
  const name = `第${index + 1}步`;

  useEffect(() => {
    if (isVisible) record(`${name}展示`);
  }, [isVisible, name]);

  const next = (what: string) => {
    record(what);
    guide.next();
  };
  // Hands back the promise of the guide, so that a tap on the card can close first and call
  // onTargetPress afterwards.
  const close = (what: string) => {
    record(what);
    return guide.close();
  };

  // A boolean, because step is a new object after each render and as a dependency would restart
  // the timer every time.
  const goesOn = step !== undefined && !step.buttonStyle;
  const goOn = useEffectEvent(next);
  // The name is a dependency so that two buttonless steps in a row, the second and third of the
  // long guide, each get their full reading time. What clock.after returns serves as the effect's
  // cleanup.
  useEffect(() => {
    if (goesOn) return clock.after(READING_TIME, () => goOn(`${name}自动下一步`));
  }, [goesOn, name]);

  if (!step) return null;
  const { target, tip, buttonStyle, decorationStyle } = step;
  // Comparing by identity works because step was taken from this very array during the same
  // render.
  const isLast = step === steps?.at(-1);
  const lastWord = isShort ? '开始探索' : '完成';
  return (
    <CoachMark
      lock="major-list-guide"
      target={target}
      decorationStyle={decorationStyle}
      button={buttonStyle && { text: isLast ? lastWord : '下一步', style: buttonStyle }}
      onNext={() => (isLast ? void close('完成') : next(`${name}下一步`))}
      onClose={() => void close(`${name}关闭`)}
      onTargetPress={
        decorationStyle &&
        onTargetPress &&
        (() => void close(`${name}点击卡片`).then(onTargetPress))
      }
    >
      <CoachTip {...tip} />
    </CoachMark>
  );
}
