import { StyleSheet, View } from 'react-native';
import type { AdviserProfile } from '#/cards/records';
import { WIDTH } from '#/core/layout';
import { FooterBar } from '#/ui/detail/FooterBar';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { Avatar } from '../Avatar';
import { itemStyles } from './itemStyles';
import { gradeOf } from './profileTexts';

type Props = { profile: AdviserProfile; onPress: (isPortrait: boolean) => void };

export const ContactBar = ({ profile, onPress }: Props) => (
  <FooterBar>
    <Touchable onPress={() => onPress(true)} style={styles.person}>
      <Avatar uri={profile.ava} size={38} />
      <View style={itemStyles.fill}>
        <Text numberOfLines={1} style={itemStyles.title}>
          {profile.name}
        </Text>
        <Text numberOfLines={1} style={itemStyles.note}>
          {gradeOf(profile)}
        </Text>
      </View>
    </Touchable>
    <Touchable onPress={() => onPress(false)} style={styles.button}>
      <Text style={styles.label}>
        {profile.position === '咨询顾问老师' ? '添加微信立即咨询' : '添加企业微信'}
      </Text>
      <Text style={styles.count}>{`已有${profile.talk_count ?? 0}位用户咨询`}</Text>
    </Touchable>
  </FooterBar>
);

const styles = StyleSheet.create({
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  button: {
    alignItems: 'center',
    width: WIDTH * 0.45,
    paddingVertical: 6,
    borderRadius: radii.pill,
    backgroundColor: colors.brand,
  },
  label: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.white },
  count: { fontSize: 10, lineHeight: 14, color: colors.brandSoft },
});
