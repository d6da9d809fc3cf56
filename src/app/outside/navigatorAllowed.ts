import { observable, runInAction } from 'mobx';

/**
 * True once the root view may show the navigator: the first start-up run has ended and, on Android, the
 * student has agreed. What comes from outside earlier waits, however long that takes.
 */
export const navigatorAllowed = observable.box(false);

export const markNavigatorAllowed = () => runInAction(() => navigatorAllowed.set(true));
