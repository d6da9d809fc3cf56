/*
 * Puts the dialling code in front of an input row and, if asked, groups the digits as they are
 * typed. The code is read from the shared store, so a choice made on the list page redraws the
 * field.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useAcodeStore } from '#/core/state/useStores';
import { RootNavigation } from '#/navigation/RootNavigation';
import { ChevronDown } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { InputRow } from './InputRow';
import { editPhone } from './phoneNumber';

type Props = {
  /**
   * Has to be the text last passed to onChange. Grouping compares it with the new text to notice a
   * deleted space: with +86, "138 0" followed by "1380" becomes "130".
   */
  value: string;
  onChange: (phone: string) => void;
  /** Chinese numbers stand in groups. Otherwise the field holds what is typed. */
  isGrouped?: boolean;
  /**
   * Locks the number, its cross and the way to the list of countries.
   */
  isLocked?: boolean;
};

/** A phone number behind its dialling code, which opens the list of countries. */
export const PhoneField = observer(function PhoneField({
  value,
  onChange,
  isGrouped = false,
  isLocked = false,
}: Props) {
  const { code } = useAcodeStore();
  return (
    <InputRow
      value={value}
      onChange={(text) => onChange(isGrouped ? editPhone(text, value, code) : text)}
      isLocked={isLocked}
      placeholder="请输入手机号"
      keyboardType="phone-pad"
      autoComplete="tel"
      left={
        <Touchable
          aria-label={`国家和地区 +${code}`}
          disabled={isLocked}
          onPress={() => RootNavigation.navigate('acode')}
          style={styles.code}
        >
          <Text style={styles.codeText}>+{code}</Text>
          <ChevronDown size={16} color={colors.text} />
          <View style={styles.divider} />
        </Touchable>
      }
    />
  );
});

const styles = StyleSheet.create({
  code: { height: '100%', flexDirection: 'row', alignItems: 'center', gap: 4 },
  codeText: { fontSize: 16, lineHeight: 22, color: colors.title },
  divider: { width: 1, height: 16, marginLeft: 8, marginRight: 14, backgroundColor: '#DDE2EB' },
});
