import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type LoadingStatus, LoadingView } from '#/ui/loading/LoadingView';
import { colors } from '#/ui/theme';
import { PlatformWebView } from '#/ui/web/PlatformWebView';
import { pdfSource } from './pdfSource';

/** A PDF's pages below each other. It fills what it stands in. */
export function PdfView({ url }: { url?: string | null }) {
  const source = useMemo(() => pdfSource(url), [url]);
  const [status, setStatus] = useState<LoadingStatus>('loading');
  if (!source) return <LoadingView loadingStatus="error" />;

  return (
    <View style={styles.view}>
      {status !== 'error' && (
        <PlatformWebView
          source={source}
          onMessage={(news) => setStatus(news === 'ready' ? 'success' : 'error')}
          onError={() => setStatus('error')}
        />
      )}
      {status !== 'success' && (
        <View style={styles.cover}>
          <LoadingView loadingStatus={status} onRefresh={() => setStatus('loading')} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
});
