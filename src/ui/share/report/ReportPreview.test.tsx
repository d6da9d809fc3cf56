import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { PixelRatio } from 'react-native';
import { captureView } from '#/core/device/captureView';
import { IS_IOS } from '#/core/device/platform';
import { saveImageToAlbum } from '#/core/native/saveImageToAlbum';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { OverlayHost } from '#/ui/layers/OverlayHost';
import { Text } from '#/ui/text/Text';
import { ReportPreview } from './ReportPreview';

jest.mock('#/ui/page/useGoBack', () => ({ useGoBack: () => () => {} }));
jest.mock('#/core/device/captureView', () => ({ captureView: jest.fn() }));
jest.mock('#/core/native/saveImageToAlbum', () => ({ saveImageToAlbum: jest.fn() }));

const toasts: string[] = [];
events.on('toast', ({ text }) => toasts.push(text));

test('a picture that fails says so and can be taken again, a tall one smaller on iPhones', async () => {
  jest.useFakeTimers();
  Object.assign(stores, { popupSchedulerStore: { setBlocked() {} } });
  jest.spyOn(PixelRatio, 'get').mockReturnValue(3);
  const report = { isOpen: true, code: '', toDownload: jest.fn(), close: jest.fn(), record() {} };
  render(
    <>
      <ReportPreview report={report} ground="white">
        <Text>对比</Text>
      </ReportPreview>
      <OverlayHost />
    </>,
  );
  const save = async (height: number) => {
    fireEvent(screen.getByText('对比'), 'layout', {
      nativeEvent: { layout: { x: 0, y: 0, width: 400, height } },
    });
    fireEvent.press(screen.getByText('保存至相册'));
    await act(() => jest.advanceTimersByTimeAsync(1_000));
    return jest.mocked(captureView).mock.lastCall?.[1];
  };

  jest.mocked(captureView).mockResolvedValueOnce(null);
  const usual = await save(2_600);
  expect([toasts, report.close.mock.calls]).toEqual([['保存失败,请重试'], []]);

  jest.mocked(captureView).mockResolvedValue('file:///report.jpg');
  expect(await save(4_000)).toEqual(
    IS_IOS
      ? { ...usual, width: expect.closeTo(266.7, 1), height: expect.closeTo(2666.7, 1) }
      : usual,
  );
  expect(saveImageToAlbum).toHaveBeenCalledWith('file:///report.jpg');
});
