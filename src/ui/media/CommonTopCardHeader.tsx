/*
 * Shows a strip of pictures and videos with type chips, a mute button and, with `hasLibrary`, a
 * way to the album. What plays, which chip is chosen and whether the mute button shows live in the
 * `topMediaAfter` reducer; presses, scroll stops, focus and blur reach it as events through
 * `tell`. The scroll offset and the pending album opening are kept in refs, since they change
 * nothing on screen. Data flows one way, from the reducer's state into the pages and controls,
 * except that the strip is also scrolled directly.
 */
import { useFocusEffect } from '@react-navigation/native';
import { type ComponentRef, useCallback, useReducer, useRef } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { HEIGHT_HEADER, HEIGHT_STATUSBAR, WIDTH } from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { GradientOver } from '../GradientOver';
import { SnapStrip } from '../lists/SnapStrip';
import { StripTail } from '../lists/StripTail';
import { useScrollPhases } from '../scroll/useScrollPhases';
import { Touchable } from '../Touchable';
import { HandleVideoData, type MediaPage, type TopMediaSet } from './HandleVideoData';
import { InlineVideo } from './InlineVideo';
import { MuteButton } from './MuteButton';
import { PlayMark } from './PlayMark';
import type { PlayRecord } from './playClick';
import { TypeCardHeader } from './TypeCardHeader';
import { firstPageOf, opensAlbumAt, type TopMedia, topMediaAfter } from './topMediaAfter';

type Props = {
  /** Read once. Its list isn't empty. */
  top_video: TopMediaSet;
  muted: boolean;
  changeMuted?: () => void;
  /** Leads on to the album of the university `id`. */
  hasLibrary?: boolean;
  id?: Id;
  /** Hears of each playback, and, without a record, of a tap that opens the album. */
  addLog?: (record?: PlayRecord) => void;
};

/**
 * A 16:9 picture plus twice the status bar: with a width of 400 and a bar of 24 that is 225 + 48 =
 * 273.
 */
const PAGE = { width: WIDTH, height: 2 * HEIGHT_STATUSBAR + (WIDTH * 9) / 16 };
/** Keeps the header's light icons legible on a bright picture. */
const SHADE = ['#00000059', '#00000000'] as const;
/** The strip is on its way back when the album covers it. */
const ALBUM_FOLLOWS = 150;

function atFirst(set: TopMediaSet): TopMedia {
  const { videoList: pages, videoTypes: types } = HandleVideoData(set);
  return { pages, types, chip: 0, isHeld: true, showsMute: false, hasDragged: false };
}

/** The pictures and videos at the top of a detail page. */
export function CommonTopCardHeader({
  top_video,
  muted,
  changeMuted,
  hasLibrary = false,
  id,
  addLog,
}: Props) {
  // `atFirst` runs for the first render only, so a later `top_video` has no effect until the
  // header is mounted anew.
  const [state, tell] = useReducer(topMediaAfter, top_video, atFirst);
  const { pages, isHeld } = state;
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  const offset = useRef(0);
  // Starts as a function that does nothing, so that leaving the screen can call it even if no drag
  // came before.
  const cancelAlbum = useRef(() => {});

  useFocusEffect(
    useCallback(() => {
      // The empty dependency list matters: with a new callback at each render the effect would run
      // again, and each render would blur and focus the media.
      tell({ type: 'focus' });
      return () => {
        // Leaving within the 150 ms after a drag must not open the album over the next screen.
        cancelAlbum.current();
        tell({ type: 'blur' });
      };
    }, []),
  );

  const openAlbum = () => newRouteTo(addressTo('photoalbum', { id }));
  // A tap is logged, a drag isn't, which is why the drag below calls `openAlbum` directly.
  const tapAlbum = () => {
    addLog?.();
    openAlbum();
  };
  const { phases } = useScrollPhases({
    ref: strip,
    onSettled() {
      // A stop counts as a drag to the album only if there is one and the strip went far enough
      // past its last page. Any other stop is told as a place in pages, which may be a fraction:
      // 840 at a width of 400 is 2.1.
      if (!hasLibrary || !opensAlbumAt(state, offset.current, WIDTH)) {
        tell({ type: 'rest', place: offset.current / WIDTH });
        return;
      }
      // Told before the album opens, so that a second stop past the end doesn't open it twice in
      // one visit.
      tell({ type: 'dragged' });
      // Back to the last picture, so the tail isn't in view on return: three pages of 400 give
      // 800.
      strip.current?.scrollTo({ x: (pages.length - 1) * WIDTH, animated: true });
      cancelAlbum.current = clock.after(ALBUM_FOLLOWS, openAlbum);
    },
  });
  // The chip is told first and the strip then jumps without animation, so the pages in between
  // don't pass by. `state` is still that of the last render here.
  const choose = (chip: number) => {
    tell({ type: 'chip', chip });
    strip.current?.scrollTo({ x: firstPageOf(state, chip) * WIDTH, animated: false });
  };

  const drawPage = (page: MediaPage, index: number) => {
    // Two flags decide: `paused` on the page says whether it was started, `isHeld` stops whichever
    // was. So a tap starts a page that is still `paused` and otherwise toggles the hold. Pages
    // whose `source` isn't 2 get no button.
    const isPlaying = !page.paused && !isHeld;
    return (
      <View key={index} style={styles.page}>
        <InlineVideo
          cover={page.video_cover || page.file_cover || page.file_url}
          uri={page.video_url || page.file_url}
          size={PAGE}
          isStarted={!page.paused}
          paused={isHeld}
          muted={muted}
          repeat
          onEnd={() => tell({ type: 'end' })}
          onPlayed={(progress) => addLog?.({ ...progress, ...page })}
        />
        {page.source === 2 && (
          <Touchable
            aria-label={isPlaying ? '暂停' : '播放'}
            onPress={() => tell(page.paused ? { type: 'start', page: index } : { type: 'toggle' })}
            style={[StyleSheet.absoluteFill, styles.centred]}
          >
            {!isPlaying && <PlayMark size={52} />}
          </Touchable>
        )}
      </View>
    );
  };

  // Later children lie over earlier ones: the shade over the pictures, the controls over the
  // shade.
  return (
    <View style={PAGE}>
      <SnapStrip
        {...phases}
        interval={WIDTH}
        disableIntervalMomentum
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          // Kept in a ref because it changes about once a frame, and state would draw all pages
          // again each time.
          offset.current = nativeEvent.contentOffset.x;
        }}
      >
        {pages.map(drawPage)}
        {hasLibrary && <StripTail label="查看相册" onPress={tapAlbum} style={styles.tail} />}
      </SnapStrip>
      <GradientOver colors={SHADE} style={styles.shade} />
      <View style={styles.controls}>
        <TypeCardHeader
          types={state.types}
          chosen={state.chip}
          onChoose={choose}
          onAlbum={hasLibrary ? tapAlbum : undefined}
        />
        {state.showsMute && <MuteButton muted={muted} onPress={changeMuted} />}
      </View>
    </View>
  );
}

/**
 * The tail is as high as a page but only 80 wide, so it can't fill a whole step of the strip.
 */
const styles = StyleSheet.create({
  page: { ...PAGE, backgroundColor: '#9AA7BA' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  tail: { width: 80, height: PAGE.height, paddingTop: HEIGHT_STATUSBAR },
  shade: {
    position: 'absolute',
    width: WIDTH,
    height: HEIGHT_HEADER + 24,
  },
  controls: { position: 'absolute', left: 10, bottom: 24, flexDirection: 'row', gap: 20 },
});
