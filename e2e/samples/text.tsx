/*
 * Lays out the text components in their variants: MutiRowText with different line limits and
 * button styles, MeasuredText, and HtmlView with its own tag styles. What the components report
 * through callbacks, the measured lines and the pressed link, is kept in state and printed in
 * labelled texts below them. One button swaps the text of the first sample, and another leaves for
 * the login route.
 */
import { useState } from 'react';
import { Image, ScrollView, View } from 'react-native';
import { contentUrl } from '#/core/contentUrl';
import { adaptW, PD_14, WIDTH } from '#/core/layout';
import { newRouteTo } from '#/navigation/newRouteTo';
import { Page } from '#/ui/page/Page';
import { HtmlView } from '#/ui/text/HtmlView';
import { MeasuredText } from '#/ui/text/MeasuredText';
import { MutiRowText } from '#/ui/text/MutiRowText';
import { Text } from '#/ui/text/Text';
import { Button } from './parts/Button';
import { Case } from './parts/Case';

const SHORT = '学校位于城市中心，交通方便，共有四个学院。';
/**
 * Begins with SHORT, so swapping the two keeps the first sentence and changes only what follows
 * it.
 */
const LONG = `${SHORT}商学院的课程由企业导师和教授共同授课，学生在第二学期完成一个真实的咨询项目。申请者的本科专业不限，但需要有数学或统计课程的成绩，并附上课程说明和成绩单的原件。`;
/**
 * HtmlView's width, WIDTH - 2 * PD_14, subtracts this padding once for each side, so change the
 * two together.
 */
const WIDE = { paddingHorizontal: PD_14 };
/**
 * Without as const the position would widen to string, which a style prop doesn't accept.
 */
const OVER_END = { position: 'absolute', right: 0, bottom: 0 } as const;

/**
 * Holds a heading, bold and underlined text, a quote, a list, a picture and two kinds of link: the
 * relative article?id=12 and a full https address.
 */
const HTML = `<h4>申请要求</h4>
<p>本科成绩<strong>不低于 80 分</strong>，并有<span style="text-decoration: underline;">两门数学课</span>的成绩。</p>
<blockquote>成绩单需要由学校盖章。</blockquote>
<ul><li>个人陈述</li><li>两封<a href="article?id=12">推荐信</a></li></ul>
<p><img src="${contentUrl('campus/800x400/first.png')}"></p>
<p>更多信息见<a href="https://example.com/apply">学校网站</a>。</p>`;

/**
 * Keyed by tag name. Tags of HTML without an entry, such as strong and ul, get no style from here.
 */
const TAGS = {
  p: { marginVertical: 6 },
  h4: { fontSize: 16, marginVertical: 6 },
  a: { color: '#1890ff', textDecorationColor: '#1890ff' },
  blockquote: {
    borderLeftWidth: 3,
    borderLeftColor: '#D9DEE8',
    marginHorizontal: 0,
    paddingLeft: 10,
    color: '#7A7F8A',
  },
};

export function Sample() {
  // Only the first MutiRowText reads this; the one below it keeps SHORT. The button compares with
  // LONG, so each press swaps between exactly two values.
  const [text, setText] = useState(LONG);
  // Empty until MeasuredText calls onLines. Joining with ' / ' makes the line breaks readable as
  // plain text.
  const [lines, setLines] = useState<string[]>([]);
  // Holds the last value passed to onLink. The callback only stores it, so this screen doesn't
  // navigate on a link press.
  const [link, setLink] = useState('');

  return (
    <Page title="文字">
      <ScrollView>
        <Case name="MutiRowText: 两行, 放得下, 换文字">
          <View aria-label="两行">
            <MutiRowText viewStyle={WIDE} numberOfLines={2}>
              {text}
            </MutiRowText>
          </View>
          <MutiRowText viewStyle={WIDE} numberOfLines={2}>
            {SHORT}
          </MutiRowText>
          <Button label="换文字" onPress={() => setText(text === LONG ? SHORT : LONG)} />
          <Button label="打开登录" onPress={() => newRouteTo('login')} />
        </Case>
        <Case name="按钮在文字上, 只展开">
          <View style={WIDE}>
            <MutiRowText numberOfLines={3} btnStyle={OVER_END}>
              {LONG}
            </MutiRowText>
            <MutiRowText numberOfLines={3} btnStyle={OVER_END} onlyExpand>
              {LONG}
            </MutiRowText>
          </View>
        </Case>
        <Case name="图标, 文字和图标">
          <View style={[WIDE, { backgroundColor: '#31415F' }]}>
            <MutiRowText numberOfLines={2} btnType={1} textStyle={{ color: 'white' }}>
              {LONG}
            </MutiRowText>
          </View>
          <MutiRowText viewStyle={WIDE} numberOfLines={2} btnType={2}>
            {LONG}
          </MutiRowText>
        </Case>
        <Case name="MeasuredText">
          <View style={WIDE}>
            <MeasuredText numberOfLines={2} onLines={setLines} style={{ lineHeight: adaptW(22) }}>
              <Text style={{ fontSize: 18 }}>申请建议 </Text>
              {LONG}
            </MeasuredText>
            <Text aria-label="行">{lines.join(' / ')}</Text>
          </View>
        </Case>
        <Case name="HtmlView">
          <View style={WIDE}>
            <HtmlView
              html={HTML}
              width={WIDTH - 2 * PD_14}
              tagsStyles={TAGS}
              underlineColor="#1daeff"
              onLink={setLink}
              renderImage={(uri, size) => (
                <Image source={{ uri }} style={[size, { borderRadius: 8 }]} />
              )}
            />
            <Text aria-label="链接">{link}</Text>
          </View>
        </Case>
      </ScrollView>
    </Page>
  );
}
