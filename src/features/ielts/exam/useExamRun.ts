import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { navigateReplace } from '#/navigation/newRouteTo';
import { useBackPress } from '#/ui/layers/useBackPress';
import { useCloseAll } from '#/ui/layers/useCloseAll';
import { useGoBack } from '#/ui/page/useGoBack';
import { useWhenOnTop } from '#/ui/page/useWhenOnTop';
import { useLeavingForeground } from '../audio/useLeavingForeground';
import { ExamRun } from './ExamRun';
import { isAtStake } from './runner';

/** An exam that lasts as long as its screen, which can't be left by accident. */
export function useExamRun(id: string) {
  const navigation = useNavigation();
  const close = useGoBack();
  const whenOnTop = useWhenOnTop();
  const [run] = useState(() => {
    // Replaced under another screen, the exam would begin anew with a browser's way back to it.
    const showResult = (examId: number, isTaken: boolean) =>
      whenOnTop(() =>
        navigateReplace('mockdetail', { id: String(examId), ...(!isTaken && { untaken: '1' }) }),
      );
    return new ExamRun(id, { close, showResult });
  });
  const interrupt = useCallback(() => run.send({ type: 'interrupted' }), [run]);

  useEffect(run.start, []);
  useEffect(() => {
    navigation.setOptions({ gestureEnabled: false });
    return navigation.addListener('blur', interrupt);
  }, [navigation, interrupt]);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const { type, source } = event.data.action;
        // Every other step back names the screen that takes it. The library restores the address.
        const isBrowsers = type === 'GO_BACK' && !source;
        if (!isBrowsers || !navigation.isFocused() || !isAtStake(run.state)) return;
        event.preventDefault();
        run.send({ type: 'back' });
      }),
    [navigation, run],
  );
  useLeavingForeground(interrupt);
  useCloseAll(() => run.send({ type: 'stay' }));
  useBackPress(() => {
    run.send({ type: 'back' });
    return true;
  });

  return run;
}
