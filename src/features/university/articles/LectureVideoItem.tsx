/*
 * Draws one lecture as a card: a video box with a cover, an optional type label and a shaded strip
 * along its bottom, and the title beneath. The card keeps no state: paused and muted come in as
 * props, and taps go back out through onPress and toggleMuted. The single paused flag drives both
 * the video and the content of the strip, so the two can't disagree.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { TouchableCard } from '#/cards/TouchableCard';
import { InlineVideo } from '#/ui/media/InlineVideo';
import { MuteButton } from '#/ui/media/MuteButton';
import { PlayMark } from '#/ui/media/PlayMark';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { ListedLecture } from './listSubject';
import { LECTURE_HEIGHT, VIDEO_BOX } from './playingIndexAt';

type Props = {
  data: ListedLecture;
  /**
   * While true, the strip shows the play mark, reading and video_length; while false, it holds the
   * mute button alone.
   */
  paused: boolean;
  muted: boolean;
  onPress: () => void;
  toggleMuted: () => void;
};

/**
 * From fully clear to black at about 46% (0x75 is 117 of 255), so that the white text stays
 * legible on a bright cover.
 */
const SHADE = ['#00000000', '#00000075'] as const;

export const LectureVideoItem = ({ data, paused, muted, onPress, toggleMuted }: Props) => (
  <TouchableCard onPress={onPress} style={styles.item}>
    <View style={styles.box}>
      <InlineVideo
        size={VIDEO_BOX}
        cover={data.cover}
        uri={data.video}
        isStarted={!paused}
        muted={muted}
      />
      {Boolean(data.type) && <Text style={styles.type}>{data.type}</Text>}
      <LinearGradient colors={SHADE} style={styles.strip}>
        {paused ? (
          <>
            <PlayMark size={12} />
            <Text style={styles.note}>{data.reading}</Text>
            <Text style={[styles.note, styles.atEnd]}>{data.video_length}</Text>
          </>
        ) : (
          <MuteButton muted={muted} onPress={toggleMuted} style={styles.atEnd} />
        )}
      </LinearGradient>
    </View>
    <Text numberOfLines={1} style={styles.title}>
      {data.title}
    </Text>
  </TouchableCard>
);

/**
 * The item must stay LECTURE_HEIGHT high, because playingIndexAt divides the scroll offset by it.
 * The title's margin of 10 and line of 21 fit into the 50 which that height adds to the video box.
 */
const styles = StyleSheet.create({
  item: { height: LECTURE_HEIGHT },
  box: { ...VIDEO_BOX, borderRadius: radii.s, overflow: 'hidden', backgroundColor: colors.page },
  type: {
    position: 'absolute',
    paddingHorizontal: 7,
    borderBottomRightRadius: radii.s,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: 20,
    color: colors.white,
    backgroundColor: colors.brand,
  },
  strip: {
    position: 'absolute',
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    width: '100%',
    height: 38,
    paddingHorizontal: 10,
  },
  note: { fontSize: 12, color: colors.white },
  atEnd: { marginLeft: 'auto' },
  title: { marginTop: 10, fontSize: 15, lineHeight: 21, fontWeight: '500', color: colors.title },
});
