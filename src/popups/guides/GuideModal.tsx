/*
 * Opens the guide card when the user store asks for it, but first gives the server a short while
 * to name the student's school. The flag starts the request, the answer sets the school, and only
 * both together make the layer visible. Confirming and closing go back to the store, which holds
 * the flag.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useEffectEvent, useState } from 'react';
import type { UserSchoolProfile } from '#/account/school/UserSchoolProfile';
import { ClickTypes, EventTypes, sendAnylysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { AbGroup } from '#/core/settings/abTest';
import { globals } from '#/core/settings/globals';
import { useUserStore } from '#/core/state/useStores';
import { appStorage } from '#/core/storage/appStorage';
import { clock } from '#/core/time/clock';
import { newRouteTo } from '#/navigation/newRouteTo';
import { getCurrentPageId } from '#/navigation/pageIds';
import { guideFlags, guideStatus } from '#/ui/guide/guideFlags';
import { Layer } from '#/ui/layers/Layer';
import { useLayerReport } from '#/ui/layers/useLayerReport';
import { usePressGuard } from '#/ui/usePressGuard';
import { GuideCard } from './GuideCard';
import { type GuideKind, guideKindOf } from './getTypedGuideConfig';

/**
 * Keyed by the kind that guideKindOf makes of the stored guide type, the same kind that chooses
 * the card.
 */
const ROUTES: Record<GuideKind, string> = {
  plan: 'pickschoolplan',
  major: 'pathar://innertab?tab=1',
  case: 'pathar://square?tab=sameschool_case',
};

/** Later the card would cover what the student has begun since. */
const LONGEST_WAIT = 1000;

const abGroup = (): AbGroup => (globals.AB_TEST.includes('b') ? 'b' : 'a');

/** Leads a new student on to what suits them. The card names their school if the server tells it in time. */
export const GuideModal = observer(function GuideModal() {
  const userStore = useUserStore();
  const { guideType, showGuideModal } = userStore;
  // Null means that no answer has come yet and keeps the card hidden; an empty string means that
  // the school is unknown and lets it show.
  const [school, setSchool] = useState<string | null>(null);
  // Read once at mount, so the words cannot change under the reader.
  const [group] = useState(abGroup);
  const isVisible = showGuideModal && school !== null;
  useLayerReport('guide_modal_view', isVisible);

  // The fields are read from the store at the time of sending, not taken from the last render.
  const sendGuideModalAnalysis = (action: string) =>
    void sendAnylysisData({
      abtest: globals.AB_TEST,
      type: EventTypes.ResultEvent,
      page: getCurrentPageId(),
      button_id: ClickTypes.GuideModal,
      module_name: `${userStore.guideType}:${userStore.showGuideModalFrom}:${action}`,
    });

  // As an effect event it sees current values without being a dependency, so a change of guide
  // type does not ask the server again.
  const show = useEffectEvent((name: string) => {
    setSchool(name);
    sendGuideModalAnalysis('展示');
    void appStorage.setItem(guideFlags.modal, guideStatus.done);
  });
  useEffect(() => {
    if (!showGuideModal) return;
    // If the flag falls or the component goes before the answer, the late answer must neither open
    // the card nor mark the guide as done.
    let isWanted = true;
    const request = api.getUserSchoolInfo<UserSchoolProfile>();
    void clock.within(LONGEST_WAIT, request, null).then((answer) => {
      // No answer, a code other than 0 and a missing name all become '', so the card still comes,
      // only without a school.
      if (isWanted) show((answer?.code === 0 && answer.data?.buniv_name) || '');
    });
    return () => {
      isWanted = false;
    };
  }, [showGuideModal]);

  const close = usePressGuard(
    () => {
      // Sent before the store is told to close, because the report takes its fields from that
      // store.
      sendGuideModalAnalysis('关闭');
      userStore.closeGuideModal(false);
    },
    600,
    'run',
  );
  const confirm = usePressGuard(
    () => {
      sendGuideModalAnalysis('确认并跳转');
      // True tells the store that the student went on, where closing passes false. The card is
      // dismissed before the route opens.
      userStore.closeGuideModal(true);
      newRouteTo(ROUTES[guideKindOf(guideType)]);
    },
    600,
    'run',
  );

  return (
    <Layer isOpen={isVisible} duration={0} backdropColor="#000000B3" onBack={() => close()}>
      <GuideCard
        kind={guideKindOf(guideType)}
        school={school ?? ''}
        textGroup={group}
        pictureGroup={abGroup()}
        onConfirm={() => confirm()}
        onClose={() => close()}
      />
    </Layer>
  );
});
