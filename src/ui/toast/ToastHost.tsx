import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { AccessibilityInfo, ActivityIndicator, StyleSheet, View } from 'react-native';
import { events } from '#/core/state/events';
import { NativeToast, type ShownToast } from '#/core/toast/NativeToast';
import { loadingToast } from '#/core/toast/toast';
import { CircleAlert, CircleCheck, CircleX } from '#/ui/icons';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { ToastCard } from './ToastCard';

const ICONS = { info: CircleAlert, done: CircleCheck, error: CircleX };

/** Draws the app's short messages above everything else and lets touches through. */
export const ToastHost = observer(function ToastHost() {
  const [messages] = useState(() => new NativeToast());

  useEffect(
    () =>
      events.on('toast', ({ type, text, duration }) => {
        if (type === 'loading') messages.loading(text);
        else messages.show(type, text, duration);
      }),
    [messages],
  );

  return (
    <>
      <ToastCard />
      <View style={styles.host}>
        <Toast toast={loadingToast.shown} />
        <Toast toast={messages.shown} />
      </View>
    </>
  );
});

function Toast({ toast }: { toast: ShownToast | null }) {
  // Phones don't read an alert by themselves. In browsers this does nothing.
  useEffect(() => {
    if (toast) AccessibilityInfo.announceForAccessibility(`${toast.text ?? ''}`);
  }, [toast]);
  if (!toast) return null;
  const Icon = toast.kind in ICONS ? ICONS[toast.kind as keyof typeof ICONS] : null;
  return (
    <View role="alert" style={styles.toast}>
      {toast.kind === 'loading' && <ActivityIndicator color={colors.white} />}
      {Icon && <Icon color={colors.white} size={28} />}
      <Text style={styles.text}>{toast.text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  host: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'none',
    justifyContent: 'center',
    alignItems: 'center',
    padding: 40,
  },
  toast: {
    backgroundColor: '#000000BB',
    borderRadius: 5,
    paddingHorizontal: 16,
    paddingVertical: 12,
    alignItems: 'center',
    gap: 8,
  },
  text: { color: colors.white, fontSize: 14, lineHeight: 20, textAlign: 'center' },
});
