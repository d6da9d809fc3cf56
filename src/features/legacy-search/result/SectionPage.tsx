import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PageNames } from '#/api/analytics';
import { BaseStyle, HEIGHT, HEIGHT_STATUSBAR, IS_ANDROID, PD_20 } from '#/core/device/layout';
import { ChevronRight } from '#/ui/icons';
import { TabStrip } from '#/ui/lists/TabStrip';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { useSectionMark } from '#/ui/scroll/useSectionMark';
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
  const { place, scroller, follow, goTo } = useSectionMark<number>({
    sectionAt(offset, { places, contentHeight }) {
      const anchors = sections.map((_, tab) => places.get(tab)?.top ?? 0);
      return tabAt(anchors, {
        offset,
        contentHeight,
        // An iPhone without a notch shows more of the page.
        windowHeight: HEIGHT + (IS_ANDROID ? 0 : Math.max(0, 44 - HEIGHT_STATUSBAR)),
        isAndroid: IS_ANDROID,
      });
    },
    offsetOf: (tab, { places }) => (places.get(tab)?.top ?? 0) + 1,
    onMark: setCurrent,
  });

  const keyword = <Text style={styles.keyword}>{scope.keyword}</Text>;
  return (
    <>
      <View style={[styles.tabs, BaseStyle.bottomLine]}>
        <TabStrip
          tabsList={sections.map(({ name }, id) => ({ id, name }))}
          selected={current}
          gap={43}
          onPress={(id) => goTo(Number(id))}
        />
      </View>
      <ScrollView {...scroller} onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}>
        {sections.map(({ type, name, data, count }, tab) => (
          <View key={type} {...place(tab)}>
            <Touchable onPress={() => onList(type)} style={[styles.line, styles.head]}>
              <Text numberOfLines={1} style={styles.title}>
                {scope.keyword.trim() ? `${name} - ` : name}
                {keyword}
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
