/*
 * Draws a topic as a wide card with a stretched background, a picture for its kind, its title and
 * its counts. The sizes derive from the screen's width, and the kind is looked up in a fixed
 * table. A tap runs the parent's callback, then hands the topic's address to the login store and
 * records the click.
 */
import { StyleSheet, View } from 'react-native';
import { ClickTypes, EventTypes, postClick } from '#/api/analytics';
import type { SpecialTopic } from '#/api/records/home';
import { contentUrl } from '#/core/addresses/contentUrl';
import { PD_14, WIDTH } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { addressTo } from '#/navigation/addressTo';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

type Props = {
  data: SpecialTopic;
  /** The page for which the tap is recorded. */
  pageInfo: { id: number };
  /** Runs before the topic opens. */
  onCallBack?: () => void;
};

/**
 * On a screen 375 wide the card is 123.75 high, and the picture is 80.37 by 75.75. The column of
 * texts takes the picture's height, so title and note line up with its upper and lower edge.
 */
const HEIGHT = WIDTH * 0.33;
const PICTURE = { width: WIDTH * 0.35 - 50.88, height: HEIGHT - 48 };
const GROUND = { uri: contentUrl('orv-app/topics/ground.png') };

/**
 * Keyed by `topic_type` as a number. The word ends the line that counts the topic's entries.
 */
const KINDS: Record<number, { word: string; picture: string }> = {
  1: { word: '学校', picture: contentUrl('orv-app/topics/schools.png') },
  2: { word: '专业', picture: contentUrl('orv-app/topics/programmes.png') },
  3: { word: '案例', picture: contentUrl('orv-app/topics/cases.png') },
};

/** A collection of schools, programmes or cases. */
export function SpecialTopics({ data, pageInfo, onCallBack }: Props) {
  const { id, title, reading, count, topic_type } = data;
  // Undefined for a type outside the table: the card then has no picture and no word after the
  // count, but can still be opened.
  const kind = KINDS[Number(topic_type)];
  const open = () => {
    // The callback comes first, so the parent can act before navigation starts. Neither of the two
    // calls below is awaited, so recording the click doesn't hold up the opening.
    onCallBack?.();
    void stores.onePassStore.login(addressTo('featurepage', { topic_id: id }));
    void postClick(EventTypes.ButtonEvent, pageInfo.id, {}, ClickTypes.SpecialTopic, {
      related_id: id,
    });
  };
  return (
    <Touchable activeOpacity={0.7} onPress={open} style={styles.card}>
      <CacheImage source={GROUND} resizeMode="stretch" style={StyleSheet.absoluteFill} />
      {kind && <CacheImage key={kind.picture} source={{ uri: kind.picture }} style={PICTURE} />}
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.title}>
          #{title}
        </Text>
        <Text style={styles.note}>
          {reading || 0}浏览·{count || 0}个{kind?.word}
        </Text>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: HEIGHT,
    paddingHorizontal: PD_14,
  },
  texts: { flex: 1, height: PICTURE.height, justifyContent: 'space-between' },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.title },
  note: { fontSize: 12, lineHeight: 17, color: colors.faint },
});
