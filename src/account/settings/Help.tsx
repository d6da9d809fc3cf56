/*
 * Shows two fixed questions with their answers, and the way to customer service below them.
 * Nothing is loaded and no user is read, so the page works without a login. The links inside the
 * sentences either call the hotline or open the page for a new password.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { callHotline } from '#/core/device/callHotline';
import { MAJORUS_COLOR, PD_20 } from '#/core/device/layout';
import { config } from '#/core/settings/config';
import { RootNavigation } from '#/navigation/RootNavigation';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/** For students who can't log in. */
export function Help() {
  // The foot stands outside the `ScrollView`, so it stays in view while the answers scroll.
  return (
    <View style={styles.page}>
      <HeaderV2 hiddenRight />
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.title}>登录帮助</Text>
        <Question text="长时间接收不到验证码怎么办?">
          您可以拨打我们客服热线
          <Link onPress={callHotline}>{config.hotline}</Link>
          进行语音辅助登录。
        </Question>
        <Question text="我的账户登录密码忘记了怎么办?">
          您可以点击
          <Link onPress={() => RootNavigation.navigate('modifypasspage')}>找回密码</Link>
          ，验证身份后即可重新设置新的登录密码；您也可通过短信验证码登录账户。
        </Question>
      </ScrollView>
      <Text style={styles.foot}>
        没找到相关问题？点此
        <Link onPress={callHotline}>联系客服</Link>
      </Text>
      <BottomSafeSpacer />
    </View>
  );
}

/**
 * `children` land inside a single `Text`, so strings and `Link`s can be mixed and wrap as one
 * paragraph. JSX drops the line breaks around them, which leaves no gap beside a link.
 */
const Question = ({ text, children }: { text: string; children: ReactNode }) => (
  <View style={styles.block}>
    <View style={styles.line}>
      <Mark letter="问" isAnswer={false} />
      <Text style={[styles.text, styles.question]}>{text}</Text>
    </View>
    <View style={styles.line}>
      <Mark letter="答" isAnswer />
      <Text style={styles.text}>{children}</Text>
    </View>
  </View>
);

/**
 * The plain styles are those of a question; an answer lays its own colours over them, and the
 * later style wins.
 */
const Mark = ({ letter, isAnswer }: { letter: string; isAnswer: boolean }) => (
  <View style={[styles.mark, isAnswer && styles.answerMark]}>
    <Text style={[styles.letter, isAnswer && styles.answerLetter]}>{letter}</Text>
  </View>
);

/**
 * A `Text` rather than a `Pressable`, so that it flows and wraps within the sentence around it.
 */
const Link = ({ onPress, children }: { onPress: () => void; children: string }) => (
  <Text role="link" onPress={onPress} style={styles.link}>
    {children}
  </Text>
);

/**
 * The mark is centred on the first line of its text: 2 above and 20 of its own leave 2 below in a
 * line of 24. Changing one of these sizes means changing the others. `flex: 1` makes long text
 * wrap beside the mark.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { paddingHorizontal: PD_20, paddingBottom: 24 },
  title: { marginTop: 12, fontSize: 26, lineHeight: 36, fontWeight: '600', color: colors.title },
  block: { marginTop: 28, gap: 12 },
  line: { flexDirection: 'row', gap: 10 },
  mark: {
    width: 20,
    height: 20,
    marginTop: 2,
    borderRadius: 5,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.brand,
  },
  answerMark: { backgroundColor: colors.brandSoft },
  letter: { fontSize: 12, lineHeight: 17, fontWeight: '600', color: colors.white },
  answerLetter: { color: colors.brand },
  text: { flex: 1, fontSize: 15, lineHeight: 24, color: colors.text },
  question: { fontWeight: '500', color: colors.title },
  link: { color: MAJORUS_COLOR },
  foot: {
    paddingVertical: 20,
    fontSize: 14,
    lineHeight: 20,
    color: colors.faint,
    textAlign: 'center',
  },
});
