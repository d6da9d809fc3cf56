import { StyleSheet, View } from 'react-native';
import { IS_ANDROID } from '#/core/device/platform';
import { ShareChannel } from '#/navigation/share/ShareParams';
import { X } from '../icons';
import { BottomSafeSpacer } from '../page/BottomSafeSpacer';
import { shareOfRow } from '../shareOfRow';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';
import { usePressGuard } from '../usePressGuard';
import { channelFaces, type OfferedChannel } from './channelFaces';

type Props = {
  /** The channels that the sheet knows, as they stand in it. */
  order: readonly OfferedChannel[];
  /** Those of them that show; without it all do. */
  offered?: readonly number[];
  title?: string;
  /** A cross beside the title, or a button at the foot. */
  closing: 'icon' | 'button';
  /** All in one row, however many, in place of four to a row. */
  isOneRow?: boolean;
  /** Points for a share to 朋友圈. */
  award?: string;
  onChoose: (channel: number) => void;
  onClose: () => void;
};

const FULL_ROW = 4;

/** Where something can be shared to: the foot of every share sheet. */
export function ChannelPanel({
  order,
  offered = order,
  title,
  closing,
  isOneRow = false,
  award,
  onChoose,
  onClose,
}: Props) {
  const choose = usePressGuard(onChoose);
  const shown = order.filter((channel) => offered.includes(channel));
  const width = shareOfRow(isOneRow ? shown.length : FULL_ROW);

  return (
    <View style={styles.panel}>
      {title && (
        <View style={styles.header}>
          <Text style={styles.title}>{title}</Text>
          {closing === 'icon' && (
            <Touchable aria-label="关闭" onPress={onClose} style={styles.cross}>
              <X size={20} color={colors.text} />
            </Touchable>
          )}
        </View>
      )}
      <View style={styles.channels}>
        {shown.map((channel) => {
          const { label, icon: Icon, color } = channelFaces[channel];
          return (
            <Touchable
              key={channel}
              aria-label={label}
              onPress={() => choose(channel)}
              style={[styles.channel, { width }]}
            >
              <View style={[styles.disc, { backgroundColor: color }]}>
                <Icon size={24} color={colors.white} />
              </View>
              <Text numberOfLines={1} style={styles.label}>
                {label}
              </Text>
              {channel === ShareChannel.moments && award && award !== '0' && (
                <Text style={styles.award}>{`+${award}`}</Text>
              )}
            </Touchable>
          );
        })}
      </View>
      {closing === 'button' && (
        <>
          <View style={styles.gap} />
          <Touchable onPress={onClose} style={styles.cancel}>
            <Text style={styles.cancelText}>取消</Text>
          </Touchable>
        </>
      )}
      <BottomSafeSpacer />
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    overflow: 'hidden',
    borderTopLeftRadius: radii.l,
    borderTopRightRadius: radii.l,
    backgroundColor: colors.white,
  },
  header: {
    height: 48,
    justifyContent: 'center',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
  },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '500', color: colors.title },
  cross: {
    position: 'absolute',
    right: 0,
    height: 48,
    paddingHorizontal: 16,
    justifyContent: 'center',
  },
  channels: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 16,
    paddingHorizontal: 4,
    paddingTop: 18,
    paddingBottom: IS_ANDROID ? 20 : 10,
  },
  channel: { alignItems: 'center', gap: 7 },
  disc: {
    width: 48,
    maxWidth: '94%',
    aspectRatio: 1,
    borderRadius: radii.pill,
    justifyContent: 'center',
    alignItems: 'center',
  },
  label: { fontSize: 11, lineHeight: 16, color: colors.text },
  award: {
    position: 'absolute',
    top: -6,
    left: '50%',
    marginLeft: 4,
    overflow: 'hidden',
    paddingHorizontal: 5,
    borderRadius: 8,
    fontSize: 11,
    lineHeight: 16,
    fontWeight: '600',
    color: colors.white,
    backgroundColor: '#FF7A1A',
  },
  gap: { height: 8, backgroundColor: colors.page },
  cancel: { height: 50, justifyContent: 'center', alignItems: 'center' },
  cancelText: { fontSize: 16, lineHeight: 22, color: colors.title },
});
