/*
 * Shows a school's consultant in one line, with a tap on the person or on the button leading to a
 * consultation. Both taps go through actions.consult with the same adviser but a different place
 * name, so they can be told apart. The line is left out altogether for users who are not to see
 * consult entries.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import { useUserStore } from '#/core/state/useStores';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { BoothAdviser } from '../store/listKinds';
import type { ResultActions } from './useResultActions';

type Props = { adviser: BoothAdviser; actions: ResultActions; isRuled?: boolean };

/** Fewer successes than these make no impression. */
const WORTH_TELLING = 5;

/** The consultant for a school among the results. */
export const ConsultantStrip = observer(function ConsultantStrip({
  adviser,
  actions,
  isRuled,
}: Props) {
  // The hook is called within the condition but runs on every render, before any return. Keep
  // further hooks above this line, or their order would change when the strip is hidden.
  if (!showsConsultEntries(useUserStore().info)) return null;
  // A help_count that is missing or no number fails the comparison below and desc is shown
  // instead: 5 or '5' gives the sentence with the count, 4 gives desc. The avatar's address is
  // also the picture's key, so another address mounts a new picture.
  const { avatar, name, desc, help_count } = adviser;
  return (
    <View style={[styles.strip, isRuled && styles.ruled]}>
      <Touchable onPress={() => actions.consult('stripAvatar', adviser)} style={styles.person}>
        <CacheImage key={avatar} source={{ uri: avatar }} style={styles.avatar} />
        <Text style={styles.name}>{name}</Text>
        <View style={styles.divider} />
        <Text numberOfLines={1} style={styles.text}>
          {Number(help_count) >= WORTH_TELLING ? `已帮助${help_count}位同学拿到该校offer` : desc}
        </Text>
      </Touchable>
      <Touchable onPress={() => actions.consult('stripButton', adviser)} style={styles.button}>
        <Text style={styles.word}>去咨询</Text>
      </Touchable>
    </View>
  );
});

/**
 * The person's part stretches to the full 44 points, which makes the whole height tappable and not
 * just the 20-point picture.
 */
const styles = StyleSheet.create({
  strip: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  ruled: { borderBottomWidth: 1, borderColor: '#F1F0F5' },
  person: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: 6 },
  avatar: { width: 20, height: 20, borderRadius: 10 },
  name: { fontSize: 12, lineHeight: 17, fontWeight: '500', color: colors.title },
  divider: { width: 1, height: 10, backgroundColor: colors.line },
  text: { flex: 1, fontSize: 12, lineHeight: 17, color: colors.text },
  button: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: radii.pill,
    backgroundColor: colors.brandSoft,
  },
  word: { fontSize: 12, lineHeight: 17, color: colors.brand },
});
