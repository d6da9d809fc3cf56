import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { useAppStore } from '#/core/state/useStores';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { GEARS, type Gear, LEVEL_NAMES } from '../gears';
import type { GearSpy } from './GearSpy';

const FILLS = { 1: '#ff6b35', 2: colors.brand, 3: '#22aa44' };

type Props = { spy: GearSpy; counts: Record<Gear, number> };

/** A pin for each gear, beside the list. */
export const GearRail = observer(function GearRail({ spy, counts }: Props) {
  const isB = useAppStore().abtest.eval === 'b';
  return (
    <View role="tablist" style={isB ? styles.narrowRail : styles.rail}>
      {GEARS.map((gear) => {
        const isActive = gear === spy.active;
        const isJoined = isActive && !isB;
        const text = [styles.text, isActive && styles.activeText];
        const shape = isB ? [styles.tab, isActive && styles.activeTab] : styles.block;
        return (
          <Touchable
            key={gear}
            role="tab"
            aria-selected={isActive}
            activeOpacity={1}
            onPress={() => spy.scrollToCate(gear)}
            style={[isB ? styles.narrowCell : styles.cell, isJoined && styles.joined]}
          >
            {isJoined && gear > 1 && <Corner side="top" />}
            <View style={[styles.pin, shape, { backgroundColor: FILLS[gear] }]}>
              <Text style={text}>{LEVEL_NAMES[gear]}</Text>
              <Text style={text}>{counts[gear]}</Text>
            </View>
            {isJoined && <Corner side="bottom" />}
          </Touchable>
        );
      })}
    </View>
  );
});

const Corner = ({ side }: { side: 'top' | 'bottom' }) => (
  <SizedPicture
    source={`orv-app/aiV2/corner-${side}.png`}
    width={adaptW(10)}
    style={styles[side]}
  />
);

const styles = createAdaptiveStyleSheet({
  rail: { backgroundColor: '#F1F4FA' },
  narrowRail: { width: 40 },
  cell: { paddingVertical: 24, paddingHorizontal: 14 },
  narrowCell: { height: 84, justifyContent: 'center' },
  joined: { backgroundColor: colors.white },
  top: { position: 'absolute', right: 0, top: -10 },
  bottom: { position: 'absolute', right: 0, bottom: -10 },
  pin: { justifyContent: 'center', alignItems: 'center' },
  block: { width: 43, height: 42, borderRadius: 4 },
  tab: { width: 36, height: 60, borderTopRightRadius: 8, borderBottomRightRadius: 8, opacity: 0.7 },
  activeTab: { width: 40, height: 68, opacity: 1 },
  text: { fontSize: 11, lineHeight: 16, color: colors.white },
  activeText: { fontSize: 12, fontWeight: '600' },
});
