import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useEffectEvent } from 'react';
import { onBackKey } from '#/navigation/backKey';

/**
 * The back key, in a browser Escape. The newest handler is asked first; `true` keeps the press from the
 * others. Give null while there is nothing to go back from. A covered screen is not asked.
 */
export function useBackPress(handler: (() => boolean) | null) {
  const navigation = use(NavigationContext);
  const press = useEffectEvent(() => navigation?.isFocused() !== false && handler?.() === true);
  const listens = handler !== null;

  useEffect(() => (listens ? onBackKey(() => press()) : undefined), [listens]);
}
