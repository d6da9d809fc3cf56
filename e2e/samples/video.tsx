/*
 * Sets a video player beside, not inside, a scroll view and hands it the scroll offset as a shared
 * value. The player reports back through two callbacks: one sets isFullScreen, which unmounts the
 * header and all scrolled content but leaves the player, the other updates the seconds shown.
 * Below come lecture items in two forms and a pair of sliders with state of their own.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { contentUrl } from '#/core/contentUrl';
import { WIDTH } from '#/core/layout';
import { newRouteTo } from '#/navigation/newRouteTo';
import { HeaderV2 } from '#/ui/page/HeaderV2';
import { Text } from '#/ui/text/Text';
import { NewVideoItem } from '#/ui/video/NewVideoItem';
import { SeekSlider } from '#/ui/video/SeekSlider';
import { VideoItem } from '#/ui/video/VideoItem';
import { VideoPlayer } from '#/ui/video/VideoPlayer';
import { Button } from './parts/Button';
import { Case } from './parts/Case';

/**
 * The keys are also file names, so portrait plays clips/portrait.mp4; the numbers go to the player
 * as videoFormat.
 */
const CLIPS = { landscape: 1, portrait: 2 };
/**
 * The second lecture has no type. Both play the same file, while the cover follows the id. In the
 * VideoItem case level_limit is 2 - index, so 2 for the first and 1 for the second.
 */
const LECTURES = [
  { id: 1, title: '商科申请怎么准备', type: '讲座', reading: '1.2万', video_length: '12:40' },
  {
    id: 2,
    title: '从选校到录取，一位数据科学学生的完整申请过程和时间安排',
    reading: '860',
    video_length: '05:08',
  },
].map((lecture) => ({
  ...lecture,
  cover: contentUrl(`campus/400x264/${lecture.id}.png`),
  video: contentUrl('clips/landscape.mp4'),
}));

/**
 * The empty View that opens the scroll content depends on the clip: at a width of 400 it is 480
 * high for portrait and 225 for landscape.
 */
export function Sample() {
  // Also the player's key, so a change mounts a new player instead of handing a new uri to the old
  // one.
  const [clip, setClip] = useState<keyof typeof CLIPS>('landscape');
  const [isFullScreen, setFullScreen] = useState(false);
  const [played, setPlayed] = useState('0 秒');
  // An index, not a lecture id. Every item but this one gets paused, so pressing another moves
  // playback there.
  const [previewed, setPreviewed] = useState(0);
  // Resets the text as well, or the old clip's seconds would stay until the new player reports
  // progress.
  const showClip = (next: keyof typeof CLIPS) => {
    setClip(next);
    setPlayed('0 秒');
  };
  const scrollY = useSharedValue(0);
  // Reanimated runs this handler on the UI thread, so scrolling updates the shared value without
  // rendering the screen again.
  const follow = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));

  return (
    <View style={styles.page}>
      {!isFullScreen && <HeaderV2 title="视频" />}
      <VideoPlayer
        key={clip}
        uri={contentUrl(`clips/${clip}.mp4`)}
        videoFormat={CLIPS[clip]}
        scrollY={scrollY}
        callback={setFullScreen}
        onProgressChange={({ currentTime }) => setPlayed(`${Math.floor(currentTime)} 秒`)}
      />
      {!isFullScreen && (
        <Animated.ScrollView onScroll={follow} scrollEventThrottle={16}>
          <View style={{ height: clip === 'portrait' ? WIDTH * 1.2 : (WIDTH * 9) / 16 }} />
          <Text aria-label="已播放">{played}</Text>
          <View style={styles.row}>
            <Button label="横屏" onPress={() => showClip('landscape')} />
            <Button label="竖屏" onPress={() => showClip('portrait')} />
            <Button label="打开院校" onPress={() => newRouteTo('univ?id=1')} />
          </View>
          <Case name="NewVideoItem: 第一个在播放">
            <ScrollView horizontal style={styles.strip}>
              {LECTURES.map((lecture, index) => (
                <NewVideoItem
                  key={lecture.id}
                  data={lecture}
                  paused={index !== previewed}
                  onPress={() => setPreviewed(index)}
                />
              ))}
            </ScrollView>
          </Case>
          <Case name="VideoItem: 签约专享, 公开">
            {LECTURES.map((lecture, index) => (
              <View key={lecture.id} style={styles.lecture}>
                <VideoItem data={{ ...lecture, level_limit: 2 - index }} onPress={() => {}} />
              </View>
            ))}
          </Case>
          <Sliders />
        </Animated.ScrollView>
      )}
    </View>
  );
}

function Sliders() {
  // Full screen unmounts this component along with the scroll view, so the value is 20 again
  // afterwards.
  const [value, setValue] = useState(20);
  // Takes value only on the first render; a later setValue changes the printed number but doesn't
  // write to this.
  const position = useSharedValue(value);
  const minimum = useSharedValue(0);
  const maximum = useSharedValue(60);
  // Spread into both sliders, so they share one position and the range 0 to 60. Only the first
  // passes onSlideEnd.
  const bounds = { value: position, minimum, maximum, trackColor: '#E3E3E3', color: '#626BF3' };
  return (
    <Case name="SeekSlider: 可拖动, 停用">
      <SeekSlider
        {...bounds}
        label="录音进度"
        knob={<View style={styles.knob} />}
        onSlideEnd={setValue}
        style={styles.slider}
      />
      <Text aria-label="录音位置">{Math.round(value)}</Text>
      <SeekSlider
        {...bounds}
        disabled
        label="考试进度"
        knob={<View style={styles.knob} />}
        style={styles.slider}
      />
    </Case>
  );
}

/**
 * The knob's radius is half its side, which makes it round, and the border of 4 leaves a coloured
 * core of 14 - 2 * 4 = 6.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'white' },
  row: { flexDirection: 'row' },
  strip: { padding: 14 },
  lecture: { marginVertical: 8 },
  slider: { marginHorizontal: 20 },
  knob: {
    width: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 4,
    borderColor: 'white',
    backgroundColor: '#626BF3',
    boxShadow: '0 1px 4px #00000040',
  },
});
