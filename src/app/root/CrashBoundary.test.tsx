import { render, screen } from '@testing-library/react-native';
import { CacheManager } from '#/core/cache/CacheManager';
import { wait } from '#test/steps';
import { CrashBoundary } from './CrashBoundary';

function Page(): never {
  throw new Error('an answer that no page can draw');
}

test('after a crash the next start begins without the answers that were kept', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  await CacheManager.set({ key: 'homeIndexData' }, { lanmu: [] });
  render(
    <CrashBoundary onReset={() => {}}>
      <Page />
    </CrashBoundary>,
  );
  expect(screen.getByText(/出错了/)).toBeOnTheScreen();
  await wait(10);
  expect((await CacheManager.getCacheInfo()).count).toBe(0);
  jest.useRealTimers();
});
