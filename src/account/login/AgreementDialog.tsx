/*
 * Shows the question for as long as the form's `showProtocolModal` is true; being an observer, it
 * follows that field by itself. Agreeing ticks the box and resumes the action that was held back.
 * The cross declines, which is also recorded, while the back key and the links merely close the
 * dialog.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { X } from '#/ui/icons';
import { Layer } from '#/ui/layers/Layer';
import { useModalLock } from '#/ui/layers/useModalLock';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { AgreementLinks } from './AgreementLinks';
import type { LoginForm } from './LoginForm';

/** Asks for the agreement that the student has not ticked. */
export const AgreementDialog = observer(function AgreementDialog({ form }: { form: LoginForm }) {
  // Called on every render with the flag, because a hook must not sit behind a condition.
  useModalLock('login-agreement-modal', form.showProtocolModal);

  // The form binds its methods itself, so they can be handed over bare. After `stopAsking` the box
  // is still unticked, and the next action asks again.
  return (
    <Layer isOpen={form.showProtocolModal} onBack={form.stopAsking}>
      <View style={styles.card}>
        <Touchable aria-label="关闭" onPress={form.decline} style={styles.close}>
          <X size={20} color={colors.faint} />
        </Touchable>
        <Text style={styles.title}>请阅读并同意以下条款</Text>
        <Text style={styles.text}>
          我已阅读并同意
          <AgreementLinks between="、" onOpen={form.stopAsking} />
        </Text>
        <Touchable onPress={form.agree} style={styles.button}>
          <Text style={styles.label}>同意并继续</Text>
        </Touchable>
      </View>
    </Layer>
  );
});

/**
 * The cross gets a touch area of 44: the icon's 20 plus 12 of padding on either side. A radius of
 * 22, half the button's height, rounds its ends fully.
 */
const styles = StyleSheet.create({
  card: {
    width: 300,
    paddingHorizontal: 20,
    paddingTop: 32,
    paddingBottom: 20,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  close: { position: 'absolute', top: 0, right: 0, padding: 12 },
  title: {
    fontSize: 17,
    lineHeight: 24,
    fontWeight: '600',
    color: colors.title,
    textAlign: 'center',
  },
  text: { marginTop: 14, fontSize: 14, lineHeight: 22, color: colors.text },
  button: {
    height: 44,
    marginTop: 20,
    borderRadius: 22,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.brand,
  },
  label: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: colors.white },
});
