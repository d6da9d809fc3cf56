import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { AccessibilityInfo, Pressable, StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { contentUrl } from '#/core/addresses/contentUrl';
import { HEIGHT_STATUSBAR } from '#/core/device/layout';
import { clock } from '#/core/time/clock';
import { type ToastCard as Card, shownCard } from '#/core/toast/toastCards';
import { recordRootTouch } from '#/core/touchDiagnostics';
import { CacheImage } from '../pictures/CacheImage';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';

/** It holds no lock, so its touches would count as lost. They are never claimed. */
const noteTouch = () => {
  recordRootTouch();
  return false;
};

/** The card at the top of the screen: a message from outside, or how something ended. */
export const ToastCard = observer(function ToastCard() {
  const card = shownCard.get();
  useEffect(() => {
    if (card) AccessibilityInfo.announceForAccessibility(`${card.text1 ?? ''} ${card.text2 ?? ''}`);
  }, [card]);
  if (!card) return null;
  return (
    <Animated.View
      style={[styles.place, arriving.card]}
      onStartShouldSetResponderCapture={noteTouch}
    >
      {card.type === 'newsToast' ? (
        // A new message starts its countdown anew.
        <NewsCard key={card.props?.time} card={card} />
      ) : (
        <ResultCard card={card} />
      )}
    </Animated.View>
  );
});

const COUNTDOWN = 4;

function NewsCard({ card: { text1, text2, onPress } }: { card: Card }) {
  const [left, setLeft] = useState(COUNTDOWN);

  useEffect(() => clock.every(1000, () => setLeft((seconds) => Math.max(0, seconds - 1))), []);

  return (
    <Pressable role="alert" style={[styles.card, styles.news]} onPress={onPress}>
      <CacheImage
        source={{ uri: `${contentUrl('orv-app/share-logo.png')}?t=20260427` }}
        style={styles.logo}
      />
      <View style={styles.texts}>
        <View style={styles.titleRow}>
          <Text numberOfLines={1} style={styles.title}>
            {text1}
          </Text>
          <Text style={styles.countdown}>关闭({left})s</Text>
        </View>
        <Text numberOfLines={2} style={styles.text}>
          {text2}
        </Text>
      </View>
    </Pressable>
  );
}

function ResultCard({ card: { type, text1, text2, onPress } }: { card: Card }) {
  const isError = type === 'error';
  return (
    <Pressable
      role="alert"
      style={[styles.card, styles.result, { borderLeftColor: isError ? colors.danger : 'pink' }]}
      onPress={onPress}
    >
      <Text style={[styles.title, { fontSize: isError ? 17 : 15 }]}>{text1}</Text>
      {text2 && <Text style={[styles.text, isError && { fontSize: 15 }]}>{text2}</Text>}
    </Pressable>
  );
}

const arriving = css.create({
  card: {
    animationName: css.keyframes({
      from: { opacity: 0, transform: [{ translateY: -30 }] },
      to: { opacity: 1, transform: [{ translateY: 0 }] },
    }),
    animationDuration: 220,
    animationTimingFunction: 'ease-out',
  },
});

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    top: HEIGHT_STATUSBAR + 20,
    left: 12,
    right: 12,
    pointerEvents: 'box-none',
  },
  card: {
    borderRadius: radii.l,
    backgroundColor: colors.white,
    boxShadow: '0 4px 16px #1B2A4A26',
  },
  news: { height: 74, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 13 },
  logo: { width: 48, height: 48, borderRadius: radii.m },
  texts: { flex: 1, gap: 2 },
  titleRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1, fontSize: 15, fontWeight: '600', color: colors.title },
  countdown: { fontSize: 12, color: colors.faint },
  text: { fontSize: 12, lineHeight: 17, color: colors.text },
  result: { borderLeftWidth: 5, paddingHorizontal: 15, paddingVertical: 14, gap: 4 },
});
