/*
 * Shows a consultant as a row inside a case card: picture, two lines of text and a contact button.
 * The row and the button are separate touch targets, each with a handler from the caller, so this
 * component decides nothing about navigation.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { CaseAdviser } from '../records';
import { TouchableCard } from '../TouchableCard';
import { texts } from '../texts';
import { adviserText } from './adviserText';

type Props = {
  /**
   * Its `help_count` and `tag` choose the second line: a count of 6 gives "我已帮6位同学拿到…offer", while
   * 5 falls back to the tags joined by " | ".
   */
  adviser: CaseAdviser;
  /** Who made the offer. */
  univ_name?: string | null;
  onPress: () => void;
  /**
   * For the button alone; the rest of the row answers to `onPress`.
   */
  onContact: () => void;
};

/**
 * Both the size asked of `optimizedImage` and the size drawn. The corner radius of 18 is half of
 * it, which makes the picture round, so change them together.
 */
const AVATAR = { width: 36, height: 36 };

/** The consultant who served a case. */
export function CaseAdviserRow({ adviser, univ_name, onPress, onContact }: Props) {
  const { avatar, name, desc } = adviser;
  return (
    <TouchableCard onPress={onPress} style={styles.row}>
      <CacheImage
        key={avatar}
        source={{ uri: optimizedImage(avatar, AVATAR) }}
        style={styles.avatar}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={texts.note}>
          <Text style={styles.name}>{name}</Text>
          {`  ${desc ?? ''}`}
        </Text>
        <Text numberOfLines={1} style={texts.note}>
          {adviserText(adviser, univ_name)}
        </Text>
      </View>
      <Touchable onPress={onContact} style={styles.button}>
        <Image source={contentUrl('orv-app/common/weixin2.png')} style={styles.icon} />
        <Text style={styles.label}>微信沟通</Text>
      </Touchable>
    </TouchableCard>
  );
}

/**
 * `lineHeight: undefined` drops the one spread from `texts.title`, so that the name sits in the
 * line of the note around it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  avatar: { ...AVATAR, borderRadius: 18, backgroundColor: colors.white },
  texts: { flex: 1, gap: 2 },
  name: { ...texts.title, lineHeight: undefined },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 28,
    paddingHorizontal: 10,
    borderRadius: radii.pill,
    backgroundColor: colors.white,
  },
  icon: { width: 14, height: 14 },
  label: { ...texts.body, fontWeight: '500', color: colors.good },
});
