import { StyleSheet, View } from 'react-native';
import { ClickTypes, EventTypes, PageNames, postClick } from '#/api/analytics';
import { HEIGHT_HEADER, PD_20 } from '#/core/device/layout';
import { events } from '#/core/state/events';
import { openTab } from '#/navigation/openTab';
import { House, type Icon, Share2 } from '../icons';
import { Layer } from '../layers/Layer';
import type { LayerControl } from '../layers/useLayer';
import { useModalLock } from '../layers/useModalLock';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';

declare module '#/core/state/events' {
  interface AppEvents {
    /** The home tab loads its content anew. */
    homeRefresh: undefined;
  }
}

type Props = {
  layer: LayerControl;
  onShare?: () => void;
  /** Whether 回到首页 sends a record. */
  isRecorded?: boolean;
};

/** The bubble that hangs under the plain header's share icon. */
export function HeaderMenu({ layer, onShare, isRecorded = true }: Props) {
  useModalLock('custom-header-menu', layer.isOpen);

  const share = () => {
    layer.close();
    onShare?.();
  };
  const goHome = () => {
    layer.close();
    // The record names this page wherever the header stands.
    if (isRecorded) void postClick(EventTypes.ButtonEvent, PageNames.Univ, {}, ClickTypes.BackHome);
    openTab('home');
    events.emit('homeRefresh');
  };

  return (
    <Layer
      isOpen={layer.isOpen}
      backdropColor="transparent"
      onBackdrop={layer.close}
      onBack={layer.close}
    >
      <View style={styles.bubble}>
        <View style={styles.tip} />
        <Row Icon={Share2} label="分享" onPress={share} />
        <View style={styles.line} />
        <Row Icon={House} label="回到首页" onPress={goHome} />
      </View>
    </Layer>
  );
}

type RowProps = { Icon: Icon; label: string; onPress: () => void };

const Row = ({ Icon, label, onPress }: RowProps) => (
  <Touchable onPress={onPress} style={styles.row}>
    <Icon size={18} color={colors.title} />
    <Text style={styles.label}>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    top: HEIGHT_HEADER,
    right: PD_20,
    width: 117,
    height: 92,
    borderRadius: radii.m,
    backgroundColor: colors.white,
    boxShadow: '0 4px 20px #0000001F',
  },
  tip: {
    position: 'absolute',
    top: -4,
    right: 10,
    width: 12,
    height: 12,
    borderRadius: 2,
    backgroundColor: colors.white,
    transform: [{ rotate: '45deg' }],
  },
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 14 },
  label: { fontSize: 14, lineHeight: 20, color: colors.title },
  line: { height: 1, marginHorizontal: 14, backgroundColor: '#EAEAEA' },
});
