import { act, fireEvent, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { post } from '#/api/client/post';
import { createStores } from '#/app/createStores';
import { copyText } from '#/core/device/copyText';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { drawScreens } from '#test/drawScreens';
import { Article } from './Article';

jest.mock('#/navigation/newRouteTo');
jest.mock('#/core/device/copyText');
jest.mock('#/api/client/post', () => ({ post: jest.fn() }));
jest.mock('#/ui/text/HtmlView', () => ({ HtmlView: () => null }));

const STATUS = 'focus/frontend/Index/getFollowStatus';
const FOLLOW = 'focus/frontend/Index/follow';
const FEED = 'focus/frontend/home/followedMajorCollege';
const LOCK = '本文是Orvane留学签约学员专享内容';

const ARTICLE = {
  id: 2,
  title: '招生问答',
  level_limit: 2,
  file_list: 'https://x/name-问答.pdf',
  author: { id: 1, userid: 7, type: 3, name: '某大学' },
};

const sent = (path: string) => jest.mocked(post).mock.calls.filter(([to]) => to === path);
const become = (info: object | null) =>
  act(async () => runInAction(() => Object.assign(stores.userStore, { info })));

async function show(info: object | null, status: object) {
  createStores();
  await become(info);
  const answers: Record<string, object> = { 'article/view': { data: ARTICLE }, [STATUS]: status };
  jest.mocked(post).mockReset();
  jest.mocked(post).mockImplementation(async (path) => ({ code: 0, ...answers[path] }) as never);
  drawScreens({ article: Article }, { name: 'article', params: { id: '2' } });
  await screen.findByText('招生问答');
}

test('a login lifts the gate and brings the follow state without a reload; a logout undoes both', async () => {
  await show(null, { data: { is_follow: 1 } });
  screen.getByText(LOCK);

  await become({ id_guest: 1, token: 't', sign_date: '2025-10-08' });
  expect(screen.queryByText(LOCK)).toBeNull();
  await screen.findByText('已关注');

  await become(null);
  screen.getByText(LOCK);
  screen.getByText('关注');
  expect(sent('article/view')).toHaveLength(1);
});

test('it shows without the follow state, follows once, and owns up to a refused clipboard', async () => {
  await show({ id_guest: 1, token: 't' }, { code: 1 });
  fireEvent.press(screen.getByText('关注'));
  fireEvent.press(screen.getByText('关注'));
  await screen.findByText('已关注');
  expect(sent(FOLLOW)).toHaveLength(1);
  expect(sent(FEED)).toHaveLength(1);

  const error = jest.spyOn(toast, 'error');
  jest.mocked(copyText).mockResolvedValue(false);
  await act(async () => fireEvent.press(screen.getByText('立即下载')));
  expect(copyText).toHaveBeenCalledWith(encodeURI(ARTICLE.file_list));
  expect(error).toHaveBeenCalledWith('复制失败');
  expect(sent('article/incrDownNum')).toEqual([]);
});
