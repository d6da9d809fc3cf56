/*
 * Shows a sheet in which several study areas can be ticked. The ticks live here as a draft until
 * the student confirms; `save` then hands the ids to the page and closes the sheet. The page's own
 * choice comes back in as `checkedString`.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { TickRows } from '#/filters/panels/ticks/TickRows';
import { BaseModal } from '#/ui/dialogs/BaseModal';
import type { LayerControl } from '#/ui/layers/useLayer';
import { colors } from '#/ui/theme';
import { chosenAreas, type StudyArea } from './bookingForm';

type Props = {
  layer: LayerControl;
  title: string;
  list: readonly StudyArea[];
  /** Ids joined by ",", as `onSave` gets them. */
  checkedString: string;
  onSave: (ids: string) => void;
};

/** Its marks outlive a dismissal; only another saved choice sets them afresh. */
export function AreaMultiSelectSheet({ layer, title, list, checkedString, onSave }: Props) {
  // `from` remembers which saved choice the draft started from, so a change of it can be told from
  // a change of the ticks.
  const [marks, setMarks] = useState({ ids: checkedString, from: checkedString });
  // Setting state during render makes React render again before it draws the children. `from` then
  // equals the prop, which ends the loop.
  if (marks.from !== checkedString) setMarks({ ids: checkedString, from: checkedString });

  const save = () => {
    // The ids are taken from the areas found in the list, not from the raw draft.
    const ids = chosenAreas(list, marks.ids).map(({ id }) => id);
    onSave(ids.join(','));
    layer.close();
  };

  return (
    <BaseModal
      isVisible={layer.isOpen}
      title={title}
      lockName="booking-areas"
      onClose={layer.close}
      onConfirm={save}
    >
      <ScrollView style={styles.rows}>
        <TickRows
          options={list}
          ids={marks.ids}
          onChange={(ids) => setMarks({ ...marks, ids })}
          withAny={false}
          rowHeight={48}
          blue={colors.brand}
        />
      </ScrollView>
    </BaseModal>
  );
}

/** With its bar and its button the sheet is 500 high. */
const styles = StyleSheet.create({ rows: { height: 384 } });
