import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { adaptW, HEIGHT_STATUSBAR } from '#/core/device/layout';
import { badgeAnimation } from '../badges/badgeAnimation';
import { X } from '../icons';
import { useModalLock } from '../layers/useModalLock';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';
import { usePressGuard } from '../usePressGuard';
import { GUIDE_ORANGE, PulsingFrame } from './PulsingFrame';
import { rectStyle } from './rectStyle';
import type { Spot } from './roundedRectPath';
import { Spotlight } from './Spotlight';

const TappingHand = badgeAnimation(() => import('./guideDecorationAnimation.json'));

const BORDER = 2;

type Props = {
  /** Held while it is drawn. */
  lock: string;
  /** In points of the window, as all places here. */
  target: Spot;
  /** Where a hand shows that the target can be tapped. With it the frame pulses. */
  decorationStyle?: ViewStyle;
  /** A step without one goes on by itself. */
  button?: { text: string; style: ViewStyle };
  onNext: () => void;
  onClose: () => void;
  /** Without it the target takes no tap. */
  onTargetPress?: () => void;
  /** What the step says: a `CoachTip`. */
  children?: ReactNode;
};

/**
 * One step of a guide, drawn over a host that fills the window. Leave it mounted from step to step: it keeps a
 * double tap from taking two.
 */
export function CoachMark({ lock, target, decorationStyle, button, children, ...taps }: Props) {
  useModalLock(lock, true);
  const next = usePressGuard(taps.onNext);
  const close = usePressGuard(taps.onClose);
  const pressTarget = usePressGuard(() => taps.onTargetPress?.());

  return (
    <View style={styles.window}>
      <Spotlight target={target} inset={BORDER} />
      {decorationStyle ? (
        <PulsingFrame target={target} growth={0.05} />
      ) : (
        <View style={[styles.frame, rectStyle(target)]} />
      )}
      {children}
      {decorationStyle && <TappingHand style={[styles.decoration, decorationStyle]} />}
      <View
        onStartShouldSetResponder={() => true}
        onMoveShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        style={styles.blocker}
      />
      {taps.onTargetPress && (
        <Pressable
          role="button"
          aria-label="查看详情"
          onPress={() => pressTarget()}
          style={rectStyle(target)}
        />
      )}
      <Touchable aria-label="关闭引导" onPress={() => close()} style={styles.close}>
        <X size={adaptW(18)} color={colors.white} />
      </Touchable>
      {button && (
        <Touchable onPress={() => next()} style={[styles.button, button.style]}>
          <Text allowFontScaling={false} style={styles.buttonText}>
            {button.text}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  window: { ...StyleSheet.absoluteFill, zIndex: 1000, elevation: 1000 },
  frame: { borderWidth: BORDER, borderColor: GUIDE_ORANGE, pointerEvents: 'none' },
  decoration: { position: 'absolute', pointerEvents: 'none' },
  blocker: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.01)' },
  close: {
    position: 'absolute',
    // Without a status bar it would reach below the header.
    top: Math.min(adaptW(30), HEIGHT_STATUSBAR + 10),
    right: adaptW(30),
    width: adaptW(32),
    height: adaptW(32),
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: radii.pill,
    backgroundColor: '#3D3F45',
  },
  button: {
    position: 'absolute',
    height: 32,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: radii.pill,
    backgroundColor: colors.white,
  },
  buttonText: { fontSize: adaptW(12), lineHeight: adaptW(17), color: '#000000' },
});
