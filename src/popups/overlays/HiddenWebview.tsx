import { StyleSheet, View } from 'react-native';
import { useLayerReport } from '#/ui/layers/useLayerReport';
import { PlatformWebView } from '#/ui/web/PlatformWebView';

type Props = { url: string; onLoadEnd: () => void };

/** Loads pages that do their work unseen, such as links that add a consultant in another app. */
export function HiddenWebview({ url, onLoadEnd }: Props) {
  useLayerReport('hidden_webview_view', url !== '', { urlLength: url.length });
  if (!url) return null;
  return (
    <View aria-hidden style={styles.point}>
      <PlatformWebView source={{ url }} onLoad={onLoadEnd} onError={onLoadEnd} />
    </View>
  );
}

const styles = StyleSheet.create({
  point: {
    position: 'absolute',
    top: -1,
    left: -1,
    width: 1,
    height: 1,
    opacity: 0,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
});
