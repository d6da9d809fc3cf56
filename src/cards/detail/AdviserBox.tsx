/*
 * Draws a consultant with portrait, name and two slots that the caller fills, and beside them a
 * button for a chat. Both touchables end in the same `onConsult`, and its flag tells the caller
 * which one was used. The button depends on the user's info in the store; as an observer the box
 * draws itself again when that changes.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { useUserStore } from '#/core/state/useStores';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

/**
 * The box neither navigates nor records anything itself: both are left to `onConsult`.
 */
type Props = {
  adviser: { name?: string | null; ava?: string | null };
  portraitSize: number;
  /** After the name, and under it. */
  badge: ReactNode;
  note: ReactNode;
  /** True for a tap on the consultant, false for one on the button. */
  onConsult: (isPortrait: boolean) => void;
};

/** A consultant inside a section of a detail page, with the way to a talk. */
export const AdviserBox = observer(function AdviserBox({ adviser, onConsult, ...props }: Props) {
  // The button is a sibling of the touchable around portrait and texts, not its child, so a tap on
  // it can't also count as one on the portrait.
  return (
    <View style={styles.row}>
      <Touchable onPress={() => onConsult(true)} style={[styles.row, styles.rest]}>
        <SizedPicture source={adviser.ava} width={props.portraitSize} style={styles.portrait} />
        <View style={[styles.rest, styles.texts]}>
          <View style={styles.line}>
            <Text style={styles.name}>{adviser.name}</Text>
            {props.badge}
          </View>
          <View style={styles.line}>{props.note}</View>
        </View>
      </Touchable>
      {showsConsultEntries(useUserStore().info) && (
        <Touchable onPress={() => onConsult(false)} style={styles.button}>
          <SizedPicture source="orv-app/common/weixin3.png" width={15} />
          <Text style={styles.label}>微信沟通</Text>
        </Touchable>
      )}
    </View>
  );
});

/**
 * `rest` takes the free width and so pushes the button to the far edge. The name never shrinks; a
 * `line` that gets too long is cut off at its end, which hits the badge first.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  rest: { flex: 1 },
  portrait: { borderRadius: radii.pill, backgroundColor: colors.line },
  texts: { gap: 4 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5, overflow: 'hidden' },
  name: { flexShrink: 0, fontSize: 14, lineHeight: 20, fontWeight: '600', color: colors.title },
  button: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    height: 28,
    paddingHorizontal: 9,
    borderRadius: radii.pill,
    backgroundColor: '#DFEAFF',
  },
  label: { fontSize: 12, fontWeight: '600', color: colors.brand },
});
