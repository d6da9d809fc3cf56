import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { events } from '#/core/state/events';
import { useUserStore } from '#/core/state/useStores';
import { CaseSquareSameSchoolGuideMask } from '#/features/cases';
import type { GuideTargetFrame } from '#/navigation/tabEvents';

const SIDES = ['x', 'y', 'width', 'height'] as const;

const pressTarget = () => events.emit('caseSquareSameSchoolGuideTargetPress');

/** The last frame that the square has told. It is kept here, since it may come before the guide's code. */
function useFrame(event: `caseSquareSameSchoolGuide${'Tab' | 'Target'}Layout`) {
  const [frame, setFrame] = useState<GuideTargetFrame>();
  useEffect(
    () =>
      events.on(event, (told) => {
        if (!(told?.width > 0 && told.height > 0)) return;
        setFrame((kept) => (SIDES.every((side) => kept?.[side] === told[side]) ? kept : told));
      }),
    [event],
  );
  return frame;
}

/** Shows new students the cases from their own university, once these have been laid out. */
export const SameSchoolGuide = observer(function SameSchoolGuide() {
  const { info, mydashboard, guideType } = useUserStore();
  const [isReady, setReady] = useState(false);
  useEffect(() => events.on('caseSquareSameSchoolGuideReady', () => setReady(true)), []);
  const tabFrame = useFrame('caseSquareSameSchoolGuideTabLayout');
  const cardFrame = useFrame('caseSquareSameSchoolGuideTargetLayout');

  if (!info?.token || !mydashboard.college_name || guideType !== 'case') return null;
  return (
    <CaseSquareSameSchoolGuideMask
      enabled={isReady}
      tabFrame={tabFrame}
      cardFrame={cardFrame}
      onTargetPress={pressTarget}
    />
  );
});
