/*
 * Drives the upper knob through a drag and a tap with a simulated finger, after new start values
 * have moved both knobs, and compares the complete list of reports.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { createGestureController } from 'react-native-gesture-handler/jest-utils';
import { RangeSlider } from './RangeSlider';

test('a knob reports when it is let go, a mere tap too, and never when new start values move it', async () => {
  const onChangeValue = jest.fn();
  const slider = (from: number, to: number) => (
    <RangeSlider
      min={0}
      max={32}
      initialFromValue={from}
      initialToValue={to}
      onChangeValue={onChangeValue}
    />
  );
  const { rerender } = render(slider(0, 32));
  const track = screen.UNSAFE_getAllByType(View).find(({ props }) => props.onLayout);
  // Without a layout the track has no width. 320 points over 32 steps make 10 points a step.
  if (track) fireEvent(track, 'layout', { nativeEvent: { layout: { width: 320 } } });
  rerender(slider(10, 15));

  const [, upper] = screen.UNSAFE_getAllByType(GestureDetector);
  const finger = createGestureController(upper?.props.gesture);
  await act(async () => {
    finger.begin({ absoluteX: 200 });
    finger.activate({ absoluteX: 200 });
    // 52 points to the right are 5.2 steps, so the knob goes from 15 to 20.2, which the upper one
    // reads as 21.
    finger.update({ absoluteX: 252 });
    finger.end();
  });
  await act(async () => {
    finger.begin({ absoluteX: 252 });
    finger.fail();
  });
  // Exactly two reports: one for the drag, one for the tap.
  expect(onChangeValue.mock.calls).toEqual([[{ min: 10, max: 21 }], [{ min: 10, max: 21 }]]);
});
