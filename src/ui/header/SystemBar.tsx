import { computed, observable, runInAction } from 'mobx';
import { useId, useLayoutEffect } from 'react';
import { StatusBar } from 'react-native';

export type BarStyle = 'dark-content' | 'light-content';

/** What is asked for, the newest last. */
const wanted = observable.map<string, BarStyle>();

/** For the navigator: on iPhones its screens decide on the bar, whatever the toolkit was told. */
export const isBarLight = computed(() => [...wanted.values()].at(-1) === 'light-content');

/** The system's bar for as long as this is mounted; the newest one counts. */
export function SystemBar({ barStyle }: { barStyle: BarStyle }) {
  const id = useId();
  useLayoutEffect(() => {
    runInAction(() => wanted.set(id, barStyle));
  }, [id, barStyle]);
  useLayoutEffect(() => () => runInAction(() => void wanted.delete(id)), [id]);
  return <StatusBar barStyle={barStyle} />;
}
