/*
 * Lets the student tick regions and, behind the chip 其它, a limited number of further countries.
 * Region taps go straight to the form through `change`, while ticks in the sheet collect in
 * `working` and reach the form only on confirming. Closing the sheet therefore discards them, and
 * opening it copies the form's list afresh. The component keeps nothing else of its own: which
 * chips are ticked is read from the form.
 */
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import type { AreaOption } from '#/account/types';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { toast } from '#/core/toast/toast';
import { BaseModal } from '#/ui/dialogs/BaseModal';
import { SquarePen } from '#/ui/icons';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { type DashboardAnswer, OTHER, type StudyChange, type StudyForm } from './studyForm';

/**
 * The toast in handleToggle spells this number out in its text, so the two must change together.
 */
const MOST_OTHERS = 5;

/**
 * `change` feeds the reducer in studyForm, so `form` is replaced from above and is not to be
 * altered here.
 */
type Props = { form: StudyForm; answer: DashboardAnswer; change: (change: StudyChange) => void };

/** The regions as chips, and under 其它 a sheet of further countries. */
export function AreaChoice({ form: { country, choosed }, answer, change }: Props) {
  const [isSheetOpen, setSheetOpen] = useState(false);
  // The initial value counts only on the first render; openSheet brings the list up to date.
  const [working, setWorking] = useState(choosed);
  const openSheet = () => {
    setWorking(choosed);
    setSheetOpen(true);
  };
  const onToggleCountry = (value: number) => {
    // `country` is still the list from before this tap, so a missing OTHER means the tap is
    // switching it on. Switching it off opens nothing.
    if (value === OTHER && !country.includes(OTHER)) openSheet();
    // Runs for 其它 as well, so that chip stays ticked even if the sheet is closed without a choice.
    // studyProblem then refuses the form until a country is chosen or the chip is unticked.
    change({ kind: 'area', value });
  };
  // Compared as text, so an id counts as the same whether it is written 7 or "7".
  const isWorking = (id: number) => working.some((one) => String(one.id) === String(id));
  const handleToggle = (entry: AreaOption) => {
    if (isWorking(entry.id)) setWorking(working.filter(({ id }) => id !== entry.id));
    else if (working.length < MOST_OTHERS) setWorking([...working, entry]);
    else toast.error('最多选择5个其他地区！');
  };
  // An empty choice is refused and the sheet stays open, so the form's earlier list remains. To
  // drop all further countries the student unticks 其它 instead.
  const onConfirmCountrys = () => {
    if (working.length === 0) return toast.info('请至少选择一个其它地区');
    change({ kind: 'others', choosed: working });
    setSheetOpen(false);
  };

  return (
    <>
      <View style={styles.chips}>
        {[...(answer.area_option ?? []), { id: OTHER, name: '其它' }].map(({ id, name }) => (
          <Chip
            key={id}
            name={name}
            isChosen={country.includes(Number(id))}
            onPress={() => onToggleCountry(Number(id))}
          />
        ))}
      </View>
      {country.includes(OTHER) && (
        <View style={styles.others}>
          <Text style={styles.small}>
            已选 <Text style={styles.required}>*</Text>
          </Text>
          <View style={styles.tags}>
            {choosed.map(({ id, name }) => (
              <Text key={id} style={[styles.small, styles.tag]}>
                {name}
              </Text>
            ))}
          </View>
          <Touchable onPress={openSheet} hitSlop={10} style={styles.edit}>
            <SquarePen size={adaptW(13)} color={colors.brand} />
            <Text style={[styles.small, styles.blue]}>修改</Text>
          </Touchable>
        </View>
      )}
      <BaseModal
        isVisible={isSheetOpen}
        lockName="other-area-sheet"
        title={
          <>
            <Text style={styles.required}>* </Text>
            选择您期望的留学地区（{working.length}/{MOST_OTHERS}）
          </>
        }
        onClose={() => setSheetOpen(false)}
        onConfirm={onConfirmCountrys}
      >
        <ScrollView contentContainerStyle={[styles.chips, styles.cells]}>
          {answer.other_country_conf?.map((entry) => (
            <Chip
              key={entry.id}
              name={entry.name}
              isNarrow
              isChosen={isWorking(entry.id)}
              onPress={() => handleToggle(entry)}
            />
          ))}
        </ScrollView>
      </BaseModal>
    </>
  );
}

type ChipProps = { name: string; isChosen: boolean; isNarrow?: boolean; onPress: () => void };

/**
 * Used for the regions and, narrower, for the countries in the sheet. The tick picture is
 * positioned absolutely, so it appears in the corner without moving the name, and the chip's
 * hidden overflow trims it to the rounded edge.
 */
const Chip = ({ name, isChosen, isNarrow, onPress }: ChipProps) => (
  <Touchable
    role="checkbox"
    aria-checked={isChosen}
    onPress={onPress}
    style={[styles.chip, isNarrow && styles.narrow, isChosen && styles.chosen]}
  >
    <Text numberOfLines={1} style={[styles.name, isChosen && styles.blue]}>
      {name}
    </Text>
    {isChosen && (
      <SizedPicture
        source="orv-app/preferenceSettingV2/checked_2.png"
        width={adaptW(18)}
        style={styles.badge}
      />
    )}
  </Touchable>
);

const styles = createAdaptiveStyleSheet({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: adaptW(10) },
  cells: { padding: 14 },
  chip: {
    width: 152,
    height: 40,
    justifyContent: 'center',
    alignItems: 'center',
    overflow: 'hidden',
    borderRadius: 8,
    backgroundColor: '#F3F6FB',
  },
  narrow: { width: 108.5 },
  chosen: { borderWidth: 1, borderColor: colors.brand, backgroundColor: colors.brandSoft },
  name: { fontSize: 14, color: colors.text },
  blue: { fontWeight: '500', color: colors.brand },
  badge: { position: 'absolute', right: 0, bottom: 0 },
  others: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 8,
    marginTop: 10,
    padding: 10,
    borderRadius: 8,
    backgroundColor: '#F3F6FB',
  },
  small: { fontSize: 12, lineHeight: 22, color: colors.text },
  required: { color: colors.danger },
  tags: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 6 },
  tag: { paddingHorizontal: 8, overflow: 'hidden', borderRadius: 4, backgroundColor: colors.white },
  edit: { flexDirection: 'row', alignItems: 'center', gap: 3 },
});
