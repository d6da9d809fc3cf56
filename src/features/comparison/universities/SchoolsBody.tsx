/*
 * Puts the card, the section menu and the sections into one scroll view, and lays a compact head
 * over it once the card has scrolled away. The section spy links the two directions: scrolling
 * reports the active section to the parent, and a tap on the menu scrolls to the chosen one.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { HEIGHT, HEIGHT_HEADER, PD_14 } from '#/core/device/layout';
import { formatDate } from '#/core/time/formatDate';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { UnivPkItem } from './records';
import { SchoolSections } from './SchoolSections';
import { SectionMenu } from './SectionMenu';
import { menuOf, type Section } from './sections';
import { CompactCard, TopCard } from './TopCard';
import { useSectionSpy } from './useSectionSpy';

type Props = {
  records: readonly UnivPkItem[];
  showsFees: boolean;
  activeId: number;
  onActive: (id: number) => void;
  /** A tap has chosen another section. */
  onMenuChange: (section: Section) => void;
  onAdd: (slot: number) => void;
  onOpen: (school: UnivPkItem) => void;
  onRank: (school: UnivPkItem) => void;
};

/** About what the last section takes. On tall screens the foot adds what it needs to reach the top. */
const LAST_SECTION = 530;

/** The scrolling part of the screen. Each comparison mounts it anew, at its top. */
export function SchoolsBody({
  records,
  showsFees,
  activeId,
  onActive,
  onMenuChange,
  onAdd,
  onOpen,
  onRank,
}: Props) {
  // Derived from the records, so the menu follows what these two schools have to show.
  const menu = menuOf(records);
  const { scroller, place, isCompact, goTo } = useSectionSpy(menu, onActive);
  // One element is used in both the page and the compact head, so the two menus share their
  // highlight and behaviour.
  const sectionMenu = (
    <SectionMenu
      menu={menu}
      activeId={activeId}
      onPress={(section) => {
        goTo(section.id);
        // Tapping the active section still scrolls to its start but is not reported as a change.
        if (section.id !== activeId) onMenuChange(section);
      }}
    />
  );

  return (
    <>
      <Animated.ScrollView {...scroller} showsVerticalScrollIndicator={false}>
        <View aria-hidden={isCompact}>
          <TopCard records={records} onAdd={onAdd} onOpen={onOpen} />
          {sectionMenu}
        </View>
        <SchoolSections records={records} showsFees={showsFees} live={{ place, onRank }} />
        <Text style={styles.disclaimer}>
          {`免责声明：本信息来源于Orvane留学平台${formatDate('yyyy年MM月dd日')}的院校库信息数据，信息数据仅供参考，具体信息以QS排名和学校官网为准；`}
        </Text>
      </Animated.ScrollView>
      {isCompact && (
        <View style={styles.compact}>
          <CompactCard records={records} onAdd={onAdd} />
          {sectionMenu}
        </View>
      )}
    </>
  );
}

/**
 * The foot never drops below 50. With a screen height of 900 and a header of 90, it gets 900 - 180
 * - 90 - 530 = 100; at a height of 800 the sum is 0, so 50 applies.
 */
const styles = StyleSheet.create({
  compact: { position: 'absolute', top: 0, left: 0, right: 0 },
  disclaimer: {
    minHeight: Math.max(50, HEIGHT - 2 * HEIGHT_HEADER - 90 - LAST_SECTION),
    paddingHorizontal: PD_14,
    fontSize: 10,
    lineHeight: 15,
    color: colors.faint,
  },
});
