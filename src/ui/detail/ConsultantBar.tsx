import { observer } from 'mobx-react-lite';
import type { Id } from '#/api/catalogue/Id';
import { useAppStore } from '#/core/state/useStores';
import { ConsultButtons } from './ConsultButtons';
import type { ConsultActions } from './consultActions';
import { FooterBar } from './FooterBar';
import { type BoothAdviser, FooterConsultantAB } from './FooterConsultantAB';
import { isConsultedOnDuty } from './isConsultedOnDuty';

type Props = {
  /** Of what the page shows. */
  id?: Id;
  adviser?: BoothAdviser;
  actions: ConsultActions;
  /** Opens the consultant's contact; true if the portrait was pressed. */
  onConsult: (isPortrait: boolean) => void;
  /** What the chat says first for the student. */
  greeting?: string;
  /** For pages that choose between the two bars by a rule of their own. */
  isOnDuty?: boolean;
  variant?: 'default' | 'overlay';
};

/** The page's own consultant, or the two buttons that lead to whoever is on duty. */
export const ConsultantBar = observer(function ConsultantBar({
  id,
  adviser,
  actions,
  onConsult,
  greeting,
  isOnDuty = isConsultedOnDuty(adviser),
  variant,
}: Props) {
  const isB = useAppStore().abtest.adviser_seek === 'b';
  return isOnDuty ? (
    <FooterBar>
      <ConsultButtons id={id} onCall={actions.call} onChat={() => actions.chat(greeting)} />
    </FooterBar>
  ) : (
    <FooterConsultantAB
      data={adviser}
      version={isB ? 'b' : 'a'}
      variant={variant}
      handleGoAdviser={() => onConsult(true)}
      handleLeftAction={isB ? actions.bookExpert : actions.call}
      handleGoClue={() => onConsult(false)}
    />
  );
});
