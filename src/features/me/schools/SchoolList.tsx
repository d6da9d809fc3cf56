/*
 * Builds the card of the school list: the caller's header, one `SchoolCard` for each school, and
 * below them what the load state calls for. `list` supplies that state and is passed on to the
 * cards, which remove schools through it. Until the schools are known, a loading footer shows, or
 * after a failure a retry that calls `getChooseFollowList` again.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { matchesAddress } from '#/account/study/matchesAddress';
import type { PreferenceTexts } from '#/account/types';
import { ClickTypes } from '#/api/analytics';
import { contentUrl } from '#/core/addresses/contentUrl';
import { newRouteTo } from '#/navigation/newRouteTo';
import { RetryFooter } from '#/ui/lists/RetryFooter';
import { LoadMoreFooter } from '#/ui/loading/LoadMoreFooter';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { cardStyles } from '../cardStyles';
import { isPreferenceEmpty } from '../preference/preferenceLines';
import type { MeRecord } from '../useMeRecord';
import { SchoolCard } from './SchoolCard';
import type { FollowedSchools } from './useFollowedSchools';

type Props = {
  header: ReactNode;
  list: FollowedSchools;
  preference: PreferenceTexts;
  record: MeRecord;
};

export function SchoolList({ header, list, preference, record }: Props) {
  // The tap is recorded at once, not after the wait for the address. `matchesAddress` resolves to
  // the address that `newRouteTo` then opens.
  const goSchool = () => {
    record(ClickTypes.GoSchool);
    void matchesAddress(preference).then(newRouteTo);
  };
  // Footer and empty picture exclude each other through `isKnown`. Without a token the list counts
  // as known and empty, so a signed-out visitor gets the picture and not an endless loader. When a
  // later reload fails, the schools already loaded stay and no retry footer appears. The button
  // under the picture also needs a preference that isn't empty, since its address is made from it.
  return (
    <View style={cardStyles.card}>
      {header}
      {list.schools.map((school) => (
        <SchoolCard key={school.id} school={school} list={list} record={record} />
      ))}
      {!list.isKnown &&
        (list.hasFailed ? (
          <RetryFooter onPress={() => void list.getChooseFollowList()} />
        ) : (
          <LoadMoreFooter />
        ))}
      {list.isKnown && list.schools.length === 0 && (
        <View style={styles.empty}>
          <Image source={contentUrl('orv-app/follow/xuanxiao_empty.png')} style={styles.picture} />
          {!isPreferenceEmpty(preference) && (
            <Touchable onPress={goSchool} style={styles.button}>
              <Text style={styles.label}>去选校</Text>
            </Touchable>
          )}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', paddingVertical: 12 },
  picture: { width: 200, height: 176 },
  button: {
    marginTop: 12,
    paddingHorizontal: 32,
    paddingVertical: 9,
    borderRadius: radii.pill,
    backgroundColor: colors.brand,
  },
  label: { fontSize: 15, lineHeight: 21, fontWeight: '500', color: colors.white },
});
