/*
 * A request for a picture puts a poster on the page outside the visible area, waits until its
 * images have ended, captures it and removes it again. `captureImage` fixes the content in
 * `drawing`, and the poster's parts report each finished image through `countOne`. Requests that
 * overlap share one run.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type HostInstance, StyleSheet, View } from 'react-native';
import { captureView } from '#/core/device/captureView';
import { clock } from '#/core/time/clock';
import { colors } from '../theme';
import { CaseSharePicture } from './CaseSharePicture';
import { MajorSharePicture } from './MajorSharePicture';
import type { PictureHandle } from './PictureHandle';
import { type PictureWait, waitForPictures } from './waitForPictures';

/** For its pictures, and to be taken. */
const LONGEST_WAIT = 6000;

type Props = {
  ref: Ref<PictureHandle>;
  /** Stands written across the picture. */
  name: string;
  /** Addresses, or records as detail pages have them. */
  images?: readonly (string | { file_url?: string })[] | null;
  /** "major" is for universities too. */
  type?: 'major' | 'case';
};

/** What is being drawn. New properties don't change it. */
type Drawing = {
  /**
   * Also identifies the run: the effect below ends a wait as soon as another one, or none, takes
   * its place.
   */
  wait: PictureWait;
  type: 'major' | 'case';
  name: string;
  photos: string[];
  time: number;
};

/**
 * A record without an address becomes an empty string, so it still counts as a photo.
 */
const addressOf = (image: string | { file_url?: string }) =>
  typeof image === 'string' ? image : (image.file_url ?? '');

/** Makes a small poster of a page, for posts in other apps. It draws only while somebody waits for it. */
export function SharePictureComposer({ ref, name, images, type = 'major' }: Props) {
  const poster = useRef<HostInstance>(null);
  const running = useRef<Promise<string | null>>(null);
  const [drawing, setDrawing] = useState<Drawing | null>(null);

  const captureImage = async () => {
    const addresses = (images ?? []).map(addressOf);
    // Only exactly four photos are drawn together; three or five are cut down to the first.
    const photos = type === 'major' && addresses.length === 4 ? addresses : addresses.slice(0, 1);
    // The band comes with every major poster, the logo only when there is a photo.
    const decorations = type === 'major' ? Math.min(photos.length, 1) + 1 : 0;
    const time = clock.now();
    // This must match the number of images that call `onPicture`: too high and each share waits
    // for the time limit, too low and it is captured early. Without photos a default one takes the
    // place, so a major poster counts 1 + 1 = 2.
    const wait = waitForPictures(Math.max(photos.length, 1) + decorations);
    setDrawing({ wait, type, name, photos, time });
    await wait.ended;
    // The capture gets what the images left of the 6000: after a full wait of 5000 about 1000
    // remain.
    const left = time + LONGEST_WAIT - clock.now();
    const picture = await clock.within(left, captureView(poster, { quality: 0.8 }), null);
    setDrawing(null);
    return picture;
  };
  useImperativeHandle(ref, () => ({
    getImageUri() {
      // Cleared on failure too, so that a later request starts afresh instead of getting the old
      // result.
      running.current ??= captureImage().finally(() => {
        running.current = null;
      });
      return running.current;
    },
  }));

  const wait = drawing?.wait;
  // On unmounting this releases a caller who would otherwise wait for images that are gone. After
  // a normal run the second `end` changes nothing.
  useEffect(() => () => wait?.end(), [wait]);

  if (!drawing) return null;
  const {
    photos,
    time,
    wait: { countOne },
  } = drawing;
  return (
    <View ref={poster} collapsable={false} aria-hidden style={styles.poster}>
      {drawing.type === 'major' ? (
        <MajorSharePicture name={drawing.name} photos={photos} time={time} onPicture={countOne} />
      ) : (
        <CaseSharePicture name={drawing.name} photo={photos[0]} onPicture={countOne} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  poster: {
    position: 'absolute',
    top: -1000,
    right: -2020,
    width: 300,
    height: 400,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
});
