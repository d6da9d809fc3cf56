/*
 * Shows a coach mark in two steps over the case square and records its showings and the student's
 * ways through it. `useCoachMark` holds the visibility and the index, and `getSteps` turns the
 * measured frames into places and a tip for that index. While the frames for a step are missing,
 * nothing is drawn or recorded.
 */
import { useEffect } from 'react';
import { ClickTypes, EventTypes, sendAnylysisData } from '#/api/analytics';
import { getCurrentPageId } from '#/navigation/pageIds';
import type { GuideTargetFrame } from '#/navigation/tabEvents';
import { CoachMark } from '#/ui/guide/CoachMark';
import { CoachTip } from '#/ui/guide/CoachTip';
import { guideFlags } from '#/ui/guide/guideFlags';
import { useCoachMark } from '#/ui/guide/useCoachMark';
import { getSteps } from './getSteps';

type Props = {
  enabled: boolean;
  /** Of the same-school tab, and of the first of its cases. */
  tabFrame?: GuideTargetFrame;
  cardFrame?: GuideTargetFrame;
  /** After the guide has closed because its card was tapped. */
  onTargetPress?: () => void;
};

const record = (what: string) =>
  void sendAnylysisData({
    type: EventTypes.ResultEvent,
    page: getCurrentPageId(),
    button_id: ClickTypes.CaseSquareSameSchoolGuideMask,
    module_name: `案例广场引导${what}`,
  });

/** Points at the cases from the student's own university, once for each device. */
export function CaseSquareSameSchoolGuideMask({
  enabled,
  tabFrame,
  cardFrame,
  onTargetPress,
}: Props) {
  const guide = useCoachMark({ flag: guideFlags.sameSchool, enabled, restarts: true });
  // A visible guide can still lack a step: with only the tab's frame known, index 0 has one and
  // index 1 gives undefined until the card's frame comes.
  const step = enabled && guide.isVisible ? getSteps(tabFrame, cardFrame)[guide.index] : undefined;
  const name = step ? `第${guide.index + 1}步` : '';
  // Depends on the name and not on the step, which is a new object at each render and would record
  // the same showing again and again.
  useEffect(() => {
    if (name) record(`${name}展示`);
  }, [name]);
  if (!step) return null;

  const close = (what: string) => {
    record(what);
    return guide.close();
  };
  const next = () => {
    record(`${name}我知道了`);
    guide.next();
  };
  const { tip, ...places } = step;
  const isLast = guide.index > 0;
  // The case opens only once closing has finished; if `guide.close()` fails, `onTargetPress` isn't
  // called.
  const openCard = () => void close(`${name}点击卡片`).then(onTargetPress);
  return (
    <CoachMark
      {...places}
      lock="case-same-school-guide"
      onNext={isLast ? () => void close('完成') : next}
      onClose={() => void close(`${name}关闭`)}
      onTargetPress={isLast && onTargetPress ? openCard : undefined}
    >
      <CoachTip {...tip} />
    </CoachMark>
  );
}
