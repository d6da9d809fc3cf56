/*
 * Lays a page out in layers: a gradient at the back, then a transparent header, a scrolling body
 * and a foot for the buttons. The gradient is positioned absolutely and drawn first, so it takes
 * no room and stays behind the rest. Body and foot share one keyboard-avoiding view, so the
 * buttons rise with the content when the keyboard opens, and being outside the scroller they stay
 * in sight. `StepButton` draws a button in a strong or a quiet look.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentRef, ReactNode, Ref } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { WIDTH } from '#/core/device/layout';
import { HeaderButton } from '#/ui/header/HeaderButton';
import { HeaderFrame } from '#/ui/header/HeaderFrame';
import { ChevronLeft } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

type Props = {
  title?: string;
  /** Without it there is no way back. */
  onBack?: () => void;
  /** Pinned to the foot of the screen. */
  buttons: ReactNode;
  /**
   * Goes to the scroller as its ref, so that the caller can move the content itself.
   */
  scroller?: Ref<ComponentRef<typeof ScrollView>>;
  children: ReactNode;
};

/** One step of the way out. */
export const StepPage = ({ title, onBack, buttons, scroller, children }: Props) => (
  <View style={styles.page}>
    <LinearGradient colors={['#D6E6FF', colors.page]} style={styles.sky} />
    <HeaderFrame barStyle="dark-content" style={styles.header}>
      {onBack && (
        <HeaderButton label="返回" onPress={onBack} style={styles.back}>
          <ChevronLeft size={28} strokeWidth={1.75} color={colors.title} />
        </HeaderButton>
      )}
      <Text style={styles.title}>{title}</Text>
    </HeaderFrame>
    <KeyboardAvoidingView behavior="padding" style={styles.body}>
      <ScrollView
        ref={scroller}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      <SafeAreaView edges={['bottom']} style={styles.buttons}>
        {buttons}
      </SafeAreaView>
    </KeyboardAvoidingView>
  </View>
);

type ButtonProps = { label: string; isQuiet?: boolean; onPress: () => void };

/**
 * The quiet styles come last in their arrays because later entries win. They change colours alone,
 * so both looks keep the same size.
 */
export const StepButton = ({ label, isQuiet = false, onPress }: ButtonProps) => (
  <Touchable onPress={onPress} style={[styles.button, isQuiet && styles.quiet]}>
    <Text style={[styles.label, isQuiet && styles.quietLabel]}>{label}</Text>
  </Touchable>
);

/**
 * The title is centred by its auto margins and leaves 120 free: with a `WIDTH` of 375 it is 255
 * wide, with 60 on either side. The back button is absolute, so the title stays put without it,
 * and its `zIndex` keeps it above the title, which is drawn later. At the foot, the safe area's
 * inset is added to the padding of 16.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  sky: { position: 'absolute', top: 0, left: 0, right: 0, height: 300 },
  header: { backgroundColor: 'transparent' },
  back: {
    position: 'absolute',
    left: 0,
    zIndex: 1,
    paddingHorizontal: 12,
  },
  title: {
    width: WIDTH - 120,
    marginHorizontal: 'auto',
    fontSize: 18,
    lineHeight: 25,
    fontWeight: '600',
    color: colors.title,
    textAlign: 'center',
  },
  body: { flex: 1 },
  content: { flexGrow: 1, paddingHorizontal: 15, paddingBottom: 24 },
  buttons: { gap: 12, paddingHorizontal: 15, paddingTop: 8, paddingBottom: 16 },
  button: {
    height: 46,
    borderRadius: radii.m,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.brand,
  },
  label: { fontSize: 16, lineHeight: 22, fontWeight: '500', color: colors.white },
  quiet: { backgroundColor: '#E9EDF4' },
  quietLabel: { color: colors.text },
});
