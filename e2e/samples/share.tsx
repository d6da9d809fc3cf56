/*
 * Puts the app-wide share entries, reached through appStore and pushStore, beside sheets that this
 * screen mounts itself and opens through refs. The screen's poster modal has one state, filled
 * either by a button with an empty url or by the share sheet with a picture. The composers and the
 * mini program card stay mounted whether or not a picture is shown; their buttons await
 * getImageUri on a handle and put the result into one common image.
 */
import { Image } from 'expo-image';
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { PageNames } from '#/api/analytics';
import { contentUrl } from '#/core/contentUrl';
import { stores } from '#/core/stores';
import type { ShareParams } from '#/navigation/share/ShareParams';
import { Page } from '#/ui/page/Page';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { MiniProgramShareBtn } from '#/ui/pictures/MiniProgramShareBtn';
import { MiniProgramShareCard } from '#/ui/pictures/MiniProgramShareCard';
import type { PictureHandle } from '#/ui/pictures/PictureHandle';
import { SharePictureComposer } from '#/ui/pictures/SharePictureComposer';
import { PosterModal, ShareModal } from '#/ui/share';
import type { ShareModalHandle } from '#/ui/share/ShareModal';
import { WebViewPosterSheet, type WebViewPosterSheetHandle } from '#/ui/share/WebViewPosterSheet';
import { WebViewShareSheet, type WebViewShareSheetHandle } from '#/ui/share/WebViewShareSheet';
import { Text } from '#/ui/text/Text';
import { Button } from './parts/Button';
import { Case } from './parts/Case';

/**
 * The poster parameters travel as a JSON string, not as an object. The article and the web page's
 * poster button use the same text.
 */
const POSTER_TEXTS = '{"title":"2026年留学申请时间表"}';
/**
 * The app-wide menu takes this whole. The screen's own sheet spreads it first and then sets
 * shareTypeArr, so its own list of types wins; the web page's poster takes only the link.
 */
const ARTICLE: ShareParams = {
  shareTitle: '2026年留学申请时间表',
  shareText: '从选校到签证，每个月该做什么',
  shareLink: 'https://example.com/文章/3',
  shareTypeArr: [10002, 2, 3, 7, 0, 1, 10001],
  shareCollectType: 7,
  shareCollectId: 3,
  sharePosterId: 1,
  sharePosterParams: POSTER_TEXTS,
};
const PHOTOS = ['图书馆', '草坪', '礼堂', '宿舍'].map((name) => ({
  file_url: contentUrl(`campus/300x400/${name}.png`),
}));
/**
 * A bare url, whereas each entry of PHOTOS is an object with file_url. The composer's images prop
 * is given both shapes.
 */
const OFFER = contentUrl('letter/300x400/录取通知书.png');

/**
 * Each key is at once a button label, a React key and the name under which the composer's handle
 * is kept, so lookup by label works. The entries cover four photos, three (slice(1) drops 图书馆), no
 * images prop at all, and one picture with type 'case'.
 */
const PICTURES = {
  四张照片: { name: '伦敦大学学院', images: PHOTOS },
  三张照片: { name: '计算机科学与人工智能理学硕士', images: PHOTOS.slice(1) },
  没有照片: { name: '伦敦大学学院' },
  案例: { name: '双非逆袭爱丁堡大学金融硕士', images: [OFFER], type: 'case' },
} as const;

/** Every way to share, and the pictures that are made for it. */
export function Sample() {
  const { appStore, pushStore } = stores;
  const sheet = useRef<ShareModalHandle>(null);
  const pageSheet = useRef<WebViewShareSheetHandle>(null);
  const pagePoster = useRef<WebViewPosterSheetHandle>(null);
  const card = useRef<PictureHandle>(null);
  // One ref holds the handles of all composers by their PICTURES key, because they are rendered in
  // a loop, where a useRef for each can't be called.
  const composers = useRef<Record<string, PictureHandle | null>>({});
  // Visible with an empty url is what the 等待海报 button sets. Closing changes only visible and keeps
  // the url.
  const [poster, setPoster] = useState({ visible: false, postImgUrl: '' });
  const [chosen, setChosen] = useState('');
  // null hides the image. A missing handle or a nullish result of getImageUri also ends as null,
  // so the former picture goes away instead of passing for the new one.
  const [picture, setPicture] = useState<string | null>(null);

  // Goes along with both appStore calls; f_related_id is the same 3 as shareCollectId in ARTICLE,
  // so change them together.
  const page = { page: PageNames.Article, f_related_id: 3 };
  const shareScreenshot = () =>
    appStore.openShareModal(contentUrl('campus/750x1624/截图.png'), undefined, page);

  return (
    <Page title="分享">
      <ScrollView>
        <Case name="GlobalShareModal">
          <View style={styles.row}>
            <Button label="文章" onPress={() => appStore.showShareMenu(ARTICLE, page)} />
            <Button label="截图" onPress={shareScreenshot} />
            <Button
              label="积分"
              onPress={() => {
                // The assignment is all this button does: no sheet is opened from here, and the
                // value is a string, not a number.
                pushStore.shareCore = '5';
              }}
            />
          </View>
        </Case>
        <Case name="ShareModal, PosterModal">
          <View style={styles.row}>
            <Button label="屏幕自己的面板" onPress={() => sheet.current?.open()} />
            <Button label="等待海报" onPress={() => setPoster({ visible: true, postImgUrl: '' })} />
          </View>
        </Case>
        <Case name="WebViewShareSheet, WebViewPosterSheet">
          <View style={styles.row}>
            <Button label="网页的面板" onPress={() => pageSheet.current?.show()} />
            <Button
              label="网页的海报"
              onPress={() => pagePoster.current?.show(1, POSTER_TEXTS, ARTICLE.shareLink)}
            />
            <Text aria-label="渠道">{chosen}</Text>
          </View>
        </Case>
        <Case name="SharePictureComposer, MiniProgramShareCard">
          <View style={styles.row}>
            {Object.keys(PICTURES).map((name) => (
              <Button
                key={name}
                label={name}
                onPress={async () =>
                  setPicture((await composers.current[name]?.getImageUri()) ?? null)
                }
              />
            ))}
            <Button
              label="小程序卡片"
              onPress={async () => setPicture((await card.current?.getImageUri()) ?? null)}
            />
          </View>
          {picture && (
            <Image
              accessibilityLabel="分享图片"
              source={picture}
              contentFit="contain"
              style={styles.picture}
            />
          )}
        </Case>
      </ScrollView>

      <ShareModal
        ref={sheet}
        shareOption={{ ...ARTICLE, shareTypeArr: [10002, 2, 3, 0, 1, 9, 6, 10001] }}
        openPosterModal={() =>
          setPoster({ visible: true, postImgUrl: contentUrl('poster/600x900/时间表.png') })
        }
      />
      <PosterModal {...poster} onClose={() => setPoster({ ...poster, visible: false })} />
      <WebViewShareSheet
        ref={pageSheet}
        collectType={7}
        share={(channel) => {
          // The state holds text, hence String(). This callback closes the sheet itself, through
          // the same ref that opened it.
          setChosen(String(channel));
          pageSheet.current?.close();
        }}
      />
      <WebViewPosterSheet ref={pagePoster} />
      {Object.entries(PICTURES).map(([name, content]) => (
        <SharePictureComposer
          key={name}
          ref={(handle) => {
            // React passes the handle on mount and null on unmount, and also null and then the
            // handle again on a rerender, since this arrow is new each time. That is why the map
            // allows null and the buttons use optional calls. The braces keep the assigned handle
            // from being returned to React.
            composers.current[name] = handle;
          }}
          {...content}
        />
      ))}
      <MiniProgramShareCard ref={card}>
        <CacheImage source={{ uri: contentUrl('campus/250x120/校园.png') }} style={styles.cover} />
        <Text style={styles.text}>伦敦大学学院</Text>
        <MiniProgramShareBtn text="一键查看院校动态" />
      </MiniProgramShareCard>
    </Page>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  picture: { height: 400, marginVertical: 10 },
  cover: { width: 250, height: 120 },
  text: { height: 57, padding: 14 },
});
