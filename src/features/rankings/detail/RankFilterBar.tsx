/*
 * Draws the search box, the region tab and any row passed as children in one bar that starts below
 * the banner and stops under the header. PinnedBar moves it by the shared `scrollY`; nothing here
 * holds state. Typed text goes out through onFilterList and returns as `keyword`, and the region
 * tab only reports its tap.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HEIGHT_HEADER, PD_14 } from '#/core/device/layout';
import { FilterTab } from '#/ui/dialogs/FilterTab';
import { CircleX, Search } from '#/ui/icons';
import { PinnedBar, type PinnedBarProps } from '#/ui/scroll/PinnedBar';
import { Touchable } from '#/ui/Touchable';
import { TextInput } from '#/ui/text/TextInput';
import { colors, radii } from '#/ui/theme';
import { BANNER_HEIGHT } from './RankBanner';

/**
 * RankRows keeps this much room free, because EditionBody counts it into barHeight. The row's
 * style uses the same constant, so a new height belongs here and not in the style.
 */
export const SEARCH_ROW_HEIGHT = 64;
/** From this offset on the bar stays under the header. */
export const PIN_OFFSET = BANNER_HEIGHT - HEIGHT_HEADER;

type Props = Pick<PinnedBarProps, 'scroller' | 'scrollY'> & {
  /**
   * The box shows this value, so typed text stays only if onFilterList stores it. The clear button
   * takes the same way with '', and so gets the same delayed scroll as a key.
   */
  keyword: string;
  onFilterList: (keyword: string) => void;
  hasFilter: boolean;
  countryName: string;
  countryShow: boolean;
  onCountryOpen: () => void;
  /** The row of classes. */
  children?: ReactNode;
};

/** It lies over the list and not in it: whatever happens to the rows, the box keeps its focus. */
export function RankFilterBar({
  scroller,
  scrollY,
  keyword,
  onFilterList,
  children,
  ...region
}: Props) {
  // Children stand above the search row and push it down. Their height has to be part of the
  // barHeight given to RankRows, or the bar would cover the first row.
  return (
    <PinnedBar
      scroller={scroller}
      scrollY={scrollY}
      top={BANNER_HEIGHT}
      pinnedTop={HEIGHT_HEADER}
      style={styles.bar}
    >
      {children}
      <View style={styles.row}>
        <View style={styles.box}>
          <Search size={16} color={colors.faint} />
          <TextInput
            value={keyword}
            onChangeText={onFilterList}
            placeholder="请输入想要搜索的目标院校"
            returnKeyType="done"
            autoCorrect={false}
            style={styles.input}
          />
          {keyword !== '' && (
            <Touchable aria-label="清空" onPress={() => onFilterList('')} style={styles.clear}>
              <CircleX size={18} color={colors.white} fill="#B4B9C2" />
            </Touchable>
          )}
        </View>
        {region.hasFilter && (
          <FilterTab
            title={region.countryName}
            isOpen={region.countryShow}
            onPress={region.onCountryOpen}
            look={{ fontSize: 14, titleColor: colors.title, cell: styles.region }}
          />
        )}
      </View>
    </PinnedBar>
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: colors.page },
  row: { height: SEARCH_ROW_HEIGHT, flexDirection: 'row', padding: PD_14, paddingBottom: 10 },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    borderRadius: radii.m,
    backgroundColor: colors.white,
  },
  input: {
    flex: 1,
    minWidth: 0,
    alignSelf: 'stretch',
    paddingHorizontal: 8,
    paddingVertical: 0,
    fontSize: 14,
    color: colors.title,
  },
  clear: { padding: 10 },
  region: { maxWidth: 110, paddingLeft: 12 },
});
