import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { isOwnPage } from '#/navigation/web/isOwnPage';
import { changeNavBar, START_BAR } from './bridge/PageBar';
import type { PageToAppMessage } from './bridge/PageToAppMessage';

/** Only the service's own pages bring a way out of their own; others leave the student the app's. */
const barAtStart = (address: string, params: PageToAppMessage) =>
  changeNavBar(
    START_BAR,
    isOwnPage(address) ? params : { ...params, navBar: 'navi', gesture: undefined },
  );

/** The bar of a web page's screen, and what changes it. The page on show may be another than the first. */
export function usePageBar(shownUrl: string, params: PageToAppMessage) {
  const navigation = useNavigation();
  const [wanted, setWanted] = useState(() => barAtStart(shownUrl, params));
  const bar = isOwnPage(shownUrl) ? wanted : { ...wanted, isShown: true, gesture: true };

  const isLocked = !bar.isShown && !bar.gesture;
  useEffect(() => {
    // It stays off: the page may have shown a form in between that must not be swiped away.
    if (isLocked) navigation.setOptions({ gestureEnabled: false });
  }, [isLocked, navigation]);

  return [
    bar,
    (next: PageToAppMessage) => setWanted((before) => changeNavBar(before, next)),
  ] as const;
}
