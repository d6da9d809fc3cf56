/*
 * Lays out the top of a programme's page: names, tags, city, a strip for its rank and the table of
 * facts. The same content goes into one of two frames, depending on whether the record has media.
 * The strip reads two kinds of rank from the record, shows one of them and opens the board it
 * belongs to, reporting the tap to analytics as well.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { HEIGHT_HEADER, PD_14 } from '#/core/device/layout';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { SectionBox } from '#/ui/detail/SectionBox';
import { SmallTag } from '#/ui/detail/SmallTag';
import { ChevronRight } from '#/ui/icons';
import { TopMedia } from '#/ui/media/TopMedia';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii, spaces } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';
import { ProgrammeFacts } from './ProgrammeFacts';
import type { SectionProps } from './SectionProps';

/**
 * Without locations the three colours are spread evenly, so the blue has faded to white halfway
 * down and the lower half is plain.
 */
const GROUND = ['#DFEBFF', colors.white, colors.white] as const;
const BROWN = '#8A5A1B';

/** The programme's names and facts, under its pictures if it has any. */
export function HeadSection(props: SectionProps) {
  const { base, top_video } = props.info;

  // Built once for both frames below, so a change here shows with and without media.
  const content = (
    <>
      <Text role="heading" style={styles.name}>
        {base?.major_cname}
      </Text>
      <Text numberOfLines={2} style={styles.quiet}>
        {base?.major_ename}
      </Text>
      <View style={styles.row}>
        <SmallTag text={base?.cname_cate} />
        <SmallTag text={base?.major_detail_name} />
        <View style={styles.rest} />
        {Boolean(base?.city) && (
          <>
            <SizedPicture source="orv-app/univ/icon-location.png" width={13} />
            <Text style={styles.quiet}>{base?.city}</Text>
          </>
        )}
      </View>
      <RankStrip {...props} />
      <View style={styles.hairline} />
      <ProgrammeFacts {...props} />
    </>
  );

  // With media the box is pulled up by 11 to overlap the picture. Without it nothing fills the
  // space behind the header, so the gradient starts at the top and its padding adds HEIGHT_HEADER
  // to keep the names clear of the bar.
  return top_video?.list?.length ? (
    <>
      <TopMedia media={top_video} postAnalyticsData={props.postAnalyticsData} />
      <SectionBox style={styles.overMedia}>{content}</SectionBox>
    </>
  ) : (
    <LinearGradient colors={GROUND} style={styles.alone}>
      {content}
    </LinearGradient>
  );
}

/** The programme's place on a board of the most wanted ones. */
function RankStrip({ info: { apply_rank, uk_apply_rank }, postAnalyticsData }: SectionProps) {
  const navigation = useNavigation();
  const open = usePressGuard(() => {
    // If a programme has both ranks, apply_rank wins. The strip's picture and text below choose in
    // the same order and must stay in step with this.
    if (apply_rank) {
      const { country_ids, ranktype, year } = apply_rank;
      // The types ds and apply open tab 0, any other type tab 1.
      const tab = ['ds', 'apply'].includes(ranktype) ? 0 : 1;
      // A push adds a new screen even when a toplist is already open further down the stack.
      navigation.dispatch(StackActions.push('toplist', { country_ids, ranktype, year, tab }));
      const related_id = [year, country_ids, ranktype].join('-');
      postAnalyticsData({ button_id: ClickTypes.MainApply, related_id });
    } else if (uk_apply_rank) {
      const { rank_year, rank_from, rank_type, relate_id } = uk_apply_rank;
      const board = { rank_year, rank_from, rank_type, relate_id };
      // The values are joined in the order in which the literal lists them, so moving a field in
      // board changes the reported name.
      const module_name = Object.values(board).join('_');
      postAnalyticsData({ button_id: ClickTypes.UKAccepted, related_id: relate_id, module_name });
      newRouteTo(addressTo('ukaccepted', board));
    }
  });
  // This return must stay below the hooks, which React needs to run in the same order on every
  // render.
  if (!apply_rank && !uk_apply_rank) return null;

  // The first kind brings a finished title. The other is put together here: a rank_sort of 3 reads
  // 第3名 after the board's title, and a missing one reads 第--名.
  return (
    <Touchable onPress={open} style={[styles.row, styles.strip]}>
      {apply_rank ? (
        <SizedPicture source="orv-app/univ/logo-brand.png" width={80} height={21} />
      ) : (
        <SizedPicture source="orv-app/univ/major-apply-rank.png" width={88} height={21} />
      )}
      <Text numberOfLines={1} style={[styles.rest, styles.rank]}>
        {apply_rank
          ? apply_rank.title
          : `${uk_apply_rank?.rank_title ?? ''}·第${uk_apply_rank?.rank_sort ?? '--'}名`}
      </Text>
      <ChevronRight size={14} color={BROWN} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  overMedia: { marginTop: -11 },
  alone: {
    marginBottom: spaces.s,
    padding: PD_14,
    paddingTop: HEIGHT_HEADER + spaces.m,
  },
  name: { marginBottom: 2, fontSize: 21, lineHeight: 29, fontWeight: '600', color: colors.title },
  quiet: { fontSize: 13, lineHeight: 18, color: colors.faint },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5, marginTop: 10 },
  rest: { flex: 1 },
  strip: { padding: 5, borderRadius: radii.s, backgroundColor: '#FDF6EA' },
  rank: { fontSize: 12, lineHeight: 18, color: BROWN },
  hairline: { height: StyleSheet.hairlineWidth, marginVertical: 12, backgroundColor: colors.line },
});
