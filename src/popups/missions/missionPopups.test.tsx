/*
 * Drives the notification prompt, the message box and the phone pop-up through the real stores,
 * scheduler and layer host, with the network, navigation and back key mocked. Tests ask a store
 * for a pop-up, answer it by a button or the back key, and then go through `expectEnd`, which
 * checks that layer, scheduler and locks have all let go. Fake timers drive the closing and the
 * chat's delay, so the waits are part of what is tested.
 */
import { act, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { ClickTypes, sendAnylysisData } from '#/api/analytics';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { IS_IOS } from '#/core/device/platform';
import { MeiqiaModule, RNPatharPushBridge, UtilModule } from '#/core/native/modules';
import { openMeiqia } from '#/core/native/openMeiqia';
import { clearGlobalModalLocks, getGlobalModalLockNames } from '#/core/state/modalLocks';
import { stores } from '#/core/state/stores';
import { appStorage } from '#/core/storage/appStorage';
import { onBackKey } from '#/navigation/backKey';
import { newRouteTo } from '#/navigation/newRouteTo';
import { OverlayHost } from '#/ui/layers/OverlayHost';
import { shownLayers } from '#/ui/layers/shownLayers';
import { press, wait } from '#test/steps';
import { PopupHost } from '../PopupHost';
import { registerAppPopups } from '../popupRegistry';
import type { MissionPage } from './missionRules';

jest.mock('#/core/native/getPushIsOpen', () => ({ getPushIsOpen: async () => false }));
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/api/analytics/sendAnylysisData', () => ({ sendAnylysisData: jest.fn() }));
jest.mock('#/core/native/openMeiqia', () => ({ openMeiqia: jest.fn() }));
jest.mock('#/navigation/backKey', () => ({ onBackKey: jest.fn(() => () => {}) }));
jest.mock('#/navigation/newRouteTo', () => ({ newRouteTo: jest.fn() }));

/**
 * Calls the handler registered last, which stands for the topmost layer's answer to the back key.
 */
const pressBack = () => act(() => void jest.mocked(onBackKey).mock.lastCall?.[0]());
const clicks = () => jest.mocked(sendAnylysisData).mock.calls.map(([{ button_id }]) => button_id);

/** The view has gone, and the next pop-up may come. */
async function expectEnd() {
  // The layer gets 300 ms to leave. After that a leftover active pop-up or lock would hold back
  // whatever comes next.
  await wait(300);
  expect(shownLayers).toHaveLength(0);
  expect(stores.popupSchedulerStore.activePopup).toBeNull();
  expect(getGlobalModalLockNames()).toEqual([]);
}

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  await appStorage.clearAll();
  // Code 0 is what `askForCall` takes for success, so a confirmed call goes down that branch.
  jest.mocked(post).mockResolvedValue({ code: 0, message: '', data: {} });
  // The set belongs to its module and outlives a test, so layers left by an earlier one would
  // spoil the count in `expectEnd`.
  shownLayers.clear();
  createStores();
  registerAppPopups();
  runInAction(() => {
    stores.appStore.initialized = 'complete';
  });
  render(
    <>
      <PopupHost />
      <OverlayHost />
    </>,
  );
});
afterEach(() => {
  clearGlobalModalLocks('test');
  jest.useRealTimers();
});

describe('the notification prompt', () => {
  const { OpenNotification, CancelNotification } = ClickTypes;
  const ask = () => act(() => stores.pushStore.showFollowNotificationPrompt());

  test.each([
    ['开启通知', [OpenNotification, OpenNotification], 1],
    ['不再提醒', [OpenNotification, CancelNotification], 0],
  ])('goes for this launch after "%s"', async (answer, records, jumps) => {
    const jump = jest.spyOn(IS_IOS ? RNPatharPushBridge : UtilModule, 'patharPushJump');
    await ask();
    // The back key must not close this prompt: the answer pressed next is still found, and no
    // further click is recorded.
    pressBack();
    press(answer);
    await expectEnd();
    // The first record is there whatever the answer. The second differs with it.
    expect(clicks()).toEqual(records);
    expect(jump).toHaveBeenCalledTimes(jumps);
    // Asking again in the same launch resolves to false, after a refusal and after a consent
    // alike.
    expect(await ask()).toBe(false);
  });

  test('makes room for the rating prompt, unanswered', async () => {
    await ask();
    act(() =>
      runInAction(() => {
        stores.userStore.RatingModalVisible = true;
      }),
    );
    await expectEnd();
    // Being pushed aside is no answer, so the snooze time stays null and the prompt isn't put off.
    expect(stores.pushStore).toMatchObject({
      notificationMission: { show: false },
      notificationFollowPromptSnoozeTime: null,
    });
  });
});

describe('the message box', () => {
  const send = (type: string, fields: object = {}) =>
    act(() => stores.appStore.pushMessage({ type, extra: 'univ?id=7', ...fields }));

  test.each([
    ['IM', undefined, []],
    ['HTML', 'univ?id=7', [ClickTypes.OpenPushMessage]],
    ['TEXT', encodeURI('notifyMsg?type=6&name=奖励消息'), []],
    ['NEWS', 'me', []],
  ])('"查看" opens what %s is about', async (type, address, records) => {
    send(type);
    press('查看');
    await expectEnd();
    expect(jest.mocked(newRouteTo).mock.lastCall?.[0]).toBe(address);
    expect(clicks()).toEqual(records);
  });

  test('the chat opens on iPhones once the box has gone', async () => {
    send('CHAT');
    press('查看');
    // The chat waits 600 ms on iPhones: at 599 it is still closed there, while elsewhere it opened
    // with the tap.
    await wait(599);
    expect(openMeiqia).toHaveBeenCalledTimes(IS_IOS ? 0 : 1);
    await wait(1);
    expect(jest.mocked(openMeiqia).mock.calls).toEqual([['个推消息打开univ?id=7', '']]);
  });

  test('the back key ignores it, and the chat goes on telling of messages', async () => {
    const listen = jest.spyOn(MeiqiaModule, 'ListenMeiqiaMsg');
    send('CHAT');
    // Sent while the chat's box is up, this one neither replaces its text nor waits its turn: once
    // the box has gone, no layer follows.
    send('HTML', { descript: 'dropped' });
    expect(screen.getByText('您有一条客服消息')).toBeOnTheScreen();
    pressBack();
    await expectEnd();
    // Ignoring a chat message calls the native listener and records no click. The single click
    // checked at the end comes from the HTML message.
    expect(listen).toHaveBeenCalledTimes(1);

    // Both copies of "｜戳我查看>>" are cut out of the text, not just the first, which leaves "新增案例".
    send('HTML', { descript: '新增｜戳我查看>>案例｜戳我查看>>' });
    expect(screen.getByText('新增案例')).toBeOnTheScreen();
    press('忽略');
    await expectEnd();
    expect(jest.mocked(sendAnylysisData).mock.calls).toMatchObject([
      [{ button_id: ClickTypes.ClosePushMessage, module_name: 'univ?id=7', related_id: '7' }],
    ]);
  });
});

describe('the phone pop-up', () => {
  const show = (pageInfo: MissionPage) =>
    act(() =>
      stores.pushStore.showMission3Debug({ schoolName: '学校', majorName: '专业', ...pageInfo }),
    );

  // An eleven-digit number is masked in the middle, while one with a country code or with ten
  // digits shows as it is. The name follows the page's type: school by default, major for "major",
  // and neither for "case".
  test.each<[MissionPage, string, string[]]>([
    [{}, '13800008000', ['学校', '138****8000']],
    [{ type: 'major' }, '+8613800008000', ['专业', '+8613800008000']],
    [{ type: 'case' }, '1380000800', ['1380000800']],
  ])('on %j shows %s', (pageInfo, mobile, texts) => {
    runInAction(() => {
      stores.userStore.info = { id_guest: 1, token: 'token', mobile };
    });
    show(pageInfo);
    // The unmasked number is among the candidates, so the first row also proves that it isn't on
    // screen.
    const shown = ['学校', '专业', '138****8000', mobile].filter((text) =>
      screen.queryByText(text),
    );
    expect(shown).toEqual(texts);
  });

  test('two taps ask for one call', async () => {
    show({});
    // Set after `show`, because showing a debug pop-up clears the active id, and without an id
    // `closeMission3` asks for no call.
    runInAction(() => {
      stores.pushStore.mission3ActiveId = 32;
    });
    const button = screen.getByRole('button', { name: '立即咨询' });
    // Both taps run in one `act` on the same button, so the second arrives before a new render
    // could take the button away.
    act(() => {
      button.props.onClick();
      button.props.onClick();
    });
    await expectEnd();
    const calls = jest
      .mocked(post)
      .mock.calls.filter(([path]) => path.endsWith('agreeAppointment'));
    expect(calls).toHaveLength(1);
  });
});
