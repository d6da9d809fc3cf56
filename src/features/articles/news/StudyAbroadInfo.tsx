/*
 * Shows the news screen: a strip of categories, a pager with one article list per category, and a
 * panel of all categories. The tabs come from the home store, which is asked to load when it has
 * none. Categories then owns the screen's state: usePagerView links strip, pager and panel through
 * one page index, and a flag opens the panel.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ArticleCategoryTab } from '#/api/records/home';
import { useHomeStore } from '#/core/state/useStores';
import { CustomHeader } from '#/ui/header/CustomHeader';
import { ChevronUp, Menu } from '#/ui/icons';
import { Pager } from '#/ui/lists/Pager';
import { Page } from '#/ui/page/Page';
import { Touchable } from '#/ui/Touchable';
import { colors } from '#/ui/theme';
import { AllTabs } from './AllTabs';
import { ArticleBox } from './ArticleBox';
import { ScrollTabBar } from './ScrollTabBar';
import { usePagerView } from './usePagerView';

/** So many categories need no panel. */
const FEW_TABS = 5;

/** The news by category. The categories come with the home page, which may not have loaded yet. */
export const StudyAbroadInfo = observer(function StudyAbroadInfo() {
  const homeStore = useHomeStore();
  const { tabs, waterfall, init } = homeStore;
  // Depends on the store object alone, so a load that ends without tabs does not start the next
  // one. The check for a running load avoids asking twice. After a failure the reader starts again
  // through the page's onRefresh.
  useEffect(() => {
    if (homeStore.tabs.length === 0 && !homeStore.waterfall.loading) void homeStore.init();
  }, [homeStore]);

  // Tabs at hand win over the loading state, so a reload does not hide the lists. The key joins
  // the types, such as 1,2,3: another set or order mounts Categories afresh, which returns it to
  // page 0 and drops the label places measured by index.
  return (
    <Page
      header={<CustomHeader title="留学资讯" />}
      status={tabs.length > 0 ? 'success' : waterfall.loading ? 'loading' : 'error'}
      onRefresh={() => void init(true)}
    >
      <Categories key={tabs.map(({ type }) => type).join()} tabs={tabs} />
    </Page>
  );
});

function Categories({ tabs }: { tabs: readonly ArticleCategoryTab[] }) {
  const { page, setPage, isIdle, progress, pager } = usePagerView(tabs);
  const [showInfoTab, setShowInfoTab] = useState(false);
  // Serves both the strip and the panel, and closes the panel even when the current tab is picked
  // again.
  const pick = (index: number) => {
    setShowInfoTab(false);
    setPage(index);
  };
  const MoreIcon = showInfoTab ? ChevronUp : Menu;
  // The gradient appends 00 to this colour for its transparent end, so both choices have to be
  // six-digit hex values.
  const ground = showInfoTab ? colors.white : colors.page;

  // A press on the strip counts only while the pager rests, so it cannot cut into a swipe; a pick
  // in the panel has no such condition. AllTabs comes last in order to lie over the pager.
  return (
    <View style={styles.body}>
      <View style={{ backgroundColor: ground }}>
        <ScrollTabBar
          tabs={tabs}
          page={page}
          progress={progress}
          onTabPress={(index) => isIdle() && pick(index)}
        />
        {tabs.length > FEW_TABS && (
          <Touchable
            aria-label="全部分类"
            aria-expanded={showInfoTab}
            onPress={() => setShowInfoTab(!showInfoTab)}
            style={styles.more}
          >
            <View
              style={[
                styles.fade,
                { backgroundImage: `linear-gradient(90deg, ${ground}00, ${ground} 80%)` },
              ]}
            />
            <MoreIcon size={18} color={colors.title} />
          </Touchable>
        )}
      </View>
      <Pager {...pager}>
        {tabs.map((tab, index) => (
          <ArticleBox key={tab.type} item={tab} index={index} isShown={index === page} />
        ))}
      </Pager>
      <AllTabs
        isOpen={showInfoTab}
        tabs={tabs}
        page={page}
        onPick={pick}
        onClose={() => setShowInfoTab(false)}
      />
    </View>
  );
}

/**
 * The fade begins 8 points left of the button and is 10 wide, so it overlaps the button by 2 and
 * lets labels vanish softly before the icon. It takes no touches, which leaves the tabs beneath it
 * pressable.
 */
const styles = StyleSheet.create({
  body: { flex: 1, backgroundColor: colors.page },
  more: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: 30,
    justifyContent: 'center',
    alignItems: 'center',
  },
  fade: { position: 'absolute', top: 0, bottom: 0, left: -8, width: 10, pointerEvents: 'none' },
});
