/*
 * Runs `saveImageToAlbum` together with the real `addToAlbum`, and mocks only the libraries for
 * files and the album. Results are read from the address downloaded, the path saved and the toasts
 * shown. Fake timers let the tests step through the delay before the settings open.
 */
import { File } from 'expo-file-system';
import { requestPermissionsAsync, saveToLibraryAsync } from 'expo-media-library/legacy';
import { events } from '#/core/state/events';
import { RNPatharPushBridge } from './modules';
import { saveImageToAlbum } from './saveImageToAlbum';

jest.mock('expo-media-library/legacy', () => ({
  requestPermissionsAsync: jest.fn(),
  saveToLibraryAsync: jest.fn(),
}));
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'file:///cache' },
  File: class {
    static downloadFileAsync = jest.fn();
    /**
     * Makes the clean-up after a download take its `delete` branch.
     */
    exists = true;
    uri: string;
    delete = jest.fn();
    constructor(...parts: string[]) {
      this.uri = parts.join('/');
    }
  },
}));

const permission = jest.mocked(requestPermissionsAsync);
const save = jest.mocked(saveToLibraryAsync);
const download = jest.mocked(File.downloadFileAsync);
const toasts: string[] = [];
events.on('toast', ({ type, text }) => toasts.push(`${type}: ${text}`));

beforeEach(() => {
  jest.useFakeTimers();
  toasts.length = 0;
  // `JSON.parse` returns `any`, so the answer needs only the field that the code reads.
  permission.mockResolvedValue(JSON.parse('{"granted":true}'));
});
afterEach(() => jest.useRealTimers());

test('a remote picture is fetched in full, then saved with an extension', async () => {
  await saveImageToAlbum('https://img.example/%E5%9B%BE [1]|a?imageMogr2/thumbnail/100x');
  // The query is cut and the blank, brackets and bar are escaped, while "%E5%9B%BE" stays as it
  // was: escaping it again would give "%25E5".
  expect(download.mock.calls[0]?.[0]).toBe('https://img.example/%E5%9B%BE%20%5B1%5D%7Ca');
  expect(save).toHaveBeenLastCalledWith(expect.stringMatching(/^file:\/\/\/cache\/\d+\.png$/));
  // A local file skips the download and keeps its own path and extension.
  await saveImageToAlbum('file:///shot.jpg');
  expect(save).toHaveBeenLastCalledWith('file:///shot.jpg');
  expect(toasts).toEqual(['text: 已保存到相册', 'text: 已保存到相册']);
});

test('a student who denied access is led to the settings; other failures ask to try again', async () => {
  const settings = jest.spyOn(RNPatharPushBridge, 'patharPushJump');
  download.mockRejectedValueOnce(new Error('offline'));
  await saveImageToAlbum('https://img.example/a.png');
  expect(toasts).toEqual(['error: 保存失败,请重试']);
  // Runs whatever is still scheduled, to show that a failed download never leads to the settings.
  jest.runAllTimers();
  expect(settings).not.toHaveBeenCalled();

  permission.mockResolvedValue(JSON.parse('{"granted":false}'));
  await saveImageToAlbum('https://img.example/a.png');
  expect(toasts).toContain('error: 保存失败,请开启允许访问照片权限再保存');
  // The jump is due after 1000 ms: not yet at 999, but with the one that follows.
  jest.advanceTimersByTime(999);
  expect(settings).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(settings).toHaveBeenCalled();
});
