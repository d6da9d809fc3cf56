import { Image } from 'expo-image';
import { useEffect, useEffectEvent, useState } from 'react';
import { globals } from '#/core/settings/globals';
import { clock } from '#/core/time/clock';

type Props = {
  /** Empty counts as failed. */
  address: string;
  /** Begins even while a layer is up. */
  isUrgent: boolean;
  onLoaded: (size: { width: number; height: number }) => void;
  onFailed: () => void;
};

const FLAG_CHECK = 100;
const LONGEST_LOAD = 8000;

/** Loads a picture out of sight, so that what shows it comes with it or not at all. */
export function PictureLoader({ address, isUrgent, onLoaded, onFailed }: Props) {
  const [isLoading, setLoading] = useState(isUrgent || !globals.SHOW_MODAL);
  const fail = useEffectEvent(onFailed);

  useEffect(() => {
    if (!address) return fail();
    if (isLoading) return clock.after(LONGEST_LOAD, () => fail());
    return clock.every(FLAG_CHECK, () => {
      if (!globals.SHOW_MODAL) setLoading(true);
    });
  }, [address, isLoading]);

  if (!address || !isLoading) return null;
  return (
    <Image
      source={address}
      style={{ position: 'absolute', width: 1, height: 1, opacity: 0 }}
      onLoad={({ source: { width, height } }) => onLoaded({ width, height })}
      onError={onFailed}
    />
  );
}
