import { observer } from 'mobx-react-lite';
import { type ReactNode, useEffect, useState } from 'react';
import { useAppStore } from '#/core/state/useStores';
import { clock } from './clock';

/** While the launch picture fades, the first page gets its cards. */
const FADE = 300;

type Props = {
  /** A function, so that the code of what it draws isn't run before, either. */
  children: () => ReactNode;
};

/** What the first page can do without is drawn after it, and nothing around it is drawn anew for that. */
export const AfterLaunch = observer(function AfterLaunch({ children }: Props) {
  const { isLaunchOver } = useAppStore();
  const [isDue, setDue] = useState(isLaunchOver);
  useEffect(() => {
    if (isLaunchOver) return clock.after(FADE, () => setDue(true));
  }, [isLaunchOver]);
  return isDue && children();
});
