import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { Tick } from '../frame/Tick';

type Props = {
  name: string;
  logo?: string | null;
  /** In the QS ranking. */
  rank?: number | string | null;
  /** A line under the name. */
  note?: string;
  isChosen: boolean;
  tickColor?: string;
  onPress: () => void;
};

/** A school that can be chosen. */
export const SchoolRow = ({ name, logo, rank, note, isChosen, tickColor, onPress }: Props) => (
  <Touchable role="checkbox" aria-checked={isChosen} onPress={onPress} style={styles.row}>
    {logo && <CacheImage key={logo} source={{ uri: logo }} style={styles.logo} />}
    <View style={styles.words}>
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      {note ? <Text style={styles.note}>{note}</Text> : null}
    </View>
    {Boolean(Number(rank)) && (
      <View style={styles.rank}>
        <Image source={contentUrl('orv-app/univ/QS.png')} style={styles.qs} />
        <Text style={styles.place}>{`第${rank}名`}</Text>
      </View>
    )}
    <Tick checked={isChosen} color={tickColor} />
  </Touchable>
);

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 8 },
  logo: { width: 28, height: 28, borderRadius: 14 },
  words: { flex: 1 },
  note: { fontSize: 11, lineHeight: 15, color: colors.faint },
  name: { fontSize: 14, lineHeight: 20, color: colors.title },
  rank: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  qs: { width: 21, height: 14 },
  place: { fontSize: 11, color: colors.text },
});
