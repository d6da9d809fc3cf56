/*
 * Fills the place of a history list without rows, with a picture, a text that names the kind and a
 * button. Both the click to record and the address to open come from the HistoryKind passed in, so
 * a new kind needs no change here.
 */
import { StyleSheet, View } from 'react-native';
import { PD_20 } from '#/core/device/layout';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { HistoryKind } from './historyKinds';

/** Nothing of a kind was looked at: the button leads to where it is found. */
export function Empty({ kind, post }: { kind: HistoryKind; post: PostRecord }) {
  // Posts the same button id as the kind's tab does, but without the module_name that the tab
  // adds.
  const goLook = () => {
    post({ button_id: kind.listClick });
    newRouteTo(kind.list);
  };
  return (
    <View style={styles.block}>
      <View style={styles.middle}>
        <SizedPicture source="harmony/empty_new.png" width={260} height={166.4} />
        <Text style={styles.title}>暂无浏览记录</Text>
        <Text style={styles.text}>{`近30天你还没有浏览过任何${kind.name}`}</Text>
      </View>
      <Touchable onPress={goLook} style={styles.button}>
        <Text style={styles.label}>去看看</Text>
      </Touchable>
    </View>
  );
}

/**
 * The middle takes all the free height, which centres the text and pushes the button to the
 * bottom.
 */
const styles = StyleSheet.create({
  block: { flex: 1, padding: PD_20 },
  middle: { flex: 1, justifyContent: 'center', alignItems: 'center', gap: 6 },
  title: { fontSize: 17, lineHeight: 24, fontWeight: '600', color: colors.title },
  text: { fontSize: 14, lineHeight: 20, color: colors.faint },
  button: { alignItems: 'center', borderRadius: radii.pill, backgroundColor: colors.brand },
  label: { fontSize: 16, lineHeight: 46, fontWeight: '500', color: colors.white },
});
