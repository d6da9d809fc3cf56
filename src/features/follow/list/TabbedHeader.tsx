/*
 * Draws the header for a student with follows: back button, two tabs, and a button that opens the
 * app's top menu. The current tab belongs to the caller, and a press only reports an index through
 * `onTab`. As an observer it follows the badge in the user store by itself, without the caller
 * having to render.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { stores } from '#/core/state/stores';
import { useUserStore } from '#/core/state/useStores';
import { HeaderButton } from '#/ui/header/HeaderButton';
import { HeaderFrame } from '#/ui/header/HeaderFrame';
import { HeaderIcon } from '#/ui/header/HeaderIcon';
import { TextTabs } from '#/ui/lists/TextTabs';
import { RedDot } from '#/ui/RedDot';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { BackButton } from '../BackButton';

/**
 * The order matters: `FollowList` compares the reported index with its own `RECOMMENDED`, so 推荐
 * must stay at place 1.
 */
const TITLES = ['关注', '推荐'];

type Props = { tab: number; onTab: (tab: number) => void };

export const TabbedHeader = observer(function TabbedHeader({ tab, onTab }: Props) {
  const { new_badge } = useUserStore();
  return (
    <HeaderFrame barStyle="dark-content">
      <BackButton />
      <TextTabs names={TITLES} current={tab} onPress={onTab} look={styles} />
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

/**
 * Handed over whole as `look`, so these keys are an agreement with `TextTabs`. The automatic side
 * margins centre the tabs in the space between the buttons.
 */
const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    marginHorizontal: 'auto',
    padding: 2,
    borderRadius: radii.pill,
    backgroundColor: '#F2F4F7',
  },
  tab: { width: 100, alignItems: 'center', borderRadius: radii.pill },
  currentTab: { backgroundColor: colors.white },
  name: { fontSize: 15, lineHeight: 30, color: colors.text },
  currentName: { fontWeight: '600', color: colors.title },
  more: { width: 41, marginRight: -8 },
  moreText: { marginTop: -3, fontSize: 10, lineHeight: 14, color: colors.title },
  dot: { top: 5, right: 5 },
});
