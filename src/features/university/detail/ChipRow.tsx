/*
 * Draws a university's country chip followed by its rank links. The chip can be pressed only for a
 * country on a fixed list whose id is set; the press posts a click and opens the country's page.
 * CountryChip is exported by itself and draws the same chip without the press.
 */
import { Image } from 'expo-image';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { ClickTypes } from '#/api/analytics';
import { useUserStore } from '#/core/state/useStores';
import { isSet } from '#/core/values/isSet';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { RankLinks } from '#/ui/detail/RankChip';
import { ChevronRight } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { ranksOf } from './rankRules';
import type { UnivBaseInfo } from './UnivBaseInfo';

/**
 * Names are compared exactly as written here. An entry in this list governs both the chip's
 * chevron and whether it can be pressed.
 */
const WITH_HOME_PAGE = ['英国', '美国', '澳大利亚', '新加坡', '中国香港'];

/**
 * A missing country name matches no entry, so such a university has no page to open.
 */
const hasHomePage = ({ country_name }: UnivBaseInfo) => WITH_HOME_PAGE.includes(country_name ?? '');

type Props = { baseInfo: UnivBaseInfo; postAnalyticsData: PostRecord };

/** A university's region and ranks, each leading to its page. */
export function ChipRow({ baseInfo, postAnalyticsData }: Props) {
  const { country_id } = baseInfo;

  // The Touchable below is disabled while country_id is not set, so the address built here has an
  // id.
  const jumpCityHome = () => {
    postAnalyticsData({ button_id: ClickTypes.AreaHomePage, related_id: country_id });
    newRouteTo(addressTo('areahomepage', { id: country_id }));
  };

  // A missing or empty shotcut hides the whole row, the country chip included, whatever ranksOf
  // would give.
  if (!baseInfo.shotcut?.length) return null;
  return (
    <View style={styles.row}>
      <Touchable
        disabled={!hasHomePage(baseInfo) || !isSet(country_id)}
        hitSlop={6}
        onPress={jumpCityHome}
      >
        <CountryChip baseInfo={baseInfo} />
      </Touchable>
      <RankLinks
        ranks={ranksOf(baseInfo)}
        university={baseInfo.id}
        postAnalyticsData={postAnalyticsData}
      />
    </View>
  );
}

/**
 * As an observer it renders again when the observable user info it read changes. The store hook is
 * the first operand of the &&, so it runs on each render, as hooks must; only the flag depends on
 * its result.
 */
export const CountryChip = observer(function CountryChip({ baseInfo }: Pick<Props, 'baseInfo'>) {
  return (
    <View style={styles.chip}>
      {showsConsultEntries(useUserStore().info) && (
        <Image source={baseInfo.flag} style={styles.flag} />
      )}
      <Text style={styles.label}>{baseInfo.country_name}</Text>
      {hasHomePage(baseInfo) && <ChevronRight size={10} color={colors.text} />}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: 10 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    height: 18,
    paddingRight: 4,
    borderRadius: radii.s,
    paddingLeft: 5,
    backgroundColor: '#ECF2F8',
  },
  flag: { width: 14, height: 9 },
  label: { fontSize: 11, lineHeight: 18, color: colors.title },
});
