import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { usePanelKind } from '#/filters/frame/PanelKind';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';

type Props = {
  role: 'checkbox' | 'radio';
  name: string;
  isChosen: boolean;
  onPress: () => void;
  /** At its end. */
  children?: ReactNode;
};

/** A choice over the panel's whole width. */
export function OptionRow({ role, name, isChosen, onPress, children }: Props) {
  const { blue } = usePanelKind();
  return (
    <Touchable role={role} aria-checked={isChosen} onPress={onPress} style={styles.row}>
      <Text style={[styles.name, isChosen && { color: blue }]}>{name}</Text>
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 20,
  },
  name: { fontSize: 14, color: '#262626' },
});
