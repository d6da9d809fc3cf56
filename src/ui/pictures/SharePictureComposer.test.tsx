/*
 * Runs the composer with fake timers and a mocked capture, and plays the part of the image library
 * by calling `onLoadEnd` by hand. `ask` renders it and requests a picture, `load` finishes some of
 * the images, and the answers show when the promise settles.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { createRef } from 'react';
import { captureView } from '#/core/device/captureView';
import { wait } from '#test/steps';
import type { PictureHandle } from './PictureHandle';
import { SharePictureComposer } from './SharePictureComposer';

jest.mock('#/core/device/captureView', () => ({
  captureView: jest.fn(async () => 'file:///a.png'),
}));

const photos = (count: number) =>
  Array.from({ length: count }, (_, index) => ({ file_url: `https://a/${index}.png` }));
const drawn = () => screen.UNSAFE_queryAllByType(Image);
const load = (count: number) =>
  act(async () => {
    // Takes the first `count` images in drawing order; the others stay unfinished.
    for (const { props } of drawn().slice(0, count)) props.onLoadEnd();
  });

/** Asks for the picture of a page, and tells who gets it when. */
async function ask(images: object[], type?: 'case') {
  const composer = createRef<PictureHandle>();
  const answers: (string | null)[] = [];
  const get = () => composer.current?.getImageUri().then((file) => answers.push(file));
  render(<SharePictureComposer ref={composer} name="南京大学" images={images} type={type} />);
  expect(drawn()).toHaveLength(0);
  // `void` drops the promise, so `act` doesn't wait for an answer that can't come before the
  // images have ended.
  await act(async () => void get());
  return { answers, get };
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(captureView).mockClear();
});
afterEach(() => jest.useRealTimers());

// The last column is the number of images drawn, which must equal the number the composer waits
// for. With four photos that is 4 + 2 = 6.
test.each([
  ['no photos: the default one and the band', photos(0), undefined, 2],
  ['three: the first, the band and the logo', photos(3), undefined, 3],
  ['four: all, the band and the logo', photos(4), undefined, 6],
  ['a case: its offer', photos(2), 'case', 1],
] as const)('%s', async (_, images, type, count) => {
  const { answers } = await ask([...images], type);
  expect(drawn()).toHaveLength(count);
  // One image is held back to prove that nothing is captured before the last one ends. For the
  // case this loads none.
  await load(count - 1);
  await wait(100);
  expect(captureView).not.toHaveBeenCalled();
  drawn().at(-1)?.props.onLoadEnd();
  await wait(100);
  expect(answers).toEqual(['file:///a.png']);
  expect(drawn()).toHaveLength(0);
});

test('a photo that hangs holds it up for five seconds; who asks meanwhile gets the same', async () => {
  const { answers, get } = await ask(photos(4));
  void get();
  // Five of the six images end, so only the time limit of 4900 + 100 can release the capture.
  await load(5);
  await wait(4900);
  expect(answers).toEqual([]);
  await wait(100);
  expect(answers).toEqual(['file:///a.png', 'file:///a.png']);
  expect(captureView).toHaveBeenCalledTimes(1);
});

test('whoever waits gets an answer when the screen goes', async () => {
  const { answers } = await ask(photos(1));
  screen.unmount();
  await wait(0);
  // Only the arrival of an answer matters here, not what it is.
  expect(answers).toHaveLength(1);
});
