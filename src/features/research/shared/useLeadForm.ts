import { useNavigation } from '@react-navigation/native';
import { ClickTypes, EventTypes, PageNames, postClick } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import { WebUrlPrefix } from '#/api/clientConfig';
import { stores } from '#/core/state/stores';
import { newRouteTo } from '#/navigation/newRouteTo';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { usePressGuard } from '#/ui/usePressGuard';

type Options = {
  /** Stands in the record in place of the adviser's id. */
  mentorId?: Id;
  waitsForAdviser?: boolean;
};

/** Opens the lead form of the research offers. What else the tap does is given as `first`, and so happens once too. */
export function useLeadForm({ mentorId, waitsForAdviser = false }: Options = {}) {
  const navigation = useNavigation();

  const { submit, isSending } = useSubmit(async (_, first?: () => void) => {
    const { appStore } = stores;
    first?.();
    if (waitsForAdviser && !appStore.kyAdviser.user_id) {
      await appStore.getKyAdviser();
      if (!navigation.isFocused()) return;
    }
    const f_related_id = mentorId ?? appStore.kyAdviser.user_id;
    void postClick(
      EventTypes.ButtonEvent,
      PageNames.Achievement,
      { f_related_id },
      ClickTypes.GotoClue,
    );
    newRouteTo(`${WebUrlPrefix()}/clue/#/?code=959900`);
  });

  const jumpToForm = usePressGuard((first?: () => void) => void submit(first), 1000, 'run');
  return { jumpToForm, isBusy: isSending };
}
