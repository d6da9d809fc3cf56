/*
 * Puts the library on the screen: one model per mount holds the filters, search and rows, and this
 * component joins it to a header that shrinks with the scroll. A choice in a drop-down or a typed
 * letter goes to the model, which asks the server and moves the list through the two scroll
 * actions it was given. Being an observer, the screen redraws when the choice or the typed text
 * changes.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { ClickTypes, EventTypes, PageNames, postClick } from '#/api/analytics';
import { ShareUrlPrefix } from '#/api/clientConfig';
import { contentUrl } from '#/core/addresses/contentUrl';
import { adaptW, WIDTH } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import type { ScreenProps } from '#/navigation/screenProps';
import { DropDownMenu } from '#/ui/dialogs/DropDownMenu';
import { useGoBack } from '#/ui/page/useGoBack';
import { Picture } from '#/ui/pictures/Picture';
import { LibraryHeader } from '#/ui/scroll/LibraryHeader';
import { libraryHeaderAt } from '#/ui/scroll/libraryHeaderAt';
import { useLibraryHeader } from '#/ui/scroll/useLibraryHeader';
import { useLibraryTabs } from '#/ui/scroll/useLibraryTabs';
import { colors } from '#/ui/theme';
import { artwork } from '../artwork';
import { AdviserLibrary } from './AdviserLibrary';
import { AdviserRows } from './AdviserRows';
import { DropDownHeader } from './DropDownHeader';
import { chosenName, FILTERS, firstChoice, type LibraryParams } from './libraryFilters';
import { OptionList } from './OptionList';

/**
 * Merges this route's params into the shared interface, which is what types `params` through
 * ScreenProps<'adviserlist'>.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    adviserlist: LibraryParams & { id?: string };
  }
}

/**
 * Shared by the header's hook and the animated panel below, which must agree on where the filters
 * end. As a module constant it also stays the same object between renders.
 */
const SIZES = { filterHeight: adaptW(40), filterGap: 12, end: adaptW(58) };
const PAGE = { page: PageNames.AdviserList };

/**
 * The prefix and the icon's address are worked out at the press, not when the module loads.
 */
function share() {
  void postClick(EventTypes.ButtonEvent, PAGE.page, {}, ClickTypes.ShareRt);
  const params = {
    shareTitle: 'Orvane留学顾问库',
    shareText:
      '涵盖留学行业从业经验丰富的咨询顾问老师和申请主导师，你需要的顾问老师在这里都可以找到',
    shareLink: `${ShareUrlPrefix()}/adviser`,
    shareWXMinPath: '/subpages/adviser/list',
    shareIcon: contentUrl('/assets/adviser_share_new.png'),
  };
  stores.appStore.showShareMenu(params, PAGE);
}

/** The library of consultants. */
export const AdviserList = observer(function AdviserList({
  route: { params },
}: ScreenProps<'adviserlist'>) {
  const goBack = useGoBack();
  const header = useLibraryHeader(SIZES);
  const tabs = useLibraryTabs(header);
  // The initializer runs on the first render alone, so later params don't replace the model or
  // lose its rows. Both scroll actions close over the header of that render.
  const [library] = useState(
    () =>
      new AdviserLibrary(firstChoice(params), {
        reset: header.resetScroll,
        // The model asks for the animated way when search results have arrived, and for the
        // immediate one when a filter was chosen and the rows are about to be covered.
        pin: (animated) =>
          animated
            ? header.list.ref.current?.scrollToOffset({ offset: header.smallFrom, animated })
            : header.scrollToSticky(),
      }),
  );
  // open() returns the model's close, which thus becomes the cleanup: on unmounting it cancels
  // both timers and empties the tabs.
  useEffect(() => library.open(), [library]);

  const f_related_id = params.id;
  // The visit is recorded on mounting and the way back on unmounting, however the screen is left.
  // The id is a dependency, so a new id would record both.
  useEffect(() => {
    void postClick(EventTypes.PageEvent, PAGE.page);
    return () =>
      void postClick(EventTypes.ButtonEvent, PAGE.page, { f_related_id }, ClickTypes.BackBtn);
  }, [f_related_id]);

  // Taken out of the header so that the worklet captures this shared value and not the whole
  // object.
  const { scrollY } = header;
  // Keeps the panel's top at the lower edge of the filters: their present top plus their height.
  // It follows the scroll on the display thread, without a render.
  const underFilters = useAnimatedStyle(() => ({
    transform: [
      { translateY: libraryHeaderAt(scrollY.get(), SIZES).filterTop + SIZES.filterHeight },
    ],
  }));

  // Later siblings are painted over earlier ones: the picture lies at the back, the panel hides
  // its lower part, the rows scroll over both, and the header comes last so that it covers rows
  // and menus.
  return (
    <View style={styles.page}>
      <Picture
        source={artwork('library-header')}
        style={{ position: 'absolute', width: WIDTH, height: header.expandedHeight }}
      />
      <Animated.View style={[styles.panel, underFilters]} />
      <AdviserRows library={library} header={header} />
      <DropDownMenu {...tabs.dropDown} keepMounted>
        {FILTERS.map((filter, index) => (
          <OptionList
            key={filter.field}
            filter={filter}
            isShown={index === tabs.current}
            chosen={library.choice[filter.field]}
            onChoose={(value) => {
              // Choosing the present value again changes nothing in the model, so the menu is
              // closed here and not as a result of a change.
              library.choose(filter.field, value);
              tabs.close();
            }}
          />
        ))}
      </DropDownMenu>
      <LibraryHeader
        header={header}
        title="顾问库"
        titleImage={artwork('library-title')}
        hasNews={Boolean(stores.userStore.new_badge)}
        onBack={goBack}
        onShare={share}
        onMore={() => stores.appStore.openTopMenu(true, PAGE)}
        search={{
          value: library.keywordInput,
          placeholder: '请输入想要搜索的顾问姓名',
          onChange: library.search,
          // Typing alone starts the search after its wait, so submitting has nothing left to do.
          onSubmit: () => {},
        }}
      >
        <View style={styles.filters}>
          {FILTERS.map((filter, index) => (
            <DropDownHeader
              key={filter.field}
              index={index}
              title={filter.title}
              name={chosenName(filter, library.choice)}
              {...tabs.tab(index)}
            />
          ))}
        </View>
      </LibraryHeader>
    </View>
  );
});

/**
 * The clipping on `page` keeps the moving panel and the picture within the screen's bounds.
 */
const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor: colors.page },
  panel: { position: 'absolute', width: WIDTH, height: SIZES.end, backgroundColor: colors.page },
  filters: {
    flex: 1,
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignSelf: 'stretch',
    paddingHorizontal: adaptW(14),
  },
});
