import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { PD_20, WIDTH } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { jumpToMp } from '#/navigation/miniPrograms';
import { openTextLink } from '#/navigation/openTextLink';
import type { FooterRecord } from '#/ui/detail/footerRecord';
import { ChevronsDown } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { HtmlView } from '#/ui/text/HtmlView';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { ArticlePageMessage } from '../richText/ArticlePageMessage';
import { WebRender } from '../richText/WebRender';
import { picturesIn } from './articleRules';
import { linkTarget } from './linkTarget';
import type { WholeArticle } from './records';

type Props = {
  article: WholeArticle;
  isClipped: boolean;
  onLocked: () => void;
  record: FooterRecord;
};

function enlarge(images: string[], url: string) {
  const index = Math.max(0, images.indexOf(url));
  stores.imageStore.preview({ images: images.length > 0 ? images : [url], index });
}

/** The text of an article, from whichever editor; of a reserved one only its beginning. */
export function ArticleBody({ article, isClipped, onLocked, record }: Props) {
  const content = article.content ?? '';

  const aOnPress = (href: string) => {
    const { address, click, related_id } = linkTarget(href);
    if (click) record(click, { related_id });
    openTextLink(address);
  };
  const onMessage = (message: ArticlePageMessage) => {
    if (message.type === 'click' && message.href) aOnPress(message.href);
    if (message.type === 'openwx') {
      jumpToMp(`pages/webview/index?url=${encodeURIComponent(message.href)}`);
    }
    if (message.type === 'imageView') {
      const images = message.list.map(({ url }) => url);
      enlarge(images, message.url);
    }
  };

  return (
    <View style={[styles.body, isClipped && styles.clipped]}>
      {article.is_new === 1 ? (
        <WebRender content={content} onPress={onMessage} />
      ) : (
        <View style={styles.inset}>
          <HtmlView
            {...NATIVE_LOOK}
            html={content}
            onLink={aOnPress}
            renderImage={(uri, size) => (
              <Pressable
                role="button"
                aria-label="查看大图"
                onPress={() => enlarge(picturesIn(content), uri)}
                style={[styles.picture, size]}
              >
                <Image source={uri} contentFit="contain" style={StyleSheet.absoluteFill} />
              </Pressable>
            )}
          />
        </View>
      )}
      {isClipped && (
        <LinearGradient colors={FADE} locations={[0, 0.35]} style={styles.band}>
          <Touchable onPress={onLocked} style={styles.lock}>
            <Text style={styles.lockText}>本文是Orvane留学签约学员专享内容</Text>
            <ChevronsDown size={16} color={colors.brand} />
          </Touchable>
        </LinearGradient>
      )}
    </View>
  );
}

const FADE = ['#FFFFFF66', colors.white] as const;
const FLUSH = { marginTop: 0, marginBottom: 0 };
const LIST = { paddingLeft: 10, color: colors.link };

const NATIVE_LOOK = {
  width: WIDTH - 2 * PD_20,
  underlineColor: '#1daeff',
  baseStyle: { fontSize: 16, lineHeight: 24, color: '#333333' },
  tagsStyles: {
    a: { color: colors.link, textDecorationLine: 'underline', textDecorationColor: colors.link },
    blockquote: {
      marginTop: 5,
      marginBottom: 5,
      marginLeft: 0,
      marginRight: 0,
      paddingLeft: 10,
      borderLeftWidth: 3,
      borderLeftColor: colors.line,
      color: colors.faint,
    },
    p: { ...FLUSH, fontSize: 16, lineHeight: 24 },
    figure: { marginLeft: 0, marginRight: 0 },
    img: { objectFit: 'contain', alignSelf: 'center' },
    ol: LIST,
    ul: LIST,
    li: { paddingLeft: 10, fontSize: 17, lineHeight: 24 },
    strong: { fontWeight: 'bold' },
    h1: { ...FLUSH, fontSize: 20, lineHeight: 24, color: 'black' },
    h2: FLUSH,
    h3: FLUSH,
    h4: { ...FLUSH, fontSize: 16 },
    h5: FLUSH,
    h6: { ...FLUSH, fontSize: 14, lineHeight: 20 },
  },
  classesStyles: { h1: { fontSize: 20, lineHeight: 24 }, h6: { fontSize: 12 } },
} satisfies Partial<ComponentProps<typeof HtmlView>>;

const styles = StyleSheet.create({
  body: { marginHorizontal: -PD_20 },
  clipped: { height: 200, overflow: 'hidden' },
  inset: { marginHorizontal: PD_20 },
  picture: { marginTop: 7, marginBottom: 5 },
  band: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 60 },
  lock: { flex: 1, justifyContent: 'flex-end', alignItems: 'center', gap: 2 },
  lockText: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.brand },
});
