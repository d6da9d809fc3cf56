import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

/**
 * For what leads on after an answer of the server: it happens while this screen is on top. If another one
 * covers it by then, it waits; if the student has left, it never happens.
 */
export function useWhenOnTop() {
  const navigation = useNavigation();
  return useCallback(
    (leadOn: () => void) => {
      if (navigation.isFocused()) {
        leadOn();
        return;
      }
      const stop = navigation.addListener('focus', () => {
        stop();
        leadOn();
      });
    },
    [navigation],
  );
}
