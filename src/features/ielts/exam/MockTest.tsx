/*
 * Shows what a student reads before a mock exam and leads on to the exam or to past ones. The
 * texts are constants, so the page passes no loading status and its body is there from the first
 * render. The unread messages are requested when the screen mounts, apart from anything drawn
 * here. Both buttons go through `openSignedIn` and stand outside the scroll view, so they stay in
 * reach however long the text is.
 */
import { useEffect } from 'react';
import { ScrollView, View } from 'react-native';
import { PageNames } from '#/api/analytics';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { useVisit } from '#/ui/page/useVisit';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { logClick } from '../clickLog';
import { Art, Backdrop } from '../page/Art';
import { IeltsPage } from '../page/IeltsPage';
import { openSignedIn } from '../page/openSignedIn';
import { PillButton } from '../page/PillButton';
import { UnreadCount } from '../page/UnreadCount';
import { EXAM_SHARE, EXAM_TITLE } from './examPage';

/**
 * Pairs of heading and description, drawn in this order. The heading also serves as the React key,
 * so no two may be alike.
 */
const PARTS = [
  ['Part1', '考生个人介绍，你需要回答考官的一些基础问题。'],
  ['Part2', '提供一个主题，你需要就该主题结合自身经历进行回答，并发表一些个人的看法。'],
  ['Part3', '针对第二部分提供的主题，考官讲会提出更深入的问题，并与你进行对话。'],
];

/**
 * One string in one text element: the three points run on after each other and wrap with the
 * width, as there are no line breaks between them.
 */
const TIPS =
  '1、考试时间将持续15分钟左右，尽量不要退出小程序或切换App，可能会造成数据丢失； 2、建议在安静的环境下开始考试； 3、请准备一张白纸、一支笔（Part2可能会使用）。';

/** What a student should know before a mock exam. */
export function MockTest() {
  useVisit(PageNames.MockTest);
  // `void` drops what the call returns. Without it the arrow function would hand that to React,
  // which takes an effect's return value for a cleanup function. The empty list limits the request
  // to the mount, so later renders don't repeat it.
  useEffect(() => void stores.userStore.getMockUnreadMessage(), []);

  return (
    <IeltsPage
      title={EXAM_TITLE}
      pageInfo={{ page: PageNames.MockTest }}
      share={{ ...EXAM_SHARE, onPress: () => logClick('exam_ready', 'share') }}
    >
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.greeting}>
          <Art name="speak-header-icon.png" size={56} />
          <View style={styles.bubble}>
            <Text style={styles.welcome}>欢迎来到雅思口语模拟考试～</Text>
          </View>
        </View>
        <View style={styles.card}>
          <Backdrop name="card_bg.png" />
          <Text style={styles.heading}>考试分为三个环节～</Text>
          {PARTS.map(([name, text]) => (
            <View key={name}>
              <View style={styles.underline} />
              <Text style={styles.part}>{name}</Text>
              <Text style={styles.text}>{text}</Text>
            </View>
          ))}
        </View>
        <View>
          <Text style={styles.part}>温馨提示</Text>
          <Text style={styles.tips}>{TIPS}</Text>
        </View>
      </ScrollView>
      <View style={styles.buttons}>
        <PillButton title="开始模考" onPress={() => openSignedIn('mockstart')} />
        <PillButton title="模考记录" isOutlined onPress={() => openSignedIn('mockrecord')}>
          <UnreadCount of="mockExamUnreadCount" />
        </PillButton>
      </View>
      <BottomSafeSpacer backgroundColor="transparent" />
    </IeltsPage>
  );
}

/**
 * The underline is absolute and takes no room. It runs from 14 to 14 + 7 = 21, the lower third of
 * the 21 high line of `part`, and comes before the heading so that the words lie over it. A change
 * of that line height has to move it too.
 */
const styles = createAdaptiveStyleSheet({
  content: { paddingHorizontal: 20, paddingVertical: 12, gap: 16 },
  greeting: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  bubble: {
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderRadius: 20,
    borderBottomLeftRadius: 4,
    backgroundColor: colors.white,
  },
  welcome: { fontSize: 15, lineHeight: 21, fontWeight: '500', color: colors.title },
  card: { padding: 20, gap: 16 },
  heading: { fontSize: 18, lineHeight: 25, fontWeight: '700', color: colors.title },
  underline: {
    position: 'absolute',
    top: 14,
    width: 42,
    height: 7,
    borderRadius: 4,
    backgroundColor: '#C5D3FF',
  },
  part: { marginBottom: 6, fontSize: 15, lineHeight: 21, fontWeight: '700', color: colors.title },
  text: { fontSize: 14, lineHeight: 22, color: colors.text },
  tips: { fontSize: 12, lineHeight: 20, color: colors.faint },
  buttons: { paddingHorizontal: 20, paddingTop: 8, paddingBottom: 20, gap: 12 },
});
