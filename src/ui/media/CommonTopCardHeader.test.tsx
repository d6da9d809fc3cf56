/*
 * Plays a visit to a detail page's media header and checks what it logs and when it opens the
 * album. The video player, the focus hook and the navigation are mocked: `mockScreen` holds the
 * player's latest props and the focus effect, so a test can report progress, blur and focus again.
 * `open` returns a function that passes the logged records through `playClick`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { WIDTH } from '#/core/device/layout';
import { newRouteTo } from '#/navigation/newRouteTo';
import { press } from '#test/steps';
import type { VideoProps } from '../video/VideoProps';
import { CommonTopCardHeader } from './CommonTopCardHeader';
import type { TopMediaSet } from './HandleVideoData';
import { playClick } from './playClick';

const mockScreen = { focus: () => () => {}, blur() {}, player: {} as VideoProps };
jest.mock('@react-navigation/native', () => ({
  useFocusEffect(effect: () => () => void) {
    // This effect returns no cleanup, so unmounting doesn't blur by itself; the tests call `blur`
    // and `focus` by hand.
    require('react').useEffect(() => {
      mockScreen.focus = effect;
      mockScreen.blur = effect();
    }, [effect]);
  },
}));
jest.mock('#/navigation/newRouteTo', () => ({ newRouteTo: jest.fn() }));
jest.mock('../video/Video', () => ({
  Video(props: VideoProps) {
    mockScreen.player = props;
    return null;
  },
}));

const list = [
  { id: 11, type: 1, source: 2, video_url: 'https://a/film.mp4' },
  { id: 12, type: 1, source: 1 },
  { id: 21, type: 2, source: 1 },
];
const types = [
  { type: 1, type_text: '校园' },
  { type: 2, type_text: '宿舍' },
];

function open(top_video: TopMediaSet) {
  jest.useFakeTimers();
  jest.mocked(newRouteTo).mockClear();
  const addLog = jest.fn();
  render(<CommonTopCardHeader top_video={top_video} muted hasLibrary id={7} addLog={addLog} />);
  return () => addLog.mock.calls.map(([record]) => playClick(record));
}
const playTo = (currentTime: number, seekableDuration = 10) =>
  act(() =>
    mockScreen.player.onProgress?.({ currentTime, seekableDuration, playableDuration: 10 }),
  );
/**
 * The header reads the offset from the scroll event, so that must come before the end of the
 * momentum. The 200 ms outlast the 150 after which the album follows.
 */
function restAt(x: number) {
  const strip = screen.UNSAFE_getByType(ScrollView);
  fireEvent.scroll(strip, { nativeEvent: { contentOffset: { x, y: 0 } } });
  fireEvent(strip, 'momentumScrollEnd');
  act(() => jest.advanceTimersByTime(200));
}

afterEach(jest.useRealTimers);

// Stopping at 1.9 of 10 seconds gives time 1 and progress 19; the report of 2 comes after the
// pause and adds nothing. A swipe to page 1 stays within type 1 and playback goes on, while page 2
// has type 2 and ends it at 5. A length of 0 gives progress 0.
test('each playback is told once: at a pause, a chip, a swipe to another type, and at leaving', () => {
  const clicks = open({ types, list });
  press('播放');
  playTo(1.9);
  press('暂停');
  playTo(2);

  press('播放');
  playTo(3);
  press('宿舍');

  press('校园');
  press('播放');
  restAt(WIDTH);
  playTo(5);
  restAt(2 * WIDTH);

  press('播放');
  playTo(7, 0);
  act(mockScreen.blur);
  screen.unmount();

  expect(clicks()).toEqual(
    [
      [1, 19],
      [3, 30],
      [5, 50],
      [7, 0],
    ].map(([playback_time, playback_progress]) => ({
      button_id: 295,
      related_id: 11,
      playback_time,
      playback_progress,
    })),
  );
});

// Past the last page, 40 points aren't enough and 80 are. Three openings come from two drags and
// one tap, and only the tap is logged.
test('a drag opens the album once for each focus and unrecorded, a tap always; types may be missing', () => {
  const clicks = open({ list });
  restAt(2 * WIDTH + 40);
  expect(newRouteTo).not.toHaveBeenCalled();
  restAt(2 * WIDTH + 80);
  restAt(2 * WIDTH + 80);
  expect(jest.mocked(newRouteTo).mock.calls).toEqual([['photoalbum?id=7']]);

  act(() => void mockScreen.focus());
  restAt(2 * WIDTH + 80);
  press('相册');
  expect(newRouteTo).toHaveBeenCalledTimes(3);
  expect(clicks()).toEqual([{ button_id: 290 }]);
});
