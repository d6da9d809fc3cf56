/*
 * Lists the updates in a modal, with chips above them to narrow the list to one kind of change.
 * The chosen `field` is the only state, and both the marked chip and the rows follow from it. With
 * fewer than two filters there are no chips and the whole list stays.
 */
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { HEIGHT, PD_14 } from '#/core/device/layout';
import { BaseModal } from '#/ui/dialogs/BaseModal';
import type { LayerControl } from '#/ui/layers/useLayer';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import type { MajorInfo, ProjectUpdate } from '../records';
import { PointedChips } from './PointedChips';
import { ProjectItem } from './ProjectItem';

type Props = {
  layer: LayerControl;
  list: readonly ProjectUpdate[];
  filter: MajorInfo['statistics'];
};

/** All updates of a programme, by what has changed. */
export function ProjectUpdatesModal({ layer, list, filter }: Props) {
  // 0 stands for all updates. If no filter has that id, no chip is marked at first, as `findIndex`
  // then gives -1.
  const [field, setField] = useState(0);
  // Used on the filters as well as on the updates, since both carry a `field_id`.
  const isChosen = ({ field_id }: ProjectUpdate) => Number(field_id) === field;

  return (
    <BaseModal
      isVisible={layer.isOpen}
      onClose={layer.close}
      title="项目动态"
      lockName="major-search-project-modal"
    >
      {filter && filter.length > 1 && (
        <PointedChips
          chips={filter}
          chosen={filter.findIndex(isChosen)}
          onChoose={({ field_id }) => setField(Number(field_id))}
        />
      )}
      <FlatList
        // Another choice begins at its top, with entries that are measured anew.
        key={field}
        data={field === 0 ? list : list.filter(isChosen)}
        renderItem={({ item }) => <ProjectItem item={item} />}
        initialNumToRender={14}
        style={styles.list}
        contentContainerStyle={styles.entries}
      />
      <BottomSafeSpacer />
    </BaseModal>
  );
}

/**
 * A screen 800 high gives a list of 500, one of 600 gives 440.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 0, height: Math.min(500, HEIGHT - 160) },
  entries: { paddingHorizontal: PD_14, paddingVertical: 8 },
});
