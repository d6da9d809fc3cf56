/*
 * Shows the entries of one type on the selected day in a sheet that rises into view. The list is
 * drawn from a local copy of the layer's value, so a follow can be marked there at once while
 * `update` tells the caller of the change. `useFollowFlow` supplies both the press handler of the
 * rows and the dialog, which is rendered beside the sheet's layer. At most one school or company
 * is unfolded at a time.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { HEIGHT_STATUSBAR } from '#/core/device/layout';
import { IS_IOS } from '#/core/device/platform';
import { clock } from '#/core/time/clock';
import { newRouteTo } from '#/navigation/newRouteTo';
import { X } from '#/ui/icons';
import { Layer } from '#/ui/layers/Layer';
import type { LayerControl } from '#/ui/layers/useLayer';
import { useModalLock } from '#/ui/layers/useModalLock';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { CalendarPicture } from '../CalendarPicture';
import { From, LEFT, type LogEntry } from '../calendarLog';
import { type CalendarEventType, COMPETITION } from '../records';
import { EventEntry } from './EventEntry';
import { type EventList, tintOf, typeName, withFollow } from './entries';
import { useFollowFlow } from './useFollowFlow';

/** An iPhone shows no login while a sheet is still on its way out. */
const SHEET_GONE = 600;

type Props = {
  /** Each opening brings a new value. */
  layer: LayerControl & { value: EventList | undefined };
  options: readonly CalendarEventType[];
  /** The selected day. */
  current: string;
  addLog: (entry: LogEntry) => void;
  /** A follow has changed. */
  update: () => void;
};

/** The sheet works on a copy: reloads of the cards leave it alone. */
const copyOf = (source?: EventList) => ({
  source,
  entries: source?.entries ?? [],
  unfolded: source?.entries.length === 1 ? 0 : -1,
});

export function ViewAllModal({ layer, options, current, addLog, update }: Props) {
  useModalLock('view-all-events', layer.isOpen);
  const [copy, setCopy] = useState(copyOf(layer.value));
  // Setting state while rendering makes React start over with the new copy before anything is
  // painted, so the previous list does not flash up. The comparison ends the loop, as it fails
  // once the copy comes from the current value. It goes by identity: the same object again would
  // keep the old copy and its fold.
  if (copy.source !== layer.value) setCopy(copyOf(layer.value));
  const type = layer.value?.type ?? 0;
  const { ground, title } = tintOf(type);

  const follow = useFollowFlow(options, {
    addLog,
    logsFirst: false,
    // A guest's sheet is closed directly, without the `LEFT` record that `close` adds. On iOS the
    // login then waits for the 600 ms of `SHEET_GONE`.
    onGuest: () => {
      layer.close();
      if (IS_IOS) clock.after(SHEET_GONE, () => newRouteTo('login'));
      else newRouteTo('login');
    },
    // The answer may come after a list of another type was opened, so the copy changes only if its
    // type still matches. The updater reads the newest copy, not the one from the time of the
    // press. `update` runs in either case, because the follow itself has changed.
    onChange: (changed, id, isFollowed) => {
      setCopy((now) =>
        now.source?.type === changed
          ? { ...now, entries: withFollow(now.entries, id, isFollowed) }
          : now,
      );
      update();
    },
  });
  // The backdrop, the back action and the X all come through here, so each of them leaves a
  // record.
  const close = () => {
    addLog({ from: From.viewAllSheet, ...LEFT, event_type: type });
    layer.close();
  };
  // An index of -1 means that nothing is unfolded. With row 0 open, pressing row 2 sets 2 and so
  // folds row 0; pressing row 2 again sets -1. A list with a single entry starts at 0, already
  // open.
  const foldOf = (index: number) => ({
    isUnfolded: index === copy.unfolded,
    toggle: () => setCopy({ ...copy, unfolded: index === copy.unfolded ? -1 : index }),
  });

  return (
    <>
      <Layer isOpen={layer.isOpen} motion="rise" onBackdrop={close} onBack={close}>
        <View style={[styles.sheet, { backgroundColor: ground }]}>
          <CalendarPicture name={`type${type}`} width={64} style={styles.picture} />
          <View style={styles.header}>
            <Text numberOfLines={1} style={[styles.title, { color: title }]}>
              {`${typeName(options, type)}（${current.replaceAll('-', '.')}）`}
            </Text>
            <Touchable aria-label="关闭" onPress={close} style={styles.close}>
              <X size={22} color={colors.text} />
            </Touchable>
          </View>
          <FlatList
            data={copy.entries}
            initialNumToRender={12}
            renderItem={({ item, index }) => (
              <EventEntry type={type} entry={item} onFollow={follow.toggle} fold={foldOf(index)} />
            )}
            style={[styles.list, type === COMPETITION && styles.panel]}
            contentContainerStyle={type !== COMPETITION && styles.blocks}
          />
          <BottomSafeSpacer backgroundColor="transparent" />
        </View>
      </Layer>
      {follow.dialog}
    </>
  );
}

/**
 * The top margin keeps the sheet at least 24 below the status bar, however long the list is.
 */
const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    marginTop: HEIGHT_STATUSBAR + 24,
    overflow: 'hidden',
    borderTopLeftRadius: radii.l,
    borderTopRightRadius: radii.l,
  },
  picture: { position: 'absolute', top: 4, right: 52 },
  header: { flexDirection: 'row', alignItems: 'center', height: 56, paddingLeft: 16 },
  title: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: '600' },
  close: { padding: 16 },
  list: { flexGrow: 0, height: 600, marginHorizontal: 12 },
  panel: { marginBottom: 12, borderRadius: radii.m, backgroundColor: colors.white },
  blocks: { gap: 8, paddingBottom: 12 },
});
