/*
 * Fetches the majors of a school in one request and shows those whose name contains the typed
 * text. The hook keeps the whole list and the component filters it again on each render, so typing
 * sends no request. Status and reload come from the hook and pass straight on to the picker list.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { PD_14 } from '#/core/device/layout';
import type { PickedMajor } from '#/navigation/schoolMajorPick';
import { useLoaded } from '#/ui/page/useLoaded';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { PickerList } from './PickerList';

/** A school's majors are asked for once, and searched on the device. */
export const useMajors = (college_id: Id = '') =>
  useLoaded(
    async () => {
      // The blank keyword asks for the school's list without narrowing it by name.
      const { code, data } = await api.collegeMajors<PickedMajor[]>({ keyword: '', college_id });
      // A refusal gives null, while an accepted answer without an array gives an empty list, so
      // failing and having no majors stay apart.
      if (code !== 0) return null;
      return Array.isArray(data) ? data : [];
    },
    { spinsAgain: true },
  );

/**
 * The result of the hook is passed in, so the screen that owns it can also look at the majors
 * itself.
 */
type Props = {
  majors: ReturnType<typeof useMajors>;
  text: string;
  /** When nothing matches the text. */
  empty: ReactElement;
  onPick: (major: PickedMajor) => void;
};

/**
 * The match is case-sensitive and takes the text as typed. Blank text is contained in any name, so
 * it keeps all rows, also those without a name. The notice for no match is withheld while the
 * trimmed text is blank.
 */
export const MajorList = ({ majors, text, empty, onPick }: Props) => (
  <PickerList
    rows={(majors.value ?? []).filter(({ major_name }) => (major_name ?? '').includes(text))}
    status={majors.status}
    onRefresh={majors.reload}
    empty={text.trim() !== '' && empty}
    renderItem={({ item }) => (
      <Touchable onPress={() => onPick(item)} style={styles.row}>
        <Text numberOfLines={1} style={styles.name}>
          {item.major_name}
        </Text>
        <Text style={styles.school}>-{item.school_name || item.college_name}</Text>
      </Touchable>
    )}
  />
);

const styles = StyleSheet.create({
  row: {
    marginHorizontal: PD_14,
    paddingVertical: 11,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  name: { fontSize: 15, lineHeight: 22, fontWeight: '500', color: colors.title },
  school: { fontSize: 12, lineHeight: 18, color: colors.faint },
});
