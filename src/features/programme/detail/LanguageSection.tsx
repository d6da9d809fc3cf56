/*
 * Shows what language tests a programme asks for, with a link to study material where a contact
 * for it is set up. American programmes get a summary line over all tests and then the accepted
 * ones one by one; other programmes get every test as an item and no summary. Both the record and
 * the app's store feed it, and the store decides about the link.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { isAmerican } from '#/api/regions';
import { useAppStore } from '#/core/state/useStores';
import { ArrowLink } from '#/ui/detail/ArrowLink';
import { openContactLink } from '#/ui/detail/openContactLink';
import { SectionBox } from '#/ui/detail/SectionBox';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';
import { LanguageItem } from '../cards/LanguageItem';
import { ProgrammeHtml } from '../cards/ProgrammeHtml';
import { isAccepted, languageSummary } from './programmeTexts';
import type { SectionProps } from './SectionProps';

/** The contact that hands out material for IELTS. */
const IELTS_CONTACT = 52;

/**
 * An observer, since customerAcquisition may change after the first render and the link has to
 * follow it.
 */
export const LanguageSection = observer(function LanguageSection(props: SectionProps) {
  const { info, postAnalyticsData } = props;
  const isAmerica = isAmerican(info.base?.country_id);
  const tests = info.lang ?? [];

  // The contact must be in the list and also have a url, otherwise there is no link. Number lets
  // its id be 52 or '52'.
  const hasMaterial = useAppStore().customerAcquisition.some(
    ({ id, url }) => Number(id) === IELTS_CONTACT && url,
  );
  const openIeltsMaterial = usePressGuard(() => {
    const module_name = '专业详情语言要求中添加微信';
    postAnalyticsData({ button_id: ClickTypes.JoinGropChat, module_name });
    openContactLink(IELTS_CONTACT);
  });
  const material = hasMaterial && (
    <Touchable hitSlop={8} onPress={openIeltsMaterial}>
      <ArrowLink label="领取雅思资料" />
    </Touchable>
  );

  // With no tests on record, an American programme shows neither summary nor items, just the
  // description. The items use the test's name as key, so names must not repeat within a record.
  return (
    <SectionBox title="语言要求" right={material}>
      <View style={styles.parts}>
        {isAmerica && tests.length > 0 && (
          <View style={styles.summary}>
            <SizedPicture source="orv-app/major/major-icon-lang-require.png" width={14} />
            <Text style={styles.summaryText}>{languageSummary(tests)}</Text>
          </View>
        )}
        <ProgrammeHtml html={info.base?.lang_desc} />
        {(isAmerica ? tests.filter(isAccepted) : tests).map((test) => (
          <LanguageItem key={test.name} item={test} isAmerica={isAmerica} />
        ))}
      </View>
    </SectionBox>
  );
});

const styles = StyleSheet.create({
  parts: { gap: 8 },
  summary: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    padding: 6,
    borderRadius: radii.s,
    backgroundColor: colors.page,
  },
  summaryText: { flex: 1, fontSize: 12, lineHeight: 17, color: colors.text },
});
