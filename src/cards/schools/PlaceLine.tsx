import { Image } from 'expo-image';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { useUserStore } from '#/core/useStores';
import { Text } from '#/ui/text/Text';
import type { UnivListRow } from '../records';
import { texts } from '../texts';
import { placeText } from './placeText';

type Props = Pick<UnivListRow, 'flag' | 'country_name' | 'city'>;

/** Where a university lies, with the country's flag for those who may see it. */
export const PlaceLine = observer(function PlaceLine({ flag, country_name, city }: Props) {
  return (
    <View style={styles.line}>
      {showsConsultEntries(useUserStore().info) && <Image source={flag} style={styles.flag} />}
      <Text numberOfLines={1} style={[texts.body, styles.place]}>
        {placeText(country_name, city)}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  flag: { width: 14, height: 9 },
  place: { flexShrink: 1 },
});
