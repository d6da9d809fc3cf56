import { AppState } from 'react-native';
import { createStores } from '#/app/createStores';
import { crashReporter } from '#/core/crashes/crashReporter';
import { watchMemory } from './memoryWarnings';

const WEEK = 7 * 24 * 3_600_000;

test('one memory warning is reported a week, also across restarts', async () => {
  jest.useFakeTimers();
  createStores();
  const captureMessage = jest.fn();
  crashReporter.attach({ captureMessage });
  const listen = jest.spyOn(AppState, 'addEventListener');
  /** Two at once, as the system sends them. */
  const warn = async () => {
    const [, report] = listen.mock.lastCall ?? [];
    report?.('active');
    report?.('active');
    await jest.advanceTimersByTimeAsync(0);
  };

  watchMemory();
  await warn();
  expect(captureMessage).toHaveBeenCalledTimes(1);

  watchMemory();
  jest.advanceTimersByTime(WEEK - 1);
  await warn();
  expect(captureMessage).toHaveBeenCalledTimes(1);
  jest.advanceTimersByTime(1);
  await warn();
  expect(captureMessage).toHaveBeenCalledTimes(2);

  crashReporter.attach(null);
  jest.useRealTimers();
});
