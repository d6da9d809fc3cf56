/*
 * Shows the programmes of a full plan in a dialog and offers two ways out: cancel, or go to where
 * programmes are deleted. The list is read straight from the shared plan, so it follows each
 * change there. The dialog itself removes nothing; it leaves that to the place that its caller
 * opens.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { Layer } from '#/ui/layers/Layer';
import type { LayerControl } from '#/ui/layers/useLayer';
import { useModalLock } from '#/ui/layers/useModalLock';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { Button } from './Button';
import { GearPosition } from './GearPosition';
import type { Plan } from './Plan';
import type { Id } from './records';
import { SchoolLine } from './SchoolLine';

/**
 * An observer of its own, because the dialog around it is none: the list has to be read in here
 * for a change of the plan to redraw the rows.
 */
const Rows = observer(function Rows({ plan }: { plan: Plan }) {
  // Undefined until the first tap, so no row starts out marked. A tap on another row moves the
  // mark, and a tap on the marked one leaves it. Ids are compared strictly, which works because
  // both sides come from the same list.
  const [marked, setMarked] = useState<Id>();
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.rows}>
      {plan.myChoiceList.map((item) => (
        <Pressable
          key={item.major_id}
          role="radio"
          aria-checked={item.major_id === marked}
          onPress={() => setMarked(item.major_id)}
          style={[styles.row, item.major_id === marked && styles.marked]}
        >
          <View style={styles.grow}>
            <SchoolLine name={item.univ_name} qs={item.major_qs} size={16} keepsChip />
            <Text numberOfLines={1} style={styles.programme}>
              {item.major_cname}
            </Text>
          </View>
          <GearPosition data={item} />
          {item.major_id === marked && (
            <SizedPicture
              source="orv-app/calendar/icon-select.png"
              width={25}
              height={15}
              style={styles.mark}
            />
          )}
        </Pressable>
      ))}
    </ScrollView>
  );
});

/**
 * The caller owns both the layer's state and the way to the deletion.
 */
type Props = { layer: LayerControl; plan: Plan; goDelete: () => void };

/** Shows what fills the plan, and the way to where room is made. */
export function PlanFullModal({ layer: { isOpen, close }, plan, goDelete }: Props) {
  useModalLock('ai-plan-full', isOpen);
  // Runs the caller's step first and closes after it, so if that step throws, the dialog stays
  // open.
  const leave = () => {
    goDelete();
    close();
  };
  // Backdrop, back and the cancel button all end in the same close and leave the plan as it is.
  // The title spells out the number 16, which has to change together with PLAN_CAPACITY.
  return (
    <Layer isOpen={isOpen} onBackdrop={close} onBack={close}>
      <View style={styles.card}>
        <Text style={styles.title}>当前选校方案项目已满16个，请选择替换：</Text>
        <Rows plan={plan} />
        <View style={styles.buttons}>
          <Button label="取消" look="outlined" size={18} onPress={close} style={styles.grow} />
          <Button label="去删除" size={18} onPress={leave} style={styles.grow} />
        </View>
      </View>
    </Layer>
  );
}

/**
 * The card's height is fixed and the rows scroll between title and buttons: 16 rows of 54 with
 * gaps of 8 need 984, far more than 465. A row has a border in its own ground colour from the
 * start, so marking it changes a colour and moves nothing.
 */
const styles = createAdaptiveStyleSheet({
  card: {
    width: 325,
    height: 465,
    padding: 14,
    borderRadius: radii.m,
    backgroundColor: colors.white,
  },
  title: {
    marginVertical: 6,
    fontSize: 15,
    lineHeight: 22,
    fontWeight: '600',
    color: colors.title,
  },
  rows: { gap: 8, paddingTop: 6, paddingBottom: 30 },
  row: {
    height: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 10,
    borderWidth: 1,
    borderColor: '#F1F3F9',
    borderRadius: 6,
    backgroundColor: '#F1F3F9',
  },
  marked: { borderColor: colors.brand },
  mark: { position: 'absolute', right: 0, bottom: 0 },
  grow: { flex: 1 },
  programme: { fontSize: 12, lineHeight: 17, color: colors.text },
  buttons: { flexDirection: 'row', gap: 11, paddingTop: 10 },
});
