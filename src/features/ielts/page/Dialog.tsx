/*
 * Asks a short question in a layer with a row of equally wide buttons. The caller owns the open
 * state: a press or a dismissal only calls back, and the box stays until `isOpen` turns false.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { Layer } from '#/ui/layers/Layer';
import { useModalLock } from '#/ui/layers/useModalLock';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

type Props = {
  isOpen: boolean;
  icon?: ReactNode;
  title: string;
  text?: string;
  /**
   * The name is the label and the React key, so it must differ within a dialog. A button without a
   * colour gets the plain text colour.
   */
  buttons: { name: string; color?: string; onPress: () => void }[];
  /** The backdrop and the back key. */
  onDismiss: () => void;
};

/** A small box that interrupts a recording. */
export function Dialog({ isOpen, icon, title, text, buttons, onDismiss }: Props) {
  useModalLock('ielts-dialog', isOpen);
  return (
    <Layer isOpen={isOpen} onBackdrop={onDismiss} onBack={onDismiss}>
      <View style={styles.box}>
        <View style={styles.words}>
          {icon}
          <Text style={styles.title}>{title}</Text>
          {!!text && <Text style={styles.text}>{text}</Text>}
        </View>
        <View style={styles.buttons}>
          {buttons.map(({ name, color = colors.text, onPress }) => (
            <Touchable key={name} onPress={() => onPress()} style={styles.button}>
              <Text style={[styles.name, { color }]}>{name}</Text>
            </Touchable>
          ))}
        </View>
      </View>
    </Layer>
  );
}

/**
 * The lines around the buttons are gaps: the box has the line colour, and white areas cover it
 * except for a hairline above the row and between neighbours. `overflow` clips those square areas
 * to the rounded corners.
 */
const styles = createAdaptiveStyleSheet({
  box: { width: 280, overflow: 'hidden', borderRadius: 12, backgroundColor: colors.line },
  words: { padding: 24, alignItems: 'center', gap: 10, backgroundColor: colors.white },
  title: {
    fontSize: 16,
    lineHeight: 22,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.title,
  },
  text: { fontSize: 14, lineHeight: 21, textAlign: 'center', color: colors.text },
  buttons: {
    flexDirection: 'row',
    marginTop: StyleSheet.hairlineWidth,
    gap: StyleSheet.hairlineWidth,
  },
  button: { flex: 1, backgroundColor: colors.white },
  name: { fontSize: 16, lineHeight: 48, textAlign: 'center' },
});
