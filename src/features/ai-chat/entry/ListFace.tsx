/*
 * Lists the saved school-choice dialogs as cards, between a header and a button that starts a new
 * one. It keeps no state: a tap on a card or on its delete button goes to the caller with the
 * dialog's id, and the caller supplies the list. Header and footer belong to the FlatList, so they
 * scroll with the cards and are there for an empty list too.
 */
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { BaseStyle, PD_14, WIDTH } from '#/core/device/layout';
import { ChevronRight, Plus, Trash2 } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { GEARS } from '../gears';
import { PLAN_CAPACITY } from '../Plan';
import type { Id, SchoolChoiceDialog } from '../records';
import { DashedBorder } from './DashedBorder';
import { HeaderArt } from './HeaderArt';

type Actions = { onOpen: (id: Id) => void; onDelete: (id: Id) => void };

/**
 * The delete button is a sibling of the pressable face and not its child, so pressing it does not
 * open the dialog as well. It comes after the face and is placed absolutely, which puts it on top
 * in the lower right corner, level with the time.
 */
function DialogCard({ dialog, onOpen, onDelete }: Actions & { dialog: SchoolChoiceDialog }) {
  // Each gear's code completes a field name, here gear_cc, gear_zs and gear_bd, and a missing
  // count reads as 0. Counts of 2, 3 and none give "冲刺 2个，主申 3个，保底 0个". A new gear in GEARS needs
  // such a field on the dialog.
  const gears = GEARS.map(({ label, code }) => `${label} ${dialog[`gear_${code}`] ?? 0}个`).join(
    '，',
  );
  // Converted to a number so that the strict comparison with 0 below also holds for a count given
  // as the string "0". A missing count is 0 as well, and the card then shows 待补充 in place of the
  // gears.
  const count = Number(dialog.choice_count ?? 0);
  return (
    <View style={styles.card}>
      <Pressable role="button" onPress={() => onOpen(dialog.id)} style={styles.face}>
        <View style={styles.line}>
          <View style={styles.grow}>
            <Text numberOfLines={1} style={[BaseStyle.f16, BaseStyle.w6, styles.dark]}>
              {dialog.cust_school_name}
            </Text>
            <Text numberOfLines={1} style={[BaseStyle.f14, styles.fact]}>
              {dialog.cust_major_name} ·{dialog.cust_gpa}分
            </Text>
          </View>
          <View style={styles.enter}>
            <Text style={[BaseStyle.f12, styles.white]}>进入</Text>
            <ChevronRight size={13} color={colors.white} />
          </View>
        </View>
        <View style={styles.line}>
          <Text style={[BaseStyle.f12, styles.tag]}>{`${count}/${PLAN_CAPACITY}`}</Text>
          <Text style={[BaseStyle.f12, styles.fact]}>{count === 0 ? '待补充' : gears}</Text>
        </View>
        <Text style={[BaseStyle.f12, styles.quiet, styles.time]}>{dialog.create_time}</Text>
      </Pressable>
      <Touchable onPress={() => onDelete(dialog.id)} style={styles.delete}>
        <Trash2 size={13} color={colors.faint} />
        <Text style={[BaseStyle.f12, styles.quiet]}>删除</Text>
      </Touchable>
    </View>
  );
}

type Props = Actions & { list: readonly SchoolChoiceDialog[]; onNew: () => void };

/**
 * What is left after list and onNew is spread onto each card, so a prop added to Props goes to the
 * cards unless it is taken out here. The ids are turned into strings because FlatList keys have to
 * be strings.
 */
export const ListFace = ({ list, onNew, ...actions }: Props) => (
  <FlatList
    data={list}
    keyExtractor={({ id }) => String(id)}
    renderItem={({ item }) => <DialogCard dialog={item} {...actions} />}
    showsVerticalScrollIndicator={false}
    contentContainerStyle={styles.content}
    ListHeaderComponent={<HeaderArt title="星澜智能选校" line="你的选校方案，小澜都记着" />}
    ListFooterComponent={
      <Touchable onPress={onNew}>
        <DashedBorder style={styles.new}>
          <Plus size={18} color={colors.brand} />
          <Text style={[BaseStyle.f14, BaseStyle.w5, BaseStyle.baseColor]}>新建留学选校方案</Text>
        </DashedBorder>
      </Touchable>
    }
  />
);

/**
 * The width of the new button is worked out from the screen and has to match the padding of
 * content: with a WIDTH of 375 and a PD_14 of 14 it is 347. The tag hides its overflow because a
 * Text on iOS does not otherwise clip its background to the rounded corners.
 */
const styles = StyleSheet.create({
  content: { padding: PD_14, paddingTop: 0 },
  card: { marginBottom: 12, borderRadius: radii.l, backgroundColor: colors.white },
  face: { gap: 10, padding: PD_14 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grow: { flex: 1, gap: 2 },
  dark: { color: colors.title },
  fact: { color: colors.text },
  quiet: { color: colors.faint },
  white: { color: colors.white },
  enter: {
    height: 28,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    paddingRight: 7,
    borderRadius: radii.pill,
    backgroundColor: colors.brand,
  },
  tag: {
    paddingHorizontal: 6,
    paddingVertical: 1,
    overflow: 'hidden',
    borderRadius: radii.s,
    color: colors.brand,
    backgroundColor: colors.brandSoft,
  },
  time: { paddingTop: 10, borderTopWidth: StyleSheet.hairlineWidth, borderColor: colors.line },
  delete: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    padding: PD_14,
  },
  new: {
    width: WIDTH - 2 * PD_14,
    height: 56,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    gap: 4,
  },
});
