import { act, renderHook } from '@testing-library/react-native';
import { api } from '#/api/catalogue';
import { useReport } from './useReport';

const GENERAL = /wx-mini-program-qrcode/;

test('a report carries the code of its own scene, or the general one', async () => {
  const answers: ((code: number) => void)[] = [];
  jest
    .spyOn(api, 'getQrCode')
    .mockImplementation(
      (_page, scene) =>
        new Promise((resolve) =>
          answers.push((code) => resolve({ code, message: '', data: scene })),
        ),
    );
  const { result, rerender } = await renderHook(
    (scene: string) => useReport({ page: 'page', scene, record() {} }),
    { initialProps: 'AB' },
  );
  await act(() => void result.current.toDownload());
  await rerender('AC');
  await act(() => void result.current.toDownload());
  await act(() => result.current.close());

  await act(async () => answers[0]?.(0));
  await act(async () => answers[1]?.(1));
  expect(result.current).toMatchObject({ isOpen: false, code: expect.stringMatching(GENERAL) });

  await rerender('AB');
  expect(result.current.code).toBe('data:image/jpeg;base64,AB');
});
