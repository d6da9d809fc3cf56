/*
 * Builds a poster in layers: photos at the bottom, then a logo if there are photos, the name on a
 * yellow band, and the date in a corner. The layers are placed absolutely in the parent's box,
 * since the fragment has none. Whether there are photos also decides the colours and place of the
 * date.
 */
import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { formatDate } from '#/core/time/formatDate';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';
import { PosterPicture } from './PosterPicture';

type Props = {
  name: string;
  /** Four stand side by side, one alone, and none has the app's own picture in its place. */
  photos: string[];
  /**
   * Milliseconds since the epoch, as `Date` takes them.
   */
  time: number;
  /**
   * Handed to every picture of the poster, not just the photos: six with four photos, three with
   * one, two with none. Whoever counts the calls has to count the logo and the band as well.
   */
  onPicture: () => void;
};

/** A university or a programme, on the day on which it is shared. */
export function MajorSharePicture({ name, photos, time, onPicture }: Props) {
  const hasPhotos = photos.length > 0;
  // In a box 300 wide, four tiles of 150 by 200 wrap into two rows of two and fill the same 300 by
  // 400 as a single photo.
  const tile = photos.length === 4 ? { width: 150, height: 200 } : { width: 300, height: 400 };

  // An empty list is replaced by one empty address, so a tile is still drawn and still gets
  // `onPicture`. In the title the band comes before the name and so lies behind it; it sticks to
  // the bottom, under the last line of a name that wraps.
  return (
    <>
      <View style={styles.photos}>
        {(hasPhotos ? photos : ['']).map((photo, index) => (
          <PosterPicture
            // biome-ignore lint/suspicious/noArrayIndexKey: the same photo may stand there twice
            key={index}
            address={photo}
            {...tile}
            onEnd={onPicture}
          />
        ))}
      </View>
      {hasPhotos && (
        <PosterPicture
          address={contentUrl('orv-app/univ/major-bg-share-logo.png')}
          width={77}
          height={19}
          onEnd={onPicture}
          style={styles.logo}
        />
      )}
      <View style={styles.middle}>
        <View style={styles.title}>
          <PosterPicture
            address={contentUrl('orv-app/univ/bg-major-yellow.png')}
            width={260}
            height={30}
            onEnd={onPicture}
            style={styles.band}
          />
          <Text style={styles.name}>{name}</Text>
        </View>
      </View>
      <DateBlock time={time} isOnPhoto={hasPhotos} />
    </>
  );
}

/**
 * Shows the date in the device's own time zone. The strip is filled with the colour of the other
 * text and its time takes the opposite one, so swapping the pair keeps both readable. Months count
 * from 0, hence the 1 added. The hour runs to 23 and still gets its suffix: five past three in the
 * afternoon reads "15:05 pm".
 */
function DateBlock({ time, isOnPhoto }: { time: number; isOnPhoto: boolean }) {
  const date = new Date(time);
  const [ink, paper] = isOnPhoto ? [colors.white, colors.title] : [colors.title, colors.white];
  return (
    <View style={[styles.date, isOnPhoto ? styles.dateOnPhoto : styles.dateAlone]}>
      <Text style={[styles.month, { color: ink }]}>{date.getMonth() + 1}</Text>
      <Text style={[styles.year, { color: ink }]}>{date.getFullYear()}</Text>
      <Text style={[styles.day, { color: ink }]}>{date.getDate()}</Text>
      <View style={[styles.strip, { backgroundColor: ink }]}>
        <Text style={[styles.time, { color: paper }]}>
          {formatDate('HH:mm', date)} {date.getHours() < 12 ? 'am' : 'pm'}
        </Text>
      </View>
    </View>
  );
}

/**
 * The lines of the date add up to 4 + 28 + 16 + 30 + 10 = 88 of its fixed height of 98, so larger
 * type soon runs out of the block.
 */
const styles = StyleSheet.create({
  photos: { flexDirection: 'row', flexWrap: 'wrap' },
  logo: { position: 'absolute', top: 10, left: 10 },
  middle: { ...StyleSheet.absoluteFill, justifyContent: 'center', alignItems: 'center' },
  title: { width: 260 },
  band: { position: 'absolute', bottom: 0 },
  name: {
    fontSize: 32,
    lineHeight: 42,
    fontWeight: '800',
    textAlign: 'center',
    color: colors.white,
    textShadowColor: '#000000B3',
    textShadowOffset: { width: 1, height: 2 },
    textShadowRadius: 4,
  },
  date: { position: 'absolute', width: 52, height: 98, alignItems: 'center' },
  dateOnPhoto: { top: 5, right: 5, borderRadius: radii.s, backgroundColor: '#00000066' },
  dateAlone: { top: 10, right: 10 },
  month: { marginTop: 4, fontSize: 24, lineHeight: 28, fontWeight: '700' },
  year: { fontSize: 12, lineHeight: 16 },
  day: { fontSize: 24, lineHeight: 30, fontWeight: '700' },
  strip: { width: 40, height: 10, justifyContent: 'center', alignItems: 'center' },
  time: { fontSize: 8, lineHeight: 10, fontWeight: '600' },
});
