import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { stores } from '#/core/state/stores';
import { useUserStore } from '#/core/state/useStores';
import { HeaderButton } from '#/ui/page/HeaderButton';
import { HeaderFrame } from '#/ui/page/HeaderFrame';
import { HeaderIcon } from '#/ui/page/HeaderIcon';
import { RedDot } from '#/ui/RedDot';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { BackButton } from '../BackButton';

const TITLES = ['关注', '推荐'];

type Props = { tab: number; onTab: (tab: number) => void };

export const TabbedHeader = observer(function TabbedHeader({ tab, onTab }: Props) {
  const { new_badge } = useUserStore();
  return (
    <HeaderFrame barStyle="dark-content">
      <BackButton />
      <View role="tablist" style={styles.pill}>
        {TITLES.map((title, index) => (
          <Touchable
            key={title}
            role="tab"
            aria-selected={index === tab}
            onPress={() => onTab(index)}
            style={[styles.tab, index === tab && styles.current]}
          >
            <Text style={[styles.title, index === tab && styles.currentTitle]}>{title}</Text>
          </Touchable>
        ))}
      </View>
      <HeaderButton
        label="更多"
        onPress={() => stores.appStore.openTopMenu(true)}
        style={styles.more}
      >
        <HeaderIcon name="more" isDark size={22} />
        <Text style={styles.moreText}>更多</Text>
        {new_badge !== 0 && <RedDot size={7} style={styles.dot} />}
      </HeaderButton>
    </HeaderFrame>
  );
});

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    marginHorizontal: 'auto',
    padding: 2,
    borderRadius: radii.pill,
    backgroundColor: '#F2F4F7',
  },
  tab: { width: 100, alignItems: 'center', borderRadius: radii.pill },
  current: { backgroundColor: colors.white },
  title: { fontSize: 15, lineHeight: 30, color: colors.text },
  currentTitle: { fontWeight: '600', color: colors.title },
  more: { width: 41, marginRight: -8 },
  moreText: { marginTop: -3, fontSize: 10, lineHeight: 14, color: colors.title },
  dot: { top: 5, right: 5 },
});
