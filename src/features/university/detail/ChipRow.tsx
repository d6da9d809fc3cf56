import { StackActions, useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { ClickTypes } from '#/api/analytics';
import { contentUrl } from '#/core/contentUrl';
import { useUserStore } from '#/core/useStores';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { ChevronRight } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';
import { type Rank, ranksOf } from './rankRules';
import type { UnivBaseInfo } from './UnivBaseInfo';

const WITH_HOME_PAGE = ['英国', '美国', '澳大利亚', '新加坡', '中国香港'];

const hasHomePage = ({ country_name }: UnivBaseInfo) => WITH_HOME_PAGE.includes(country_name ?? '');

type Props = { baseInfo: UnivBaseInfo; postAnalyticsData: PostRecord };

/** A university's region and ranks, each leading to its page. */
export function ChipRow({ baseInfo, postAnalyticsData }: Props) {
  const navigation = useNavigation();
  const { country_id } = baseInfo;

  const jumpCityHome = () => {
    postAnalyticsData({ button_id: ClickTypes.AreaHomePage, related_id: country_id });
    newRouteTo(`areahomepage?id=${country_id}`);
  };
  // Past the router, which would otherwise be the one to drop a second tap.
  const jumpRankHome = usePressGuard(({ ranklibid }: Rank) => {
    postAnalyticsData({ button_id: ClickTypes.RankDetail, related_id: ranklibid });
    const params = { id: ranklibid, index: baseInfo.id, indexType: 1 };
    navigation.dispatch(StackActions.push('rankdetail', params));
  });

  if (!baseInfo.shotcut?.length) return null;
  return (
    <View style={styles.row}>
      <Touchable
        disabled={!hasHomePage(baseInfo) || !country_id}
        hitSlop={6}
        onPress={jumpCityHome}
      >
        <CountryChip baseInfo={baseInfo} />
      </Touchable>
      {ranksOf(baseInfo).map((rank) => (
        <Touchable
          key={rank.name}
          aria-label={`${rank.name}第${rank.value}名`}
          hitSlop={6}
          onPress={() => jumpRankHome(rank)}
        >
          <RankChip rank={rank} />
        </Touchable>
      ))}
    </View>
  );
}

export const CountryChip = observer(function CountryChip({ baseInfo }: Pick<Props, 'baseInfo'>) {
  return (
    <View style={[styles.chip, styles.country]}>
      {showsConsultEntries(useUserStore().info) && (
        <Image source={baseInfo.flag} style={styles.flag} />
      )}
      <Text style={styles.label}>{baseInfo.country_name}</Text>
      {hasHomePage(baseInfo) && <ChevronRight size={10} color={colors.text} />}
    </View>
  );
});

export const RankChip = ({ rank: { picture, width, value } }: { rank: Rank }) => (
  <View style={[styles.chip, styles.rank]}>
    <Image source={contentUrl(`orv-app/univ/${picture}.png`)} style={{ width, height: 18 }} />
    <Text style={[styles.label, styles.place]}>{`第${value}名`}</Text>
    <ChevronRight size={10} color={AMBER} />
  </View>
);

const AMBER = '#B8660B';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 10 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    height: 18,
    paddingRight: 4,
    borderRadius: radii.s,
  },
  country: { paddingLeft: 5, backgroundColor: '#ECF2F8' },
  rank: { backgroundColor: '#FFF3E3' },
  flag: { width: 14, height: 9 },
  label: { fontSize: 11, lineHeight: 18, color: colors.title },
  place: { color: AMBER },
});
