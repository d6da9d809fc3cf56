import { act, render, screen } from '@testing-library/react-native';
import { type ComponentRef, createRef } from 'react';
import { Keyboard, type ScrollView } from 'react-native';
import { IS_ANDROID } from '#/core/device/platform';
import { FormScrollView } from './FormScrollView';

test('the form ends above the keyboard: on Android by getting shorter', () => {
  const listen = jest.spyOn(Keyboard, 'addListener');
  const raise = (event: string, screenY = 0) =>
    act(() => {
      const listener = listen.mock.calls.find(([name]) => name === event)?.[1];
      listener?.({ endCoordinates: { screenY } } as never);
    });
  const ref = createRef<ComponentRef<typeof ScrollView>>();
  render(<FormScrollView ref={ref} testID="form" />);
  const form = () => screen.getByTestId('form');
  const margin = () => form().props.style.at(-1).marginBottom ?? 0;
  const measureInWindow = (tell: (...box: number[]) => void) => tell(0, 100, 375, 700 - margin());
  Object.assign(ref.current ?? {}, { getNativeScrollRef: () => ({ measureInWindow }) });

  const margins = [500, 450].map((top) => {
    raise('keyboardDidShow', top);
    return margin();
  });
  raise('keyboardDidHide');
  expect([...margins, margin()]).toEqual(IS_ANDROID ? [300, 350, 0] : [0, 0, 0]);
  expect(form()).toHaveProp('automaticallyAdjustKeyboardInsets', true);
});
