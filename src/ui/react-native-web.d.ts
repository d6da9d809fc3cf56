declare module 'react-native-web' {
  import type { ReactElement } from 'react';

  /** An element of the page that takes the toolkit's styles. */
  export function unstable_createElement(tag: string, props: object): ReactElement;

  export const InteractionManager: {
    createInteractionHandle(): number;
    clearInteractionHandle(handle: number): void;
    runAfterInteractions(task: () => void): void;
  };
}
