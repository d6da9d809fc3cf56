import { useCallback } from 'react';
import { ModalAlert, type Question } from '#/ui/dialogs/ModalAlert';
import { useLayer } from '#/ui/layers/useLayer';
import type { Plan } from './Plan';
import { PlanFullModal } from './PlanFullModal';
import type { RecommendDetail } from './records';

/** What a programme's plan button does, and the two dialogs that it may need. */
export function usePlanButton(plan: Plan, goDelete: () => void) {
  const question = useLayer<Question>();
  const full = useLayer();
  const [ask, showFull] = [question.open, full.open];

  /** Answers whether the programme is on its way into the plan. */
  const addToMyChoice = useCallback(
    (card: RecommendDetail) => {
      if (plan.has(card.major_id)) ask({ onConfirm: () => void plan.remove([card.major_id]) });
      else if (plan.isAdding) return false;
      else if (plan.isFull) showFull();
      else {
        void plan.handleReplace(card);
        return true;
      }
      return false;
    },
    [plan, ask, showFull],
  );

  const dialogs = (
    <>
      <PlanFullModal layer={full} plan={plan} goDelete={goDelete} />
      <ModalAlert layer={question} content="是否从我的选校方案中移除？" />
    </>
  );
  return { addToMyChoice, dialogs };
}
