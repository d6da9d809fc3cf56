/*
 * Drives the follow hint on a two-screen navigator with fake timers, checking when it appears, how
 * long it stays and what ends it. Storage and stores are reset before each test, while within one
 * test the stored mark outlives a remount. The helpers steer the mounted page from outside,
 * through navigation and a captured state setter.
 */
import { act, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { createStores } from '#/app/createStores';
import { appStorage } from '#/core/storage/appStorage';
import { drawScreens, navigation } from '#test/drawScreens';
import { wait } from '#test/steps';
import { GuidePopup } from './GuidePopup';

let setFollowed: (isFollowed: boolean) => void;

function Detail() {
  const [isCollect, setCollect] = useState(false);
  // Captured on each render, so `follow` works only once the screen has been drawn.
  setFollowed = setCollect;
  return <GuidePopup isCollect={isCollect} />;
}

const leave = () => act(() => navigation.navigate('other'));
const comeBack = () => act(() => navigation.goBack());
const follow = (isFollowed: boolean) => act(() => setFollowed(isFollowed));
const isShown = () => screen.queryByText('点这里关注') !== null;

const open = () => drawScreens({ detail: Detail, other: () => null });

beforeEach(async () => {
  jest.useFakeTimers();
  await appStorage.clearAll();
  createStores();
});
afterEach(() => jest.useRealTimers());

test('it shows for five seconds after eight, once on this phone', async () => {
  const { unmount } = open();
  await wait(7999);
  expect(isShown()).toBe(false);
  await wait(1);
  expect(isShown()).toBe(true);
  await wait(5000);
  await wait(200);
  expect(isShown()).toBe(false);
  unmount();
  open();
  await wait(9000);
  expect(isShown()).toBe(false);
});

test('who leaves the page meanwhile is not waited for; who gives up following is', async () => {
  open();
  await wait(4000);
  leave();
  comeBack();
  // Longer than the full wait of 8000, so a wait begun again by coming back would show here.
  await wait(9000);
  expect(isShown()).toBe(false);
  follow(true);
  follow(false);
  await wait(8000);
  expect(isShown()).toBe(true);
  leave();
  expect(isShown()).toBe(false);
});

test('a follow ends it', async () => {
  open();
  await wait(8000);
  follow(true);
  await wait(200);
  expect(isShown()).toBe(false);
});
