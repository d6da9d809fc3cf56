import type { NavigationAction, NavigationState, PartialState } from '@react-navigation/core';
import type { NavigationState as State } from '#/core/state/activeRoute';
import type { RouteName } from './routes';

/** What is used of the navigation container. Tabs are no routes of its stack: `openTab` opens them. */
type Container = {
  navigate(name: RouteName, params?: object, options?: { pop?: boolean; merge?: boolean }): void;
  goBack(): void;
  resetRoot(state?: PartialState<NavigationState>): void;
  getRootState(): object | undefined;
  dispatch(action: NavigationAction): void;
};

type ContainerRef = { readonly current: Container | null };

let ref: ContainerRef | undefined;

/** The root view says which container is on show, also after it was mounted anew. */
export function setRootNavigation(next: ContainerRef): void {
  ref = next;
}

/** Navigation for code outside the screens. Without a container it does nothing. */
export const RootNavigation = {
  navigate: (...args: Parameters<Container['navigate']>) => ref?.current?.navigate(...args),
  goBack: () => ref?.current?.goBack(),
  resetRoot: (...args: Parameters<Container['resetRoot']>) => ref?.current?.resetRoot(...args),
  /** The toolkit calls parameters a bare "object", which nobody could read. */
  getRootState: () => (ref ? ref.current?.getRootState() : {}) as State | undefined,
  dispatch: (action: NavigationAction) => ref?.current?.dispatch(action),
};
