import { ScrollView, StyleSheet, View } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { adaptW } from '#/core/device/layout';
import { Layer } from '#/ui/layers/Layer';
import type { LayerControl } from '#/ui/layers/useLayer';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { ReportTypeGroup } from '../records';
import { texts } from '../texts';

type Props = {
  layer: LayerControl;
  groups?: readonly ReportTypeGroup[] | null;
  /** The type of the report on show. */
  chosen?: Id | null;
  onSelect: (id: Id) => void;
};

/** The types of programmes that have an admission report, to choose one from. */
export function ReportTypeSheet({ layer: { isOpen, close }, groups, chosen, onSelect }: Props) {
  return (
    <Layer isOpen={isOpen} motion="rise" onBackdrop={close} onBack={close}>
      <View style={styles.sheet}>
        <View style={styles.bar}>
          <Text style={styles.title}>选择专业类型</Text>
          <Touchable onPress={close} style={styles.cancel}>
            <Text style={styles.cancelLabel}>取消</Text>
          </Touchable>
        </View>
        <ScrollView contentContainerStyle={styles.groups}>
          {groups?.map(({ name, child }) => (
            <View key={name}>
              <Text style={styles.heading}>{name}</Text>
              <View style={styles.chips}>
                {child?.map((type) => {
                  const isChosen = type.id === chosen;
                  return (
                    <Touchable
                      key={type.id}
                      aria-selected={isChosen}
                      onPress={() => onSelect(type.id)}
                      style={[styles.chip, isChosen && styles.chosen]}
                    >
                      <Text
                        numberOfLines={1}
                        style={[styles.label, isChosen && styles.chosenLabel]}
                      >
                        {type.name}
                      </Text>
                    </Touchable>
                  );
                })}
              </View>
            </View>
          ))}
        </ScrollView>
        <BottomSafeSpacer />
      </View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  sheet: {
    height: 400,
    borderTopLeftRadius: radii.l,
    borderTopRightRadius: radii.l,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  bar: { height: 50, justifyContent: 'center', alignItems: 'center' },
  title: { fontSize: adaptW(16), fontWeight: '600', color: colors.title },
  cancel: {
    position: 'absolute',
    left: 0,
    height: 50,
    paddingHorizontal: 16,
    justifyContent: 'center',
  },
  cancelLabel: { fontSize: adaptW(14), color: colors.faint },
  groups: { paddingHorizontal: 16, paddingBottom: 16 },
  heading: { ...texts.title, marginTop: 12, marginBottom: 10 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', rowGap: 10 },
  chip: {
    width: '48.5%',
    height: 36,
    paddingHorizontal: 8,
    borderWidth: 1,
    borderColor: colors.page,
    borderRadius: radii.s,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.page,
  },
  chosen: { borderColor: colors.brand, backgroundColor: colors.brandSoft },
  label: { fontSize: adaptW(13), color: colors.text },
  chosenLabel: { fontWeight: '500', color: colors.brand },
});
