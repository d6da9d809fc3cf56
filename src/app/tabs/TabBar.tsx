import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useHomeStore } from '#/core/state/useStores';
import { caseTabOf, SAME_SCHOOL } from '#/navigation/caseSquareTab';
import { tabRoutes } from '#/navigation/tabs';
import { GuestLoginTips } from '#/ui/detail/GuestLoginTips';
import { useTabBarHeight } from '#/ui/page/useTabBarHeight';
import { colors } from '#/ui/theme';
import { SameSchoolGuide } from './SameSchoolGuide';
import { TabButton } from './TabButton';

type Props = {
  /** Of the tab on show. */
  route?: { name: string; params?: object };
};

/** The five tabs, and what lies over their screens but under those that they open. */
export const TabBar = observer(function TabBar({ route }: Props) {
  const { selectId } = useHomeStore();
  const height = useTabBarHeight();
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      {route?.name === 'home' && selectId === 0 && (
        <GuestLoginTips bottom={Math.max(50, height - bottom + 3)} />
      )}
      <View role="tablist" aria-label="主菜单" style={[styles.bar, { height }]}>
        {tabRoutes.map((tab) => (
          <TabButton key={tab.name} tab={tab} isFocused={tab.name === route?.name} />
        ))}
      </View>
      {caseTabOf(route) === SAME_SCHOOL && <SameSchoolGuide />}
    </>
  );
});

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
});
