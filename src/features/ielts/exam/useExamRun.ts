import { StackActions, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useBackPress } from '#/ui/layers/useBackPress';
import { useCloseAll } from '#/ui/layers/useCloseAll';
import { useGoBack } from '#/ui/page/useGoBack';
import { useLeavingForeground } from '../audio/useLeavingForeground';
import { ExamRun } from './ExamRun';
import { isAtStake } from './runner';

/** An exam that lasts as long as its screen, which can't be left by accident. */
export function useExamRun(id: string, routeKey: string) {
  const navigation = useNavigation();
  const close = useGoBack();
  const [run] = useState(() => {
    const showResult = (id: number) =>
      navigation.dispatch({
        ...StackActions.replace('mockdetail', { id: String(id) }),
        // This screen, even when another one lies over it.
        source: routeKey,
        target: navigation.getState()?.key,
      });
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
