/*
 * Shows a card that advertises the employment report of a programme, with a button below it. Both
 * lead through the same handler, which opens the report for a user with a token and sends a guest
 * to the login first. The card itself has fixed contents: apart from the programme's names nothing
 * in it comes from the record.
 */
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { IntegralUrlPrefix } from '#/api/clientConfig';
import { toQueryString } from '#/core/addresses/queryString';
import { PD_14, WIDTH } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { SectionBox } from '#/ui/detail/SectionBox';
import { SeeAllButton } from '#/ui/detail/SeeAllButton';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { programmeTitle } from './programmeTexts';
import type { SectionProps } from './SectionProps';

/**
 * Shared by the card and its ground picture, so that the picture fills the card exactly. The width
 * leaves PD_14 free on both sides of the screen.
 */
const CARD = { width: WIDTH - 2 * PD_14, height: 128 };
/**
 * The keys are also the names of the icon files, so empRes loads orv-app/major/empRes.png. The
 * chapters appear in the order written here.
 */
const CHAPTERS = {
  empRes: '就业资源',
  indDis: '行业分布',
  jobDis: '岗位分布',
  enterDis: '企业分布',
};

export function JobReportSection({ id, info, postAnalyticsData }: SectionProps) {
  const onJobReport = () => {
    const address = `${IntegralUrlPrefix()}/employmentReport?${toQueryString({ id })}`;
    // The token is read at the tap and not while rendering, so the component needs no observer and
    // a login made in the meantime counts.
    if (stores.userStore.info?.token) {
      newRouteTo(address);
      postAnalyticsData({ button_id: ClickTypes.JobReport, related_id: id });
    } else {
      postAnalyticsData({ button_id: ClickTypes.Login, module_name: '就业报告' });
      // The address of the report travels with the login as redirectUrl, so that the guest's goal
      // is not lost on the way.
      newRouteTo(addressTo('login', { module_tag: 23, redirectUrl: address }));
    }
  };

  return (
    <SectionBox title="就业报告">
      <Touchable onPress={onJobReport} style={styles.card}>
        <SizedPicture
          source="orv-app/major/bg.png"
          {...CARD}
          contentFit="fill"
          style={styles.ground}
        />
        <Text numberOfLines={1} style={styles.title}>{`${programmeTitle(info)}就业报告`}</Text>
        <Text numberOfLines={1} style={styles.small}>
          {info.base?.major_ename}
        </Text>
        <View style={styles.chapters}>
          {Object.entries(CHAPTERS).map(([key, name]) => (
            <View key={key} style={styles.chapter}>
              <SizedPicture source={`orv-app/major/${key}.png`} width={25} />
              <Text style={styles.small}>{name}</Text>
            </View>
          ))}
        </View>
      </Touchable>
      <SeeAllButton label="查看就业报告详情" onPress={onJobReport} />
    </SectionBox>
  );
}

const styles = StyleSheet.create({
  card: { ...CARD, padding: 14, borderRadius: radii.m, overflow: 'hidden' },
  ground: { position: 'absolute', top: 0, left: 0 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '600', color: colors.title },
  small: { fontSize: 12, lineHeight: 17, color: colors.text },
  chapters: { flexDirection: 'row', marginTop: 16 },
  chapter: { flex: 1, alignItems: 'center', gap: 4 },
});
