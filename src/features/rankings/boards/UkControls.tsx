/*
 * Draws the head of the UK boards: year, title, class chips and board tabs. What is shown as
 * current is read from `applied`, and a choice goes out through `onChoose` as the part of the
 * query it changes, so no control remembers a choice itself. The chips in the strip and those in
 * the sheet behind the menu button come from the same configured groups and end in the same
 * `choose`. Local state is limited to which layers are open, where the strip is scrolled and the
 * query of the first render.
 */
import { Fragment, type ReactNode, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useAppConfigCategoryClassQuery } from '#/api/appConfig';
import type { Id } from '#/api/catalogue/Id';
import { HEIGHT_HEADER, PD_14 } from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import { newRouteTo } from '#/navigation/newRouteTo';
import { ChevronDown, Menu } from '#/ui/icons';
import { useLayer } from '#/ui/layers/useLayer';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { ChipSheet } from '../ChipSheet';
import { useChipStrip } from '../useChipStrip';
import { YearPickerModal } from '../YearPickerModal';
import {
  BOARD_NAMES,
  boardTitle,
  type ClassChoice,
  chipsOf,
  choicesOf,
  DEFAULT_QUERY,
  isApplied,
  type UkQuery,
} from './ukBoards';

/**
 * A change holds just the fields that were chosen, so the receiver has to fill in the rest of the
 * query. Its values are made numbers before they leave, because the tabs and `isApplied` compare
 * with `===` and a text such as '2' would match nothing.
 */
type Choosing = { applied: UkQuery; onChoose: (change: Partial<UkQuery>) => void };

const LIGHT_BLUE = '#BCD6FF';

/** Year, class and board. They show what is applied, which a choice becomes once its board has come. */
export function UkControls({ years, ...choosing }: Choosing & { years: readonly Id[] }) {
  const { applied, onChoose } = choosing;
  const yearPicker = useLayer();
  return (
    <View style={styles.block}>
      <Touchable
        aria-expanded={yearPicker.isOpen}
        onPress={() => yearPicker.open()}
        style={styles.year}
      >
        <Text style={styles.yearText}>{applied.rank_year}</Text>
        <Turning isTurned={yearPicker.isOpen}>
          <ChevronDown size={16} strokeWidth={3} color={colors.white} />
        </Turning>
      </Touchable>
      <Text style={styles.title}>{boardTitle(applied)}</Text>
      <Text style={styles.source}>依据英国学校官方申录数据得出</Text>
      <Touchable
        aria-label="榜单说明"
        onPress={() => newRouteTo('ukexplan')}
        style={styles.explain}
      >
        <SizedPicture source="orv-mp-taro/samecase/uk-list-explan.png" width={26} height={75} />
      </Touchable>
      <ClassStrip {...choosing} />
      <View role="tablist" style={styles.boards}>
        {BOARD_NAMES.map((name, index) => {
          // `rank_from` counts from 1 and the index from 0: the second name, at index 1, is active
          // when `rank_from` is 2, and pressing it sends 2.
          const isActive = applied.rank_from === index + 1;
          return (
            <Fragment key={name}>
              {index > 0 && <Text style={styles.rule}>|</Text>}
              <Touchable
                role="tab"
                aria-selected={isActive}
                onPress={() => onChoose({ rank_from: index + 1 })}
                style={styles.board}
              >
                <Text style={[styles.boardName, isActive && styles.activeBoard]}>{name}</Text>
              </Touchable>
            </Fragment>
          );
        })}
      </View>
      <YearPickerModal
        keepsPlace
        isModalVisible={yearPicker.isOpen}
        years={years}
        current={applied.rank_year}
        onConfirm={({ year }) => onChoose({ rank_year: Number(year) })}
        onClose={yearPicker.close}
      />
    </View>
  );
}

function ClassStrip({ applied, onChoose }: Choosing) {
  const groups = useAppConfigCategoryClassQuery().data?.data;
  // Memoised because the effect below depends on this array's identity. A fresh array at each
  // render would restart its timer each time. Until the groups have come the list is empty.
  const chips = useMemo(() => chipsOf(groups ?? []), [groups]);
  const strip = useChipStrip(40);
  const picker = useLayer();

  // The initial state is kept for the life of the strip, so `opened` stays the query of the first
  // render however often `applied` changes later.
  const [opened] = useState(applied);
  const reveal = (query: Parameters<typeof isApplied>[1]) => {
    // The exact match on id and kind goes first, since a group and a class may share an id. With
    // `relate_id` 12 and `rank_type` 3 but no group 12, the place is -1 and the search by id alone
    // finds class 12. If that fails too, -1 is passed on.
    const place = chips.findIndex((chip) => isApplied(chip, query));
    // A link may name a class without saying that it is one.
    const named = () => chips.findIndex(({ id }) => Number(id) === query.relate_id);
    strip.scrollToIndex(place < 0 ? named() : place);
  };
  // Reads the chips and the applied query as they are when the timer fires. As an effect event it
  // stays out of the dependencies, so choosing another class does not start the opening scroll
  // again.
  const revealOpened = useEffectEvent(() => reveal(applied));
  useEffect(() => {
    // Nothing can be found before the chips exist; their arrival runs the effect again. A strip
    // opened on the default `relate_id` is left where it stands.
    if (chips.length === 0 || opened.relate_id === DEFAULT_QUERY.relate_id) return;
    // Chip layouts are reported after the render that brought the chips, so a scroll made directly
    // in the effect could come too early. What `clock.after` returns is handed to React as the
    // effect's cleanup.
    return clock.after(600, () => revealOpened());
  }, [chips, opened]);

  // Serves both the strip and the sheet. The strip is scrolled by `change` and not by `applied`,
  // which still names the old class at this moment. Class 12 gives `rank_type` 2 and `relate_id`
  // 12; year and board are not mentioned and so stay as they are.
  const choose = ({ id, rank_type }: ClassChoice) => {
    const change = { rank_type, relate_id: Number(id) };
    picker.close();
    reveal(change);
    onChoose(change);
  };

  return (
    <View style={styles.strip}>
      <ScrollView
        ref={strip.ref}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.chips}
      >
        {chips.map((chip, index) => {
          // Both the match and the key take in `rank_type`, because ids repeat between groups and
          // classes: group 6 has the key `3 6`, class 6 the key `2 6`. With the id alone the two
          // would collide.
          const isChosen = isApplied(chip, applied);
          return (
            <Touchable
              key={`${chip.rank_type} ${chip.id}`}
              role="tab"
              aria-selected={isChosen}
              onLayout={strip.onChipLayout(index)}
              onPress={() => choose(chip)}
              style={[styles.chip, isChosen && styles.chosenChip]}
            >
              <Text style={[styles.chipName, isChosen && styles.chosenName]}>{chip.name}</Text>
            </Touchable>
          );
        })}
      </ScrollView>
      <Touchable aria-label="选择专业类型" onPress={() => picker.open()} style={styles.menu}>
        <Turning isTurned={picker.isOpen}>
          <Menu size={20} color={colors.white} />
        </Turning>
      </Touchable>
      <ChipSheet
        isVisible={picker.isOpen}
        lockName="major-class-select-modal"
        onClose={picker.close}
        groups={(groups ?? []).map((group) => ({
          title: group.name,
          chips: choicesOf(group, '全部').map((entry) => ({
            name: entry.name,
            isChosen: isApplied(entry, applied),
            // The entry's name differs from that of its chip, '全部' here against '全部商科' in the
            // strip, but id and `rank_type` agree, so `reveal` still finds the chip.
            onPress: () => choose(entry),
          })),
        }))}
      />
    </View>
  );
}

/**
 * The half turn is a style transition of Reanimated: a changed `isTurned` swaps the angle, and the
 * view moves there in 200 ms without a shared value. Both states name an angle, so there is a
 * start and an end to move between.
 */
const Turning = ({ isTurned, children }: { isTurned: boolean; children: ReactNode }) => (
  <Animated.View
    style={{
      transform: [{ rotate: isTurned ? '180deg' : '0deg' }],
      transitionProperty: 'transform',
      transitionDuration: 200,
    }}
  >
    {children}
  </Animated.View>
);

/**
 * The block begins under the screen's header, hence its top padding. `explain` is positioned
 * absolutely and ignores that padding, so it adds the header's height itself.
 */
const styles = StyleSheet.create({
  block: { paddingTop: HEIGHT_HEADER + 6 },
  year: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: PD_14,
  },
  yearText: { fontSize: 22, lineHeight: 32, fontWeight: 'bold', color: colors.white },
  title: {
    marginLeft: PD_14,
    fontSize: 28,
    lineHeight: 38,
    fontWeight: 'bold',
    color: colors.white,
  },
  source: { marginLeft: PD_14, fontSize: 12, lineHeight: 20, color: LIGHT_BLUE },
  explain: { position: 'absolute', top: HEIGHT_HEADER + 10, right: 0 },
  strip: { height: 30, marginTop: 18, flexDirection: 'row' },
  chips: { gap: 10, paddingLeft: PD_14 },
  chip: {
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: radii.pill,
    backgroundColor: '#FFFFFF33',
  },
  chosenChip: { backgroundColor: colors.white },
  chipName: { fontSize: 13, color: colors.white },
  chosenName: { fontWeight: '500', color: colors.brand },
  menu: { justifyContent: 'center', paddingLeft: 10, paddingRight: PD_14 },
  boards: { marginVertical: 4, flexDirection: 'row', alignItems: 'center' },
  board: { flex: 1, height: 44, justifyContent: 'center', alignItems: 'center' },
  boardName: { fontSize: 15, color: LIGHT_BLUE },
  activeBoard: { fontSize: 16, fontWeight: '600', color: colors.white },
  rule: { fontSize: 12, color: LIGHT_BLUE },
});
