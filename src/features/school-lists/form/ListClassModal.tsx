import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useAppConfigCategoryClassQuery } from '#/api/appConfig';
import { PD_14, WIDTH } from '#/core/layout';
import { toast } from '#/core/toast';
import { Tick } from '#/filters/frame/Tick';
import { BaseModal } from '#/ui/dialogs/BaseModal';
import { X } from '#/ui/icons';
import type { LayerControl } from '#/ui/layers/useLayer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { TargetDirection } from '../listQuery';

type Props = {
  layer: LayerControl;
  /** Each opening begins with these. */
  list: TargetDirection[];
  onSave: (list: TargetDirection[]) => void;
};

/** Directions to tick, by their classes. They keep the order of the taps. */
export function ListClassModal({ layer, list, onSave }: Props) {
  const data = useAppConfigCategoryClassQuery().data?.data;
  const categories = Array.isArray(data) ? data : [];
  const [shown, setShown] = useState(0);
  const category = categories[shown];

  const [changed, setChanged] = useState<TargetDirection[]>();
  if (changed && !layer.isOpen) setChanged(undefined);
  const chosen = changed ?? list;
  const isChosen = (id: number) => chosen.some((direction) => direction.id === id);
  const toggle = (direction: TargetDirection) =>
    setChanged(
      isChosen(direction.id)
        ? chosen.filter(({ id }) => id !== direction.id)
        : [...chosen, direction],
    );

  const confirm = () => {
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
      <View style={styles.footer}>
        <Text style={styles.caption}>已选</Text>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.chips}
        >
          {chosen.map((direction) => (
            <Touchable
              key={direction.id}
              aria-label={`移除${direction.name}`}
              onPress={() => toggle(direction)}
              style={styles.chip}
            >
              <Text style={styles.chipName}>{direction.name}</Text>
              <X size={12} color={colors.brand} />
            </Touchable>
          ))}
        </ScrollView>
      </View>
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
  footer: {
    height: 40,
    paddingLeft: PD_14,
    paddingTop: 12,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  caption: {
    flexShrink: 0,
    paddingRight: 10,
    borderRightWidth: 1,
    borderColor: colors.line,
    fontSize: 13,
    color: colors.text,
  },
  chips: { gap: 8, paddingHorizontal: 10 },
  chip: {
    height: 26,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    borderRadius: radii.s,
    backgroundColor: colors.brandSoft,
  },
  chipName: { fontSize: 12, color: colors.brand },
});
