/*
 * Shows the options of the open filter as a radio list that drops from under the bar. The store
 * decides whether it is shown and which filter it belongs to. A tap hands the whole option to
 * onOption and changes nothing here, so storing the choice and closing the panel are up to the
 * caller.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet } from 'react-native';
import { HEIGHT_HEADER, PD_20 } from '#/core/device/layout';
import { Tick } from '#/filters/frame/Tick';
import { DropDownMenu } from '#/ui/dialogs/DropDownMenu';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { RankFilterOption } from '../records';
import type { RankStore } from './RankStore';
import { BAR_HEIGHT } from './sizes';

type Props = {
  store: RankStore;
  options: readonly RankFilterOption[];
  onOption: (option: RankFilterOption) => void;
};

/**
 * The lower edge of the pinned bar. The mask starts here too, which leaves the bar uncovered while
 * the panel is open.
 */
const TOP = HEIGHT_HEADER + BAR_HEIGHT;

/** The years or the brands, under the pinned bar. */
export const OptionPanel = observer(function OptionPanel({ store, options, onOption }: Props) {
  // With currentTab as year or brand this reads yearValue or brandValue.
  const chosen = store.values[`${store.values.currentTab}Value`];
  return (
    <DropDownMenu
      menu={{ isShown: store.show, close: store.close }}
      translateY={TOP}
      startY={TOP - 20}
      maskStyle={{ top: TOP }}
    >
      <ScrollView style={styles.list}>
        {options.map((option) => {
          // The comparison is strict: a stored '2024' wouldn't mark an option whose value is the
          // number 2024.
          const isChosen = option.value === chosen;
          return (
            <Touchable
              key={option.label}
              role="radio"
              aria-checked={isChosen}
              onPress={() => onOption(option)}
              style={styles.row}
            >
              <Text style={[styles.label, isChosen && styles.chosen]}>{option.label}</Text>
              <Tick checked={isChosen} color={colors.link} />
            </Touchable>
          );
        })}
      </ScrollView>
    </DropDownMenu>
  );
});

/**
 * At 44 a row, 300 shows six rows and 36 points of a seventh; a longer list scrolls.
 */
const styles = StyleSheet.create({
  list: { maxHeight: 300 },
  row: { height: 44, flexDirection: 'row', alignItems: 'center', paddingHorizontal: PD_20 },
  label: { flex: 1, fontSize: 14, fontVariant: ['tabular-nums'], color: colors.title },
  chosen: { color: colors.link },
});
