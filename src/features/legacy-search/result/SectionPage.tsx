import { useRef, useState } from 'react';
import { type NativeScrollEvent, ScrollView, StyleSheet, View } from 'react-native';
import { PageNames } from '#/api/analytics';
import { BaseStyle, HEIGHT, IS_ANDROID, PD_20 } from '#/core/device/layout';
import { ChevronRight } from '#/ui/icons';
import { TabStrip } from '#/ui/lists/TabStrip';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { useScrollPhases } from '#/ui/scroll/useScrollPhases';
import { useSectionPlaces } from '#/ui/scroll/useSectionPlaces';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { ResultRow } from '../ResultRow';
import { keyOf, type ResultType } from '../records';
import { type Scope, subjectOf } from '../scope';
import { type Section, tabAt } from './sections';

/** A section that has found more offers its list at its foot too. */
const FEW = 3;

type Props = { sections: readonly Section[]; scope: Scope; onList: (type: ResultType) => void };

/** The sections under tabs that follow the scrolling. */
export function SectionPage({ sections, scope, onList }: Props) {
  const [current, setCurrent] = useState(0);
  /** After a tab's tap the page moves by itself, past sections that nobody reads. */
  const isSteered = useRef(false);
  const { places, place, measureAgain } = useSectionPlaces<number>();
  const { phases, scrollTo } = useScrollPhases({
    onSettled() {
      isSteered.current = false;
    },
  });
  const anchorOf = (tab: number) => places.get(tab)?.top ?? 0;

  const tapTab = (tab: number) => {
    isSteered.current = true;
    setCurrent(tab);
    scrollTo({ x: 0, y: anchorOf(tab) + 1, animated: true });
  };

  const follow = ({ contentOffset, contentSize }: NativeScrollEvent) => {
    if (isSteered.current) return;
    const anchors = sections.map((_, index) => anchorOf(index));
    const tab = tabAt(anchors, {
      offset: contentOffset.y,
      contentHeight: contentSize.height,
      windowHeight: HEIGHT,
      isAndroid: IS_ANDROID,
    });
    if (tab !== undefined) setCurrent(tab);
  };

  const keyword = <Text style={styles.keyword}>{scope.keyword}</Text>;
  return (
    <>
      <View style={[styles.tabs, BaseStyle.bottomLine]}>
        <TabStrip
          tabsList={sections.map(({ name }, id) => ({ id, name }))}
          selected={current}
          gap={43}
          onPress={(id) => tapTab(Number(id))}
        />
      </View>
      <ScrollView
        {...phases}
        onScroll={({ nativeEvent }) => follow(nativeEvent)}
        scrollEventThrottle={16}
        onContentSizeChange={measureAgain}
      >
        {sections.map(({ type, name, data, count }, tab) => (
          <View key={type} {...place(tab)}>
            <Touchable onPress={() => onList(type)} style={[styles.line, styles.head]}>
              <Text numberOfLines={1} style={styles.title}>
                {name} - {keyword}
              </Text>
              <ChevronRight size={18} color={colors.faint} />
            </Touchable>
            {data.map((row) => (
              <ResultRow
                key={keyOf(row)}
                type={type}
                data={row}
                page={PageNames.SearchResult}
                f_related_id={subjectOf(scope)}
              />
            ))}
            {count > FEW && (
              <Touchable onPress={() => onList(type)} style={[styles.line, styles.foot]}>
                <Text numberOfLines={1} style={styles.all}>
                  查看全部{keyword}相关{name}
                </Text>
                <ChevronRight size={14} color={colors.faint} />
              </Touchable>
            )}
          </View>
        ))}
        <BottomSafeSpacer />
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  // The strip's own margin at the right would cut the fifth tab.
  tabs: {
    marginRight: -PD_20,
    height: 36,
    justifyContent: 'flex-end',
    backgroundColor: colors.white,
  },
  line: { height: 44, flexDirection: 'row', alignItems: 'center', paddingHorizontal: PD_20 },
  head: { backgroundColor: colors.fill },
  foot: { justifyContent: 'center', gap: 2, backgroundColor: colors.white },
  title: { flex: 1, fontSize: 15, fontWeight: '500', color: colors.title },
  all: { flexShrink: 1, fontSize: 13, color: colors.text },
  keyword: { color: colors.link },
});
