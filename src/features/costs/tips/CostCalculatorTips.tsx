/*
 * Shows money-saving tips by country: a row of tabs above the article of the selected one. The
 * route's `type` chooses the opening tab through tipsCountryOf. From then on a tap sets `country`,
 * which both marks the tab and picks the article for TipsArticleView.
 */
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import type { ScreenProps } from '#/navigation/screenProps';
import { Pointer } from '#/ui/Pointer';
import { Picture } from '#/ui/pictures/Picture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { CostPage } from '../CostPage';
import { CostPicture } from '../CostPicture';
import { palette } from '../palette';
import { TipsArticleView } from './TipsArticleView';
import { tipsArticles } from './tipsArticles';
import { tipsCountryOf, tipsCountryTabs } from './tipsCountryTabs';

/**
 * Merges into the existing interface, so that `ScreenProps<'costcalculatortips'>` knows the type
 * of `route.params`. Without it the screen's props would not type-check.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    /** `type` is a country's id. */
    costcalculatortips: { type?: string | number };
  }
}

const GROUND = contentUrl('orv-mp-taro/expense/tips-header.png');

/**
 * The tab ids double as keys of tipsArticles, so a new tab needs an article under the same id.
 */
export function CostCalculatorTips({ route }: ScreenProps<'costcalculatortips'>) {
  // The route counts for the first render only: a later change of `type` leaves the selected tab
  // alone. '11' opens the tab with id 11, while 8, which has no tab, or a missing `type` opens 7,
  // the first in the list.
  const [country, setCountry] = useState(tipsCountryOf(route.params.type));
  return (
    <CostPage
      title="省钱小技巧"
      solidFrom={10}
      ground={<Picture source={GROUND} contentFit="fill" style={styles.ground} />}
    >
      <CostPicture name="shengqian_tips" alt="省钱小技巧" style={styles.title} />
      <Text style={styles.line}>看看有哪些省钱小妙招</Text>
      <ScrollView
        role="tablist"
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tabs}
      >
        {tipsCountryTabs.map(({ id, label }) => (
          <Touchable
            key={id}
            role="tab"
            aria-selected={id === country}
            onPress={() => setCountry(id)}
            style={[styles.tab, id === country && styles.active]}
          >
            <Text style={[styles.label, id === country && styles.activeLabel]}>{label}</Text>
            {id === country && <Pointer color={palette.orange} />}
          </Touchable>
        ))}
      </ScrollView>
      <TipsArticleView article={tipsArticles[country]} />
    </CostPage>
  );
}

// The tabs are narrow enough that the one which the screen opens with is always in sight.
const styles = createAdaptiveStyleSheet({
  ground: { position: 'absolute', width: 375, height: 540 },
  title: { width: 187.5, height: 49, marginTop: 8, marginLeft: 20 },
  line: { marginLeft: 22, fontSize: 13, lineHeight: 19, color: palette.ink },
  tabs: { gap: adaptW(4), paddingTop: 26, paddingHorizontal: 14, paddingBottom: 8 },
  tab: { paddingHorizontal: 8, borderRadius: 8, backgroundColor: colors.white },
  active: { backgroundColor: palette.orange },
  label: { fontSize: 12, lineHeight: 32, color: colors.faint },
  activeLabel: { fontWeight: '600', color: colors.white },
});
