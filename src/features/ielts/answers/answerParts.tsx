/*
 * Holds the small pieces that the answer rows and cards are put together from. Each draws from the
 * answer it is given and passes presses to callbacks, so none of them changes the answer itself.
 * The only hook is the layer for the options sheet. One style sheet is exported to keep the outer
 * layouts alike; the other serves these pieces alone.
 */
import { View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { ActionSheet } from '#/ui/dialogs/ActionSheet';
import { Share2 } from '#/ui/icons';
import { useLayer } from '#/ui/layers/useLayer';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { AudioBar } from '../audio/AudioBar';
import { Art } from '../page/Art';
import { tints } from '../page/tints';
import { isLiked, isPublic, type YasiAnswer } from '../records';

type Props = { data: YasiAnswer };

/**
 * `flex: 1` in its style takes the spare width of a row, which pushes the buttons after it to the
 * far side.
 */
export const AnswerTime = ({ data }: Props) => <Text style={styles.time}>{data.add_time}</Text>;

/**
 * With the address as `key`, a changed avatar mounts a new image instead of reusing the old one's
 * state.
 */
export const Author = ({ data }: Props) => (
  <View style={styles.author}>
    <CacheImage key={data.avatar} source={{ uri: data.avatar }} style={styles.avatar} />
    <View style={styles.words}>
      <Text numberOfLines={1} style={styles.name}>
        {data.name}
      </Text>
      <Text style={styles.small}>{data.add_time}</Text>
    </View>
  </View>
);

/**
 * The label names what a press will do, the picture what holds now: a liked answer reads 取消点赞. A
 * missing count shows as 0.
 */
export const LikeButton = ({ data, onPress }: Props & { onPress: () => void }) => (
  <Touchable
    aria-label={isLiked(data) ? '取消点赞' : '点赞'}
    hitSlop={8}
    onPress={() => onPress()}
    style={styles.mark}
  >
    <Art name={isLiked(data) ? 'zan.png' : 'no-zan.png'} size={18} />
    <Text style={[styles.count, isLiked(data) && styles.liked]}>{data.like_count ?? 0}</Text>
  </Touchable>
);

export const PublicationMark = ({ data }: Props) => (
  <View style={styles.mark}>
    <Art name={isPublic(data) ? 'open-lock-grey.png' : 'privacy.png'} size={14} />
    <Text style={styles.small}>{isPublic(data) ? '公开' : '私密'}</Text>
  </View>
);

/** Offers to make a public answer private, and a private one public. */
export function OptionsButton({ data, onSwitch }: Props & { onSwitch: () => void }) {
  // Each button has a sheet of its own. Its one entry names the opposite of the present state, so
  // a public answer offers 设置为私密录音, and with a single entry `onSelect` need not look at which was
  // chosen.
  const sheet = useLayer();
  return (
    <>
      <Touchable aria-label="录音设置" hitSlop={8} onPress={() => sheet.open()}>
        <Share2 size={17} color={colors.faint} />
      </Touchable>
      <ActionSheet
        layer={sheet}
        action={[{ id: 1, name: `设置为${isPublic(data) ? '私密' : '公开'}录音` }]}
        onSelect={() => onSwitch()}
      />
    </>
  );
}

type AudioProps = Props & { playerLog: () => void; disabled?: boolean; hasMark?: boolean };

/**
 * `hasMark` is taken out here; `playerLog` and `disabled` travel on to the audio bar in `bar`.
 */
export const AnswerAudio = ({ data, hasMark, ...bar }: AudioProps) => (
  <View style={answerStyles.row}>
    <AudioBar uri={data.answer_audo} duration={data.answer_audo_duration} {...bar} />
    {hasMark && <PublicationMark data={data} />}
  </View>
);

/**
 * `stack` and `card` are separate so that an item can have the spacing without the white box, as
 * `MyRecordItem` does in its panel.
 */
export const answerStyles = createAdaptiveStyleSheet({
  stack: { gap: 12 },
  card: {
    marginHorizontal: 14,
    marginBottom: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16 },
});

/**
 * `liked` holds only a colour and comes after `count` in the button's style array, so it overrides
 * the faint one. Tabular digits share one width, which keeps the count from shifting when a digit
 * changes.
 */
const styles = createAdaptiveStyleSheet({
  author: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  avatar: { width: 42, height: 42, borderRadius: 21 },
  words: { flex: 1, gap: 2 },
  name: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.title },
  small: { fontSize: 12, lineHeight: 17, color: colors.faint },
  time: { flex: 1, fontSize: 12, lineHeight: 17, color: colors.faint },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  count: { fontSize: 13, fontVariant: ['tabular-nums'], color: colors.faint },
  liked: { color: tints.score },
});
