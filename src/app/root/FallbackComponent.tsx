import { Image, Pressable, StyleSheet } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

/** Shown when drawing has failed anywhere. It stands outside all providers, so it brings its own. */
export function FallbackComponent({ resetError }: { resetError?: () => void }) {
  return (
    <SafeAreaProvider>
      <SafeAreaView style={styles.page}>
        <Image source={require('#/assets/ic_crash_logo.png')} style={styles.picture} />
        <Text style={styles.text}>出错了，需要重新启动，心塞塞！</Text>
        <Pressable role="button" style={styles.button} onPress={() => resetError?.()}>
          <Text style={styles.label}>重新启动</Text>
        </Pressable>
      </SafeAreaView>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    backgroundColor: colors.page,
    justifyContent: 'center',
    alignItems: 'center',
  },
  picture: { width: 283, height: 270, marginBottom: -50 },
  text: { fontSize: 15, color: colors.text },
  button: {
    width: 200,
    height: 44,
    marginTop: 24,
    borderRadius: radii.pill,
    backgroundColor: colors.brand,
    justifyContent: 'center',
    alignItems: 'center',
  },
  label: { fontSize: 16, fontWeight: '600', color: colors.white },
});
