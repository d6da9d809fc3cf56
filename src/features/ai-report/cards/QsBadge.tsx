/*
 * Shows a QS rank as a small badge, either with the QS picture on a flat ground or with the
 * letters on a gradient.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { Id } from '#/api/catalogue/Id';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { SizedPicture } from '#/ui/pictures/SizedPicture';

export function QsBadge({ rank, withLogo }: { rank?: Id | null; withLogo: boolean }) {
  // '0' needs its own check because a non-empty string is truthy; null, '' and the number 0
  // already fail the first one. All of them read 第--名.
  const place = rank && rank !== '0' ? rank : '--';
  if (withLogo) {
    return (
      <PlainView style={styles.joined}>
        <SizedPicture
          source="orv-app/univ/QS.png"
          alt="QS"
          width={adaptW(26)}
          height={adaptW(16)}
        />
        <PlainText style={styles.text}>第{place}名</PlainText>
      </PlainView>
    );
  }
  // An end at x 1, y 0 makes the gradient run sideways instead of down.
  return (
    <LinearGradient colors={['#FFE6C7', '#FFF6EA']} end={{ x: 1, y: 0 }} style={styles.joined}>
      <PlainText style={styles.text}>
        QS第<PlainText style={styles.rank}>{place}</PlainText>名
      </PlainText>
    </LinearGradient>
  );
}

/**
 * Both badges share `joined`; its hidden overflow clips their contents to the rounded corners.
 */
const styles = createAdaptiveStyleSheet({
  joined: { flexDirection: 'row', overflow: 'hidden', borderRadius: 3, backgroundColor: '#FFF1E0' },
  text: { paddingHorizontal: 4, fontSize: 10, lineHeight: 16, color: '#C76100' },
  rank: { fontWeight: '500' },
});
