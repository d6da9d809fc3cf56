/*
 * Shows groups of chips in a modal with a list that scrolls. Whatever BaseModal takes passes
 * through, with a default title, and `groups` becomes one ChipSection each, keyed by title, so two
 * groups must not share one.
 */
import type { ComponentProps } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PD_14, WIDTH } from '#/core/device/layout';
import { BaseModal } from '#/ui/dialogs/BaseModal';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { type ChipGroup, ChipSection } from './ChipSection';

type Props = ComponentProps<typeof BaseModal> & { groups: readonly ChipGroup[] };

/**
 * Three chips take WIDTH less 51, which is left for gaps and paddings: a screen 375 wide gives
 * (375 - 18) / 3 - 11 = 108 for each.
 */
const CHIP_WIDTH = (WIDTH - 18) / 3 - 11;

/** Classes to choose from, by their groups. */
export const ChipSheet = ({ groups, title = '选择专业类型', ...sheet }: Props) => (
  <BaseModal {...sheet} title={title}>
    <ScrollView style={styles.body} contentContainerStyle={styles.groups}>
      {groups.map((group) => (
        <ChipSection key={group.title} {...group} chipWidth={CHIP_WIDTH} />
      ))}
      <BottomSafeSpacer />
    </ScrollView>
  </BaseModal>
);

const styles = StyleSheet.create({
  body: { height: 400 },
  groups: { gap: 18, paddingHorizontal: PD_14, paddingTop: 8 },
});
