import { NavigationContainer, NavigationContext } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { ClickTypes, PageNames, sendAnylysisData } from '#/api/analytics';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { openMeiqia } from '#/core/native/openMeiqia';
import { newRouteTo } from '#/navigation/newRouteTo';
import { press, wait } from '#test/steps';
import { MentorDetail } from './mentors/MentorDetail';
import { SciencePage } from './offers/SciencePage';
import { ProjectDetail } from './project/ProjectDetail';
import { Serve } from './services/Serve';

const mockShow = jest.fn();
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/api/analytics/sendAnylysisData', () => ({ sendAnylysisData: jest.fn() }));
jest.mock('#/core/native/openMeiqia', () => ({ openMeiqia: jest.fn() }));
jest.mock('#/navigation/newRouteTo', () => ({ newRouteTo: jest.fn() }));
jest.mock('#/ui/header/HeaderV2', () => ({ HeaderV2: () => null }));
jest.mock('#/ui/pictures/AutoImage', () => ({ AutoImage: () => null }));
jest.mock('#/ui/floating/FixedKefuIcon', () => {
  const { Button } = jest.requireActual('react-native');
  return {
    FixedKefuIcon: ({ text, onClick }: { text: string; onClick: () => void }) => (
      <Button title={text} onPress={onClick} />
    ),
  };
});
jest.mock('#/ui/contact/CallModal', () => ({
  CallModal: ({ ref }: { ref: { current: unknown } }) => {
    ref.current = { show: mockShow };
    return null;
  },
}));

const isFocused = jest.fn();
const navigation = { isFocused, addListener: () => () => {} };

const clicks = () =>
  jest.mocked(sendAnylysisData).mock.calls.flatMap(([one]) => (one.button_id ? [one] : []));

/** Every call is answered with `data`; all but the page's own take three seconds. */
async function open(Screen: ComponentType<never>, data: object | null) {
  jest.mocked(post).mockImplementation(async (path) => {
    const isOwn = /^bt\/(mentor|research)|serviceRecommend/.test(path);
    if (!isOwn) await new Promise((resolve) => setTimeout(resolve, 3_000));
    return { code: 0, message: '', data } as never;
  });
  const Shown = Screen as ComponentType<{ route: object }>;
  render(
    <NavigationContainer>
      <NavigationContext value={navigation as never}>
        <Shown route={{ params: { id: '7' } }} />
      </NavigationContext>
    </NavigationContainer>,
  );
  await wait(10);
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  isFocused.mockReturnValue(true);
  createStores();
});

test.each([
  ['a mentor', MentorDetail, '7'],
  ['a project', ProjectDetail, 55],
])('signing up with %s waits for the adviser, and happens once', async (_, Screen, subject) => {
  await open(Screen, { user_id: 55 });
  press('立即报名');
  await wait(1_500);
  expect(screen.getByRole('button', { name: '立即报名', busy: true })).toBeTruthy();
  press('立即报名');
  expect(newRouteTo).not.toHaveBeenCalled();

  await wait(5_000);
  expect(jest.mocked(newRouteTo).mock.calls).toEqual([[expect.stringMatching(/code=959900$/)]]);
  expect(clicks()).toMatchObject([
    { button_id: ClickTypes.Online },
    { button_id: ClickTypes.GotoClue, page: PageNames.Achievement, f_related_id: subject },
  ]);
});

test('the form does not open over a screen that came during the wait', async () => {
  await open(ProjectDetail, {});
  press('立即报名');
  isFocused.mockReturnValue(false);
  await wait(5_000);
  expect(newRouteTo).not.toHaveBeenCalled();
});

test.each([
  ['a mentor', MentorDetail],
  ['a project', ProjectDetail],
  ['the offers', SciencePage],
])('a success without %s shows the failure view', async (_, Screen) => {
  await open(Screen, null);
  screen.getByText('加载失败了');
});

test('服务咨询 leads to the chat for the customer service, else once to the consultant', async () => {
  await open(Serve, { id: '16800' });
  press('服务咨询');
  expect(openMeiqia).toHaveBeenCalledWith('App首页');

  const adviser = { id: 3, booth_record_id: 4 };
  await open(Serve, adviser);
  press('服务咨询');
  press('服务咨询');
  expect(mockShow.mock.calls).toEqual([[3, 1026, '1079206', 4, '', '', '', adviser]]);
  expect(clicks().map(({ button_id }) => button_id)).toEqual([
    ClickTypes.Kefu,
    ClickTypes.GotoClue,
  ]);
});
