/*
 * Draws the share sheet from the application store: showShare opens it, and shareModal decides
 * what lies over the channels, which is nothing for a link, a preview built for capture for an
 * image, or the bare picture for a poster. A chosen channel goes through choose, which hands links
 * and pictures back to the store or saves a picture to the album. Closing also goes through the
 * store, and only when the layer has left the screen do the report end and the scheduler's 'share'
 * block fall.
 */
import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { type HostInstance, StyleSheet } from 'react-native';
import { ClickTypes, PageNames } from '#/api/analytics';
import { captureView } from '#/core/device/captureView';
import { WIDTH } from '#/core/device/layout';
import { saveImageToAlbum } from '#/core/native/saveImageToAlbum';
import { useAppStore } from '#/core/state/useStores';
import { recordPageClick } from '#/navigation/share/recordPageClick';
import { ShareChannel } from '#/navigation/share/ShareParams';
import { Layer } from '#/ui/layers/Layer';
import { useLayerReport } from '#/ui/layers/useLayerReport';
import { AutoImage } from '#/ui/pictures/AutoImage';
import { ChannelPanel } from '#/ui/share/ChannelPanel';
import { PictureOverPanel } from '#/ui/share/PictureOverPanel';
import { usePushStore } from '../missions/usePushStore';
import { usePopupSchedulerStore } from '../usePopupSchedulerStore';
import { ScreenshotPreview } from './ScreenshotPreview';

const { savePicture, poster, wechat, moments, xiaohongshu, qq, weibo, copyLink } = ShareChannel;
const FOR_PICTURES = [savePicture, wechat, moments, xiaohongshu, qq, weibo] as const;
const FOR_LINKS = [savePicture, poster, wechat, moments, xiaohongshu, qq, weibo, copyLink] as const;

/** The share sheet of all screens: it shows what the application store wants to share, and asks it to. */
export const GlobalShareModal = observer(function GlobalShareModal() {
  const appStore = useAppStore();
  const pushStore = usePushStore();
  const scheduler = usePopupSchedulerStore();
  const { showShare, shareModal, shareImage, shareCodeImage, shareParams, pageInfo } = appStore;

  // It lies over the page until its way out has ended.
  const [isDrawn, setDrawn] = useState(showShare);
  // Setting state during render makes React render again at once with the new value. The isDrawn
  // check ends this after one extra pass.
  if (showShare && !isDrawn) setDrawn(true);
  useLayerReport('share_image_view', isDrawn, { requestedVisible: showShare, shareModal });

  const screenshot = useRef<HostInstance>(null);
  const close = () => appStore.onCloseShare(false);
  // Only a student's own way out is recorded as CloseShare. Saving and a picture that fails to
  // load use close directly.
  const closeByStudent = () => {
    recordPageClick(pageInfo, ClickTypes.CloseShare);
    close();
  };

  const choose = async (channel: number) => {
    if (shareModal === 'link') {
      void appStore.share(channel, shareParams);
      return;
    }
    // An image is captured from the preview, so its strip and code are part of what is sent. A
    // poster goes out as shareImage, unchanged.
    const picture = shareModal === 'image' ? await captureView(screenshot) : shareImage;
    // Without a picture the sheet stays open, and another choice can be made.
    if (!picture) return;
    if (channel !== savePicture) {
      void appStore.shareImg(channel, picture);
      return;
    }
    // Nothing waits for the album: the click is recorded and the sheet closes while the picture is
    // still being saved.
    void saveImageToAlbum(picture);
    recordPageClick(pageInfo, ClickTypes.SaveImage);
    close();
  };

  // These are only elements until one is picked by shareModal, so the screenshot ref is filled for
  // 'image' alone.
  const preview = {
    link: null,
    image: (
      <ScreenshotPreview
        ref={screenshot}
        screenshot={shareImage}
        code={shareCodeImage}
        onError={close}
      />
    ),
    poster: (
      <AutoImage
        key={shareImage}
        source={{ uri: shareImage }}
        width={0.7 * WIDTH + 2}
        onError={close}
        style={styles.poster}
      />
    ),
  };
  const hasAward =
    shareModal === 'link' &&
    pageInfo.page === PageNames.Article &&
    !pushStore.isDailyShareDoneToday;

  return (
    <Layer
      isOpen={showShare}
      motion="rise"
      onBackdrop={closeByStudent}
      onBack={closeByStudent}
      onHidden={() => {
        // Both wait for the end of the way out. Done in close, they would end the report and let
        // other popups in while the sheet still covers the page.
        setDrawn(false);
        scheduler.setBlocked('share', false);
      }}
    >
      <PictureOverPanel picture={shareImage ? preview[shareModal] : null}>
        <ChannelPanel
          order={shareModal === 'link' ? FOR_LINKS : FOR_PICTURES}
          offered={shareParams.shareTypeArr}
          title={shareModal === 'image' ? '把截图分享到' : '分享到'}
          closing="icon"
          isOneRow
          award={hasAward ? pushStore.shareCore : undefined}
          onChoose={choose}
          onClose={closeByStudent}
        />
      </PictureOverPanel>
    </Layer>
  );
});

const styles = StyleSheet.create({ poster: { marginVertical: 10 } });
