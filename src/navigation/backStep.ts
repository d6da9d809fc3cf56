const EXIT_WINDOW = 2000;

type BackPress = {
  /** The screen on show. */
  route: string;
  canGoBack: boolean;
  now: number;
  /** When the student was last told that another press leaves the app. */
  lastWarning: number;
};

/** What the back key does where no open layer takes it. */
export function backStep(
  { route, canGoBack, now, lastWarning }: BackPress,
  canExit: (route: string) => boolean,
): 'goBack' | 'warn' | 'leave' {
  if (!canExit(route)) return canGoBack ? 'goBack' : 'leave';
  return now <= lastWarning + EXIT_WINDOW ? 'leave' : 'warn';
}
