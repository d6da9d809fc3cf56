/*
 * A floating button opens a full-screen panel with one tab for each entry of lists. Choosing a tab
 * empties the panel, runs that entry's loader and turns the result round, so that the newest row
 * stands on top. Tapping a row opens its detail; title and detail go through readable before they
 * are drawn. The rows are a snapshot that nothing refreshes until a tab is tapped again.
 */
import { useEffect, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { HEIGHT_NAVBAR, HEIGHT_STATUSBAR } from '#/core/device/layout';
import { latestOnly } from '#/core/time/latestOnly';
import { HeaderButton } from '#/ui/header/HeaderButton';
import { X } from '#/ui/icons';
import { useBackPress } from '#/ui/layers/useBackPress';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { type ListName, lists, type Row } from './lists';
import { readable } from './readable';

/**
 * Object.keys keeps the order in which lists is written, so that is also the order of the tabs.
 */
const NAMES = Object.keys(lists) as ListName[];
/** More would take the phone seconds to draw. */
const LONGEST_DETAIL = 20_000;

/** A button over the app that opens what it has sent, stored, written and shown. */
export function Tools() {
  const [isOpen, setOpen] = useState(false);
  // The panel is mounted only while open, so closing it drops the rows and the chosen tab.
  if (isOpen) return <Panel onClose={() => setOpen(false)} />;
  return (
    <Touchable aria-label="开发者工具" style={styles.opener} onPress={() => setOpen(true)}>
      <Text style={styles.openerText}>调试</Text>
    </Touchable>
  );
}

function Panel({ onClose }: { onClose: () => void }) {
  const [name, setName] = useState<ListName>('请求');
  const [rows, setRows] = useState<Row[]>([]);
  // Made in the state's initialiser, one wrapper serves all taps; a new one at each render would
  // know nothing of the loads begun before it.
  const [load] = useState(() => latestOnly(async (next: ListName) => lists[next]()));

  /** A second tap on the chosen tab brings what has come since. */
  const show = async (next: ListName) => {
    setName(next);
    // Without this the former tab's rows would stand under the new tab's name while the next ones
    // load.
    setRows([]);
    const loaded = await load(next);
    // reverse changes the array in place, which touches nothing else, as each loader builds a new
    // array per call.
    if (loaded) setRows(loaded.reverse());
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: at the opening alone
  useEffect(() => void show(name), []);
  useBackPress(() => {
    onClose();
    return true;
  });

  // The list's key is the tab, so another tab starts a new list from the top. Row keys count from
  // the oldest: three rows get 3, 2, 1, and a fourth in front of them gets 4.
  return (
    <View role="dialog" aria-label="开发者工具" style={styles.panel}>
      <View style={styles.header}>
        {NAMES.map((tab) => (
          <HeaderButton key={tab} label={tab} onPress={() => void show(tab)} style={styles.tab}>
            <Text style={[styles.tabText, tab === name && styles.chosen]}>{tab}</Text>
          </HeaderButton>
        ))}
        <HeaderButton label="关闭" onPress={onClose} style={styles.tab}>
          <X size={22} color={colors.text} />
        </HeaderButton>
      </View>
      <FlatList
        key={name}
        data={rows}
        initialNumToRender={40}
        keyExtractor={(_, index) => String(rows.length - index)}
        renderItem={({ item }) => <RowView {...item} />}
        ListEmptyComponent={<Text style={styles.empty}>暂无记录</Text>}
      />
    </View>
  );
}

/**
 * The detail is turned into text only while the row is open. The cut to LONGEST_DETAIL comes after
 * readable, so a token that crosses the limit is replaced whole before anything is cut off.
 */
function RowView({ title, note, isBad, detail }: Row) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View style={styles.row}>
      <Touchable aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} style={styles.rowHead}>
        <Text numberOfLines={2} style={[styles.title, isBad && { color: colors.danger }]}>
          {readable(title)}
        </Text>
        <Text style={styles.note}>{note}</Text>
      </Touchable>
      {isOpen && (
        <Text selectable style={styles.detail}>
          {readable(detail).slice(0, LONGEST_DETAIL)}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  opener: {
    position: 'absolute',
    left: 0,
    top: '60%',
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderTopRightRadius: radii.m,
    borderBottomRightRadius: radii.m,
    backgroundColor: '#262626B3',
  },
  openerText: { fontSize: 12, lineHeight: 16, color: colors.white },
  panel: {
    ...StyleSheet.absoluteFill,
    paddingTop: HEIGHT_STATUSBAR,
    backgroundColor: colors.white,
  },
  header: {
    flexDirection: 'row',
    height: HEIGHT_NAVBAR,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  tab: { flex: 1 },
  tabText: { fontSize: 14, color: colors.text },
  chosen: { fontWeight: '600', color: colors.brand },
  row: { borderBottomWidth: 1, borderBottomColor: colors.line },
  rowHead: { paddingHorizontal: 14, paddingVertical: 9, gap: 2 },
  title: { fontSize: 13, lineHeight: 18, color: colors.title },
  note: { fontSize: 11, lineHeight: 15, color: colors.faint },
  detail: {
    padding: 14,
    fontSize: 11,
    lineHeight: 16,
    color: colors.text,
    backgroundColor: colors.page,
  },
  empty: { marginTop: 60, fontSize: 14, color: colors.faint, textAlign: 'center' },
});
