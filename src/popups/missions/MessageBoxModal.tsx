import type { Stores } from '#/core/stores';

type Props = { message?: Stores['appStore']['message']; onHidden: () => void };

/** A message that came while the app was open. */
export function MessageBoxModal(_props: Props) {
  return null;
}
