import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { type AnalyticsEvent, ClickTypes } from '#/api/analytics';
import { IS_IOS } from '#/core/device/platform';
import { clock } from '#/core/time/clock';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { Question } from '#/ui/dialogs/ModalAlert';
import { useLayer } from '#/ui/layers/useLayer';
import { useGoBack } from '#/ui/page/useGoBack';
import { useWhenOnTop } from '#/ui/page/useWhenOnTop';

const IOS_DELAY = 600;

/** Asks for a login whenever the token goes: once, and only while the centre is in front. */
export function useLoginTip(isGuest: boolean, record: (fields: Partial<AnalyticsEvent>) => void) {
  const { open, close, isOpen } = useLayer();
  const isFocused = useIsFocused();
  const goBack = useGoBack();
  const whenOnTop = useWhenOnTop();

  useEffect(() => {
    if (!isGuest) return;
    let isStillGuest = true;
    whenOnTop(() => isStillGuest && open());
    return () => {
      isStillGuest = false;
      close();
    };
  }, [isGuest, whenOnTop, open, close]);

  const value: Question = {
    onConfirm() {
      record({ button_id: ClickTypes.Login, module_name: '消息中心' });
      if (IS_IOS) clock.after(IOS_DELAY, () => whenOnTop(() => newRouteTo('login')));
      else newRouteTo('login');
    },
    onCancel() {
      record({ button_id: ClickTypes.BackBtn, module_name: '消息中心' });
      goBack();
    },
  };
  // A sign-out opens the login by itself a moment later, and the prompt would lie over it.
  return { isOpen: isOpen && isFocused, close, value };
}
