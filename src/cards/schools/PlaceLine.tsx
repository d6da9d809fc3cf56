import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { useUserStore } from '#/core/state/useStores';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { Picture } from '#/ui/pictures/Picture';
import type { UnivListRow } from '../records';
import { texts } from '../texts';
import { placeText } from './placeText';

type Props = Pick<UnivListRow, 'flag' | 'country_name' | 'city'>;

/** Where a university lies, with the country's flag for those who may see it. */
export const PlaceLine = observer(function PlaceLine({ flag, country_name, city }: Props) {
  const showsFlag = showsConsultEntries(useUserStore().info);
  return (
    <PlainView style={styles.line}>
      {showsFlag && flag ? <Picture source={flag} style={styles.flag} /> : null}
      <PlainText numberOfLines={1} style={[texts.body, styles.place]}>
        {placeText(country_name, city)}
      </PlainText>
    </PlainView>
  );
});

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  flag: { width: 14, height: 9 },
  place: { flexShrink: 1 },
});
