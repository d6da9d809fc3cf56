import { StyleSheet } from 'react-native';
import { adaptFontSize, BaseStyle } from '#/core/device/layout';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { colors, radii } from '#/ui/theme';
import type { BtMentor } from '../records';
import { ContactIcon } from './ContactIcon';

type Props = {
  item: BtMentor;
  onPress: () => void;
  /** With it the card has a contact icon. */
  contact?: () => void;
  /** For a white section. */
  isGrey?: boolean;
};

export function MentorItem({ item, onPress, contact, isGrey = false }: Props) {
  const height = isGrey ? 109 : 103;
  return (
    <Touchable
      role="link"
      accessible={!contact}
      activeOpacity={0.8}
      onPress={onPress}
      style={[styles.card, { height }, isGrey && styles.grey]}
    >
      <SizedPicture source={item.pic_mentor} width={81} height={height} />
      <PlainView style={styles.lines}>
        <PlainView style={BaseStyle.row}>
          <PlainText numberOfLines={1} style={styles.name}>
            {item.name_mentor}
          </PlainText>
          {contact && <ContactIcon onPress={contact} />}
        </PlainView>
        <Line icon="desc" lines={2} text={item.background_mentor?.join('\n')} />
        <Line icon="major" lines={1} text={`研究方向：${item.research_mentor ?? ''}`} />
      </PlainView>
    </Touchable>
  );
}

const Line = ({ icon, lines, text }: { icon: string; lines: number; text?: string }) =>
  text ? (
    <PlainView style={styles.line}>
      <SizedPicture source={`assets/bt_mentor_icon_${icon}.png`} width={12} style={styles.icon} />
      <PlainText numberOfLines={lines} style={styles.text}>
        {text}
      </PlainText>
    </PlainView>
  ) : null;

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    borderRadius: radii.m,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  grey: { backgroundColor: colors.page },
  lines: { flex: 1, justifyContent: 'center', gap: 4, paddingHorizontal: 12 },
  name: {
    flex: 1,
    fontSize: adaptFontSize(14),
    lineHeight: 22,
    fontWeight: '600',
    color: colors.title,
  },
  line: { flexDirection: 'row', gap: 5 },
  icon: { marginTop: 3 },
  text: { flex: 1, fontSize: adaptFontSize(11), lineHeight: 18, color: colors.text },
});
