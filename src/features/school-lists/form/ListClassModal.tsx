/*
 * Lets the student tick directions in two columns: the categories on one side, the children of the
 * shown category on the other, with a strip of the chosen ones after them. Taps build a draft in
 * `changed`, which lies over the `list` prop while the layer is open; the rows and the strip both
 * change it through `toggle`. Confirming hands the draft to `onSave` and closes the layer. Closing
 * in another way drops the draft, and the parent hears nothing of it.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAppConfigCategoryClassQuery } from '#/api/appConfig';
import { WIDTH } from '#/core/device/layout';
import { toast } from '#/core/toast/toast';
import { Tick } from '#/filters/frame/Tick';
import { BaseModal } from '#/ui/dialogs/BaseModal';
import { ChosenStrip } from '#/ui/dialogs/ChosenStrip';
import type { LayerControl } from '#/ui/layers/useLayer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { TargetDirection } from '../listQuery';

type Props = {
  layer: LayerControl;
  /** Each opening begins with these. */
  list: TargetDirection[];
  onSave: (list: TargetDirection[]) => void;
};

/** Directions to tick, by their classes. They keep the order of the taps. */
export function ListClassModal({ layer, list, onSave }: Props) {
  const data = useAppConfigCategoryClassQuery(layer.isOpen).data?.data;
  // Until an array has come there are no categories, and both columns stay empty.
  const categories = Array.isArray(data) ? data : [];
  const [shown, setShown] = useState(0);
  // `shown` is an index that outlives a closing, so the next opening starts at the same category.
  // With no categories this is undefined, hence the `?.` at its children.
  const category = categories[shown];

  const [changed, setChanged] = useState<TargetDirection[]>();
  // Setting state while rendering makes React render again at once. The test for `changed` ends
  // that loop, and the next opening starts from `list` again.
  if (changed && !layer.isOpen) setChanged(undefined);
  // An emptied draft is `[]`, not undefined, so removing the last direction doesn't bring `list`
  // back.
  const chosen = changed ?? list;
  // Both sides become numbers, so 101 and '101' are the same direction.
  const isChosen = (id: number) => chosen.some((direction) => Number(direction.id) === Number(id));
  // With 101 chosen, a tap on 106 gives 101, 106, and a second tap on 101 leaves 106. Rows add
  // their category's id as `parentId`, which the search log needs later.
  const toggle = (direction: TargetDirection) =>
    setChanged(
      isChosen(direction.id)
        ? chosen.filter(({ id }) => Number(id) !== Number(direction.id))
        : [...chosen, direction],
    );

  const confirm = () => {
    // An empty choice is refused here, and the layer stays open.
    if (chosen.length === 0) return toast.text('请至少选择一个目标方向');
    onSave(chosen);
    layer.close();
  };

  return (
    <BaseModal
      isVisible={layer.isOpen}
      title="目标方向"
      lockName="list-class-modal"
      onClose={layer.close}
      onConfirm={confirm}
    >
      <View style={styles.columns}>
        <ScrollView role="tablist" style={styles.categories}>
          {categories.map(({ id, name }, index) => (
            <Touchable
              key={id}
              role="tab"
              aria-selected={index === shown}
              onPress={() => setShown(index)}
              style={[styles.row, index === shown && styles.shownRow]}
            >
              {index === shown && <View style={styles.mark} />}
              <Text style={[styles.name, index === shown && styles.shownName]}>{name}</Text>
            </Touchable>
          ))}
        </ScrollView>
        <ScrollView key={shown}>
          {category?.children?.map((child) => (
            <Touchable
              key={child.id}
              role="checkbox"
              aria-checked={isChosen(child.id)}
              onPress={() => toggle({ ...child, parentId: category.id })}
              style={styles.row}
            >
              <Text style={[styles.name, isChosen(child.id) && styles.blue]}>{child.name}</Text>
              <Tick checked={isChosen(child.id)} color={colors.brand} />
            </Touchable>
          ))}
        </ScrollView>
      </View>
      <ChosenStrip chosen={chosen} keyOf={({ id }) => id} onRemove={toggle} />
    </BaseModal>
  );
}

const styles = StyleSheet.create({
  columns: { height: 344, flexShrink: 1, flexDirection: 'row' },
  categories: { flexGrow: 0, flexShrink: 0, width: WIDTH / 3, backgroundColor: colors.page },
  row: { height: 42, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 20 },
  shownRow: { backgroundColor: colors.white },
  mark: { position: 'absolute', left: 0, width: 3, height: 16, backgroundColor: colors.brand },
  name: { flex: 1, fontSize: 14, color: colors.title },
  shownName: { fontWeight: 'bold', color: colors.brand },
  blue: { color: colors.brand },
});
