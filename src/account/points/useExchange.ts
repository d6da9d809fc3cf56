import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { useWhenOnTop } from '#/ui/page/useWhenOnTop';
import { type Exchange, placeOrder } from './placeOrder';

/** Nobody may miss what became of their points. */
const READING_TIME = 4000;

type Options<State, Receipt> = Exchange<State, Receipt> & {
  /** A success is said here too, not only where its page can't be seen. */
  saysSuccess?: boolean;
  onSuccess?: () => void;
  /** Opens the page of the success. The receipt is null when the answer got lost. */
  leadOn: (receipt: Receipt | null) => void;
};

/** Spends points, once, and says how it went wherever the student is by then. */
export function useExchange<State, Receipt>({
  saysSuccess = false,
  onSuccess,
  leadOn,
  ...exchange
}: Options<State, Receipt>) {
  const navigation = useNavigation();
  const whenOnTop = useWhenOnTop();
  const [isDone, setDone] = useState(false);

  const { submit, isSending } = useSubmit(async () => {
    // The button is still there while the success slides in over it.
    if (isDone || !navigation.isFocused()) return;
    const outcome = await placeOrder(exchange);
    if (!outcome) return;
    if (outcome.refusal !== undefined) return toast.error(outcome.refusal, READING_TIME);
    setDone(true);
    void stores.userStore.updateUserIntegral();
    if (saysSuccess || !navigation.isFocused()) toast.info('兑换成功', 1000);
    onSuccess?.();
    whenOnTop(() => leadOn(outcome.receipt));
  });

  return { submit: () => void submit(), isHeld: isSending || isDone };
}
