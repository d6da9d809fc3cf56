import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { adaptW, createAdaptiveStyleSheet } from '#/core/layout';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Text } from '#/ui/text/Text';

export function QsBadge({ rank, withLogo }: { rank?: Id | null; withLogo: boolean }) {
  const place = rank && rank !== '0' ? rank : '--';
  if (withLogo) {
    return (
      <View style={styles.joined}>
        <SizedPicture
          source="orv-app/univ/QS.png"
          alt="QS"
          width={adaptW(26)}
          height={adaptW(16)}
        />
        <Text style={styles.text}>第{place}名</Text>
      </View>
    );
  }
  return (
    <LinearGradient colors={['#FFE6C7', '#FFF6EA']} end={{ x: 1, y: 0 }} style={styles.joined}>
      <Text style={styles.text}>
        QS第<Text style={styles.rank}>{place}</Text>名
      </Text>
    </LinearGradient>
  );
}

const styles = createAdaptiveStyleSheet({
  joined: { flexDirection: 'row', overflow: 'hidden', borderRadius: 3, backgroundColor: '#FFF1E0' },
  text: { paddingHorizontal: 4, fontSize: 10, lineHeight: 16, color: '#C76100' },
  rank: { fontWeight: '500' },
});
