import { useNavigation } from '@react-navigation/native';
import { navigateReplace } from '#/navigation/newRouteTo';

/**
 * Closes the screen around a web page, also when the page has just opened another one over it. What was
 * opened first of all makes room for the tabs.
 */
export function useCloseScreen(): () => void {
  const navigation = useNavigation();
  return () => {
    if (navigation.canGoBack()) navigation.goBack();
    else if (navigation.isFocused()) navigateReplace('tab', { screen: 'home' });
  };
}
