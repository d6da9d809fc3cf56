/*
 * Loads the album of one university and shows it as rows of tiles under chips that filter by
 * category. The answer is filtered to the items on show, and from these come both the rows of the
 * list and the photos that the full-screen viewer pages through. One playing state for the whole
 * list decides which video runs, so no two play at once. Scrolling keeps the reading position for
 * the screen's records.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageNames, usePostAnalysisData } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { optimizedImage } from '#/core/addresses/optimizedImage';
import { PD_14, WIDTH } from '#/core/device/layout';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { useLayer } from '#/ui/layers/useLayer';
import { uniqueKeys } from '#/ui/lists/uniqueKeys';
import { playClick } from '#/ui/media/playClick';
import { Page } from '#/ui/page/Page';
import { useAnswer } from '#/ui/page/useAnswer';
import { useLoadedRecords } from '#/ui/page/useLoadedRecords';
import { Picture } from '#/ui/pictures/Picture';
import { readingProgress } from '#/ui/scroll/readingProgress';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { AlbumVideo } from './AlbumVideo';
import { AlbumViewer } from './AlbumViewer';
import {
  type Album,
  albumRows,
  EVERYTHING,
  isPhoto,
  isSameCategory,
  isVideo,
  itemsIn,
  type Tile,
} from './albumRows';
import { Caption } from './Caption';

/**
 * Adds the route to the shared RouteParams, which lets ScreenProps check its name and params.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    photoalbum: { id?: string };
  }
}

/**
 * Two tiles and the gap of 12 in a row make WIDTH - 28; at a width of 390 that is 175 each and 362
 * in all. Change the tile, the gap and the list's side padding together.
 */
const TILE = { width: WIDTH / 2 - 20, height: 126 };

const loadAlbum = (univ_id: Id) => api.getSchoolAlbum<Album>({ univ_id });

/** The photos and videos of a university. */
export function PhotoAlbum({ route }: ScreenProps<'photoalbum'>) {
  const { id } = route.params;
  const analytics = usePostAnalysisData(PageNames.PhotoAlbum, id);
  const { postAnalyticsData, setCurrentRef } = analytics;
  const recordOpening = useLoadedRecords(analytics);
  const insets = useSafeAreaInsets();
  const isFocused = useIsFocused();

  const { status, data, reload } = useAnswer(id, loadAlbum);
  const [category, setCategory] = useState(EVERYTHING);
  // The index is a place among the items on show. It starts at 0, so a video that stands first
  // plays without a tap, at first without sound.
  const [playing, setPlaying] = useState({ index: 0, paused: false });
  const [muted, setMuted] = useState(true);
  const viewer = useLayer<number>();

  const shown = itemsIn(data?.list ?? [], category);
  // The same objects as in shown, which indexOf needs to find a tapped photo.
  const photos = shown.filter(isPhoto);
  const rows = albumRows(shown);
  // One key for each row, from its first item; keyExtractor reads them by the row's place.
  const keys = uniqueKeys(rows.map(([first]) => first?.item.id ?? ''));

  const drawTile = ({ item, index }: Tile) => {
    const isCurrent = index === playing.index;
    // A tap on the running video pauses it, a second resumes it, and a tap on another starts that
    // one: with index 2 running, tapping 5 gives index 5, not paused. Leaving the screen pauses
    // without touching the state, so coming back resumes.
    if (isVideo(item)) {
      return (
        <View key={index}>
          <AlbumVideo
            data={item}
            paused={!isCurrent || playing.paused || !isFocused}
            muted={muted}
            onPress={() => setPlaying({ index, paused: isCurrent && !playing.paused })}
            toggleMuted={() => setMuted(!muted)}
            onFullScreen={() => newRouteTo(item.file_url)}
            addLog={(record) => postAnalyticsData(playClick(record))}
          />
          {!isCurrent && <Caption text={item.tag_name} />}
        </View>
      );
    }
    // An item that is neither photo nor video leaves a blank of the tile's size, so its neighbour
    // keeps its column.
    if (!isPhoto(item)) return <View key={index} style={TILE} />;
    // The viewer counts photos alone: in photo, video, photo the last has index 2 here but opens
    // as 1.
    return (
      <Touchable key={index} activeOpacity={0.8} onPress={() => viewer.open(photos.indexOf(item))}>
        <Picture source={optimizedImage(item.file_url, TILE)} style={styles.photo} />
        <Caption text={item.tag_name} />
      </Touchable>
    );
  };

  const chips = (
    <View style={styles.chips}>
      {data?.types?.map((chip) => {
        const isChosen = isSameCategory(chip, category);
        // Type and source together name a chip; two chips may share either one.
        return (
          <Touchable
            key={`${chip.type} ${chip.source}`}
            aria-selected={isChosen}
            onPress={() => setCategory(chip)}
            style={[styles.chip, isChosen && styles.chosen]}
          >
            <Text style={[styles.label, isChosen && styles.chosenLabel]}>{chip.type_text}</Text>
          </Touchable>
        );
      })}
    </View>
  );

  return (
    <Page
      header={<HeaderV2 title="相册" pageInfo={{ page: PageNames.PhotoAlbum, f_related_id: id }} />}
      status={status}
      onRefresh={reload}
    >
      <FlatList
        data={rows}
        keyExtractor={(_, index) => keys[index] ?? ''}
        renderItem={({ item }) => <View style={styles.row}>{item.map(drawTile)}</View>}
        ListHeaderComponent={chips}
        windowSize={7}
        onLayout={recordOpening}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) =>
          setCurrentRef({
            scroll_top: contentOffset.y,
            content_height: contentSize.height,
            browse_progress: readingProgress(
              contentOffset.y,
              contentSize.height,
              layoutMeasurement.height,
            ),
          })
        }
        contentContainerStyle={{ paddingHorizontal: PD_14, paddingBottom: insets.bottom }}
      />
      <AlbumViewer layer={viewer} photos={photos} postAnalyticsData={postAnalyticsData} />
    </Page>
  );
}

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingVertical: 10 },
  chip: { paddingHorizontal: 14, borderRadius: radii.pill, backgroundColor: '#F4F5F7' },
  chosen: { backgroundColor: colors.brandSoft },
  label: { fontSize: 13, lineHeight: 30, color: colors.text },
  chosenLabel: { fontSize: 14, fontWeight: '700', color: colors.brand },
  row: { flexDirection: 'row', gap: 12, marginBottom: 12 },
  photo: { ...TILE, borderRadius: 5, backgroundColor: colors.page },
});
