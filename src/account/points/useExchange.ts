import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { watchSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { useIndicator } from '#/ui/loading/useIndicator';
import { useWhenOnTop } from '#/ui/page/useWhenOnTop';
import { type Exchange, placeOrder } from './placeOrder';

/** Nobody may miss what became of their points. */
const READING_TIME = 4000;

type Options<Receipt> = Exchange<Receipt> & {
  /** Asks whether to order although an earlier order has, or may have, gone through. */
  ask?: (onConfirm: () => void) => void;
  onSuccess?: () => void;
  /** Opens the page of the success. */
  leadOn: (receipt: Receipt | null) => void;
};

/** Spends points, once, and says how it went wherever the student is by then. */
export function useExchange<Receipt>({ ask, onSuccess, leadOn, ...exchange }: Options<Receipt>) {
  const navigation = useNavigation();
  const whenOnTop = useWhenOnTop();
  const [isDone, setDone] = useState(false);

  const { submit, isSending } = useSubmit(async (_leave, isSure: boolean): Promise<void> => {
    // The button is still there while the success slides in over it.
    if (!navigation.isFocused()) return;
    if (isDone && !isSure) return ask?.(() => void submit(true));
    const isSameStudent = watchSession();
    const outcome = await placeOrder(exchange, isSure, () => navigation.isFocused());
    if (!outcome || !isSameStudent()) return;
    if (outcome === 'open') return ask?.(() => void submit(true));
    void stores.userStore.updateUserIntegral();
    if (outcome.refusal !== undefined) return toast.error(outcome.refusal, READING_TIME);
    setDone(true);
    // Its page may be gone before it is read.
    toast.info('兑换成功', 1000);
    onSuccess?.();
    whenOnTop(() => leadOn(outcome.receipt));
  });
  useIndicator(isSending, '兑换中...');

  return { submit: () => void submit(false), isHeld: isSending || (isDone && !ask) };
}
