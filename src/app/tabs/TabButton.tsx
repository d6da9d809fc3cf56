import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { BASE_COLOR } from '#/core/device/layout';
import { events } from '#/core/state/events';
import { stores } from '#/core/state/stores';
import { useAppStore, useHomeStore } from '#/core/state/useStores';
import type { TabName, tabRoutes } from '#/navigation/tabs';
import { Compass, FileBadge, House, type Icon, School, UserRound } from '#/ui/icons';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { RedDot } from '#/ui/RedDot';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { OfferBadge } from './OfferBadge';
import { pressTab, switchTab } from './pressTab';

type Props = { tab: (typeof tabRoutes)[number]; isFocused: boolean };

const FACES: Record<TabName, { label: string; Icon: Icon }> = {
  home: { label: '首页', Icon: House },
  apply: { label: '院校', Icon: School },
  square: { label: 'OFFER', Icon: FileBadge },
  course: { label: '发现', Icon: Compass },
  me: { label: '我的', Icon: UserRound },
};

const ARROW = { uri: contentUrl('orv-app/home/homeArrayup.png') };

function backToTop() {
  if (stores.homeStore.selectId === 1) events.emit('homeFollowRefrsh');
  else events.emit('homeArticleTop', true);
}

export const TabButton = observer(function TabButton({ tab, isFocused }: Props) {
  const { bottomBarDots } = useAppStore();
  const homeStore = useHomeStore();
  const { name } = tab;
  const { label, Icon } = FACES[name];
  const isHomeShown = name === 'home' && isFocused;
  const hasDot = (name === 'apply' || name === 'me') && bottomBarDots[name] !== 0;

  if (isHomeShown && homeStore.homeArrayup) {
    return (
      <View role="tab" aria-label={label} aria-selected style={styles.button}>
        <Touchable aria-label="回到顶部" onPress={backToTop} style={styles.fill}>
          <CacheImage source={ARROW} style={styles.arrow} />
        </Touchable>
      </View>
    );
  }
  return (
    <Touchable
      role="tab"
      aria-label={label}
      aria-selected={isFocused}
      onPress={() => pressTab(tab, isFocused)}
      onLongPress={() => switchTab(name)}
      style={styles.button}
    >
      <View>
        <Icon
          size={isHomeShown ? 36 : 28}
          color={isFocused ? BASE_COLOR : colors.faint}
          fill={isFocused ? colors.brandSoft : 'none'}
          strokeWidth={1.6}
        />
        {hasDot && <RedDot size={7} style={styles.dot} />}
      </View>
      {!isHomeShown && <Text style={[styles.label, isFocused && styles.highlighted]}>{label}</Text>}
      {name === 'square' && <OfferBadge />}
    </Touchable>
  );
});

const styles = StyleSheet.create({
  button: { flex: 1, height: 55, alignItems: 'center', justifyContent: 'center' },
  fill: { alignSelf: 'stretch', flex: 1, alignItems: 'center', justifyContent: 'center' },
  arrow: { width: 32, height: 32 },
  dot: { top: 0, right: -3, borderWidth: 0 },
  label: { fontSize: 11, lineHeight: 15, color: colors.faint },
  highlighted: { color: BASE_COLOR, fontWeight: '500' },
});
