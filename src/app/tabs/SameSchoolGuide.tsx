import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { events } from '#/core/events';
import { useUserStore } from '#/core/useStores';
import { CaseSquareSameSchoolGuideMask } from './places';

const pressTarget = () => events.emit('caseSquareSameSchoolGuideTargetPress');

/** Shows new students the cases from their own university, once these have been laid out. */
export const SameSchoolGuide = observer(function SameSchoolGuide() {
  const { info, mydashboard, guideType } = useUserStore();
  const [isReady, setReady] = useState(false);
  useEffect(() => events.on('caseSquareSameSchoolGuideReady', () => setReady(true)), []);

  const isForStudent = Boolean(info?.token && mydashboard?.college_name) && guideType === 'case';
  return (
    <CaseSquareSameSchoolGuideMask enabled={isReady && isForStudent} onTargetPress={pressTarget} />
  );
});
