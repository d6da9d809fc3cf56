import { useNavigation } from '@react-navigation/native';
import { navigateReplace } from '#/navigation/newRouteTo';

/**
 * Leaves the screen around it. What was opened first of all makes room for the tabs. A screen that is
 * already on its way out stays as it is, so a double tap doesn't leave two.
 */
export function useGoBack(): () => void {
  const navigation = useNavigation();
  return () => {
    if (!navigation.isFocused()) return;
    if (navigation.canGoBack()) navigation.goBack();
    else navigateReplace('tab', { screen: 'home' });
  };
}
