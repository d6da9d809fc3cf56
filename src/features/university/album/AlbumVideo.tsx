/*
 * Draws one video of the album in a box as wide as the row. It holds no state: paused and muted
 * come from the parent, and taps go back through the callbacks. While paused, a shade, the play
 * mark and the length cover the picture; while playing, the mute and full-screen buttons appear
 * instead.
 */
import { StyleSheet, View } from 'react-native';
import { PD_14, WIDTH } from '#/core/device/layout';
import { Maximize } from '#/ui/icons';
import { InlineVideo } from '#/ui/media/InlineVideo';
import { MuteButton } from '#/ui/media/MuteButton';
import { PlayMark } from '#/ui/media/PlayMark';
import type { PlayRecord } from '#/ui/media/playClick';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { AlbumItem } from './albumRows';

type Props = {
  data: AlbumItem;
  paused: boolean;
  muted: boolean;
  onPress: () => void;
  toggleMuted: () => void;
  onFullScreen: () => void;
  addLog: (record: PlayRecord) => void;
};

/**
 * 16:9 within the side margins of the list: 320 wide gives 180 high.
 */
const SIZE = { width: WIDTH - 2 * PD_14, height: ((WIDTH - 2 * PD_14) * 9) / 16 };

/**
 * The order of the children matters: the touchable covers the whole video, and the two buttons
 * come after it so that they lie on top and get their own taps. In a play record the item's fields
 * are spread last and win over progress fields of the same name.
 */
export const AlbumVideo = ({
  data,
  paused,
  muted,
  onPress,
  toggleMuted,
  onFullScreen,
  addLog,
}: Props) => (
  <View style={styles.box}>
    <InlineVideo
      size={SIZE}
      cover={data.file_cover}
      uri={data.file_url}
      isStarted={!paused}
      muted={muted}
      resizeMode="cover"
      onPlayed={(progress) => addLog({ ...progress, ...data })}
    />
    <Touchable
      aria-label={paused ? '播放' : '暂停'}
      onPress={onPress}
      style={[StyleSheet.absoluteFill, styles.centred, paused && styles.shaded]}
    >
      {paused && <PlayMark size={36} />}
      {paused && <Text style={styles.length}>{data.file_length}</Text>}
    </Touchable>
    {!paused && <MuteButton muted={muted} onPress={toggleMuted} style={styles.mute} />}
    {!paused && (
      <Touchable aria-label="全屏" onPress={onFullScreen} style={styles.fullScreen}>
        <Maximize size={18} color={colors.white} />
      </Touchable>
    )}
  </View>
);

const styles = StyleSheet.create({
  box: { ...SIZE, borderRadius: 5, overflow: 'hidden' },
  centred: { alignItems: 'center', justifyContent: 'center', gap: 4 },
  shaded: { backgroundColor: '#00000026' },
  length: { fontSize: 12, lineHeight: 17, color: colors.white },
  mute: { position: 'absolute', top: 10, right: 10 },
  fullScreen: { position: 'absolute', right: 0, bottom: 0, padding: 12 },
});
