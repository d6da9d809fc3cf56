import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { legalPageUrl } from '#/core/addresses/contentUrl';
import { HEIGHT, WIDTH } from '#/core/device/layout';
import { X } from '#/ui/icons';
import { Layer } from '#/ui/layers/Layer';
import type { useLayer } from '#/ui/layers/useLayer';
import { LoadingError } from '#/ui/loading/LoadingError';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { PlatformWebView } from '#/ui/web/PlatformWebView';

export type LegalPage = 'agreement' | 'privacy';

const TITLES: Record<LegalPage, string> = { agreement: '用户协议', privacy: '隐私政策' };

/** The full texts, to read before agreeing. The dialog underneath stays as it is. */
export function AgreementSheet({ layer }: { layer: ReturnType<typeof useLayer<LegalPage>> }) {
  const [urls] = useState(() => ({
    agreement: legalPageUrl('agreement'),
    privacy: legalPageUrl('privacy'),
  }));
  const page = layer.value ?? 'privacy';

  return (
    <Layer isOpen={layer.isOpen} motion="rise" onBack={layer.close}>
      <View style={styles.sheet}>
        <TabHeader title={TITLES[page]} onClose={layer.close} />
        <LegalText key={page} url={urls[page]} />
      </View>
    </Layer>
  );
}

/** The first start may have no network yet. */
function LegalText({ url }: { url: string }) {
  const [isFailed, setFailed] = useState(false);
  return isFailed ? (
    <LoadingError onRefresh={() => setFailed(false)} />
  ) : (
    <PlatformWebView source={{ url }} onError={() => setFailed(true)} />
  );
}

const TabHeader = ({ title, onClose }: { title: string; onClose: () => void }) => (
  <View style={styles.header}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <Pressable role="button" aria-label="关闭" style={styles.close} onPress={onClose}>
      <X color={colors.text} size={22} />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  sheet: {
    width: WIDTH,
    height: HEIGHT * 0.8,
    backgroundColor: colors.white,
    borderTopLeftRadius: radii.l,
    borderTopRightRadius: radii.l,
    overflow: 'hidden',
  },
  header: { height: 44, justifyContent: 'center', alignItems: 'center' },
  title: { fontSize: 17, fontWeight: '600', color: colors.title },
  close: { position: 'absolute', right: 4, padding: 11 },
});
