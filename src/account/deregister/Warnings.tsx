/*
 * Shows fixed content, with no props, state or presses: a heading with a farewell and two
 * pictures, then a card of numbered notices. The picture addresses are built by `contentUrl` from
 * paths. The card is drawn from `NOTICES`, so a change to that list is enough to change what it
 * says.
 */
import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

/**
 * The order here gives the numbers, counted from 1. The sentence itself is the key of its row, so
 * no two may be the same.
 */
const NOTICES = [
  '您仅可注销您本人申请的账号；',
  '注销后，账号下的全部会员权益将被清除，用户积分将被清空；',
  '注销后，无法找回或处理该账户下任何内容、信息，包括但不限于：身份信息、账号信息、头像、昵称、个人收藏等用户信息；',
  '账号一旦注销完成，将无法恢复；',
];

/** What is lost with the account. */
export const Warnings = () => (
  <>
    <View style={styles.top}>
      <View style={styles.texts}>
        <View style={styles.heading}>
          <Text style={styles.title}>账号注销 </Text>
          <CacheImage
            source={{ uri: contentUrl('orv-app/deregister/cry.png') }}
            style={styles.cry}
          />
        </View>
        <Text style={styles.text}>
          很遗憾，Orvane留学无法继续为您提供服务，感谢您一直以来的支持和陪伴。
        </Text>
      </View>
      <CacheImage
        source={{ uri: contentUrl('orv-app/deregister/alarm.png') }}
        style={styles.alarm}
      />
    </View>
    <View style={styles.card}>
      {NOTICES.map((notice, index) => (
        <View key={notice} style={styles.notice}>
          <View style={styles.number}>
            <Text style={styles.digit}>{index + 1}</Text>
          </View>
          <Text style={styles.noticeText}>{notice}</Text>
        </View>
      ))}
    </View>
  </>
);

/**
 * A notice has lines of 22 and its number a circle of 18, so a top margin of 2, half the
 * difference, centres the circle on the first line, also when the text wraps. The radius of 9 is
 * half the circle's side.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', gap: 16, marginTop: 16, paddingHorizontal: 5 },
  texts: { flex: 1 },
  heading: { flexDirection: 'row', alignItems: 'center' },
  title: { fontSize: 24, lineHeight: 33, fontWeight: '600', color: colors.title },
  cry: { width: 26, height: 26 },
  text: { marginTop: 10, fontSize: 14, lineHeight: 22, color: colors.text },
  alarm: { width: 72, height: 72 },
  card: {
    marginTop: 24,
    padding: 16,
    borderRadius: radii.l,
    gap: 16,
    backgroundColor: colors.white,
  },
  notice: { flexDirection: 'row', gap: 10 },
  number: {
    width: 18,
    height: 18,
    marginTop: 2,
    borderRadius: 9,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.brand,
  },
  digit: { fontSize: 12, lineHeight: 16, fontWeight: '600', color: colors.white },
  noticeText: { flex: 1, fontSize: 14, lineHeight: 22, color: colors.title },
});
