import { type ReactNode, useRef, useState } from 'react';
import {
  type HostInstance,
  type LayoutRectangle,
  PixelRatio,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { captureView } from '#/core/device/captureView';
import { HEIGHT, HEIGHT_NAVBAR, HEIGHT_STATUSBAR, IS_IOS, WIDTH } from '#/core/device/layout';
import { saveImageToAlbum } from '#/core/native/saveImageToAlbum';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { Layer } from '#/ui/layers/Layer';
import { useModalLock } from '#/ui/layers/useModalLock';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { PendingContext, PendingPictures } from './pendingPictures';
import type { Report } from './useReport';

type Props = {
  report: Report;
  /** The picture's colour. */
  ground: string;
  quality?: number;
  /** The picture may be wider than the preview, and is then moved sideways. */
  isWide?: boolean;
  /** The whole picture, down to its `CodeBand`. */
  children: ReactNode;
};

const PREVIEW_WIDTH = WIDTH - 40;
/** The album's question for access can't come up while the preview is still on its way out. */
const CLOSING = IS_IOS ? 400 : 100;
/** In pixels. Of a view that is a little taller iPhones take a blank picture, and report a success. */
const TALLEST = 8_000;

/** The size at which a picture is taken, if not its own. */
function reducedSize({ width, height }: LayoutRectangle) {
  const scale = TALLEST / PixelRatio.get() / height;
  return IS_IOS && scale < 1 ? { width: width * scale, height: height * scale } : {};
}

function Sheet({ report, ground, quality = 0.8, isWide = false, children }: Props) {
  const picture = useRef<HostInstance>(null);
  const layout = useRef<LayoutRectangle>({ x: 0, y: 0, width: 0, height: 0 });
  const [pending] = useState(() => new PendingPictures());

  const { submit: saveToLocal, isSending } = useSubmit(async () => {
    await pending.whenShown();
    if (!picture.current) return;
    const size = reducedSize(layout.current);
    const file = await captureView(picture, { format: 'jpg', quality, ...size });
    if (!file) return toast.error('保存失败,请重试');
    report.close();
    report.record(ClickTypes.SaveImage);
    await clock.sleep(CLOSING);
    await saveImageToAlbum(file);
  });

  const content = (
    <View
      ref={picture}
      collapsable={false}
      onLayout={({ nativeEvent }) => {
        layout.current = nativeEvent.layout;
      }}
      style={[styles.picture, { backgroundColor: ground }]}
    >
      <PendingContext value={pending}>{children}</PendingContext>
    </View>
  );
  return (
    <View style={styles.sheet}>
      <ScrollView
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        style={[styles.scroller, { backgroundColor: ground }]}
      >
        {isWide ? (
          <ScrollView horizontal bounces={false} showsHorizontalScrollIndicator={false}>
            {content}
          </ScrollView>
        ) : (
          content
        )}
      </ScrollView>
      <View style={styles.bar}>
        <Touchable
          onPress={() => void saveToLocal()}
          style={[styles.save, isSending && styles.busy]}
        >
          <Text style={styles.label}>保存至相册</Text>
        </Touchable>
      </View>
    </View>
  );
}

/** Shows a report before it is saved to the album as one tall picture. */
export function ReportPreview(props: Props) {
  const { isOpen, close } = props.report;
  useModalLock('report-preview', isOpen);
  return (
    <Layer isOpen={isOpen} onBackdrop={close} onBack={close}>
      <Sheet {...props} />
    </Layer>
  );
}

const styles = StyleSheet.create({
  sheet: {
    width: PREVIEW_WIDTH,
    maxHeight: HEIGHT - HEIGHT_STATUSBAR - HEIGHT_NAVBAR - 80 + 68,
    marginTop: HEIGHT_STATUSBAR / 2,
    overflow: 'hidden',
    borderRadius: radii.l,
  },
  scroller: { flexGrow: 0 },
  picture: { minWidth: PREVIEW_WIDTH },
  bar: {
    height: 68,
    padding: 12,
    backgroundColor: colors.white,
    boxShadow: '0 -2px 8px #0000001A',
  },
  save: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: radii.s,
    backgroundColor: colors.brand,
  },
  busy: { opacity: 0.7 },
  label: { fontSize: 18, lineHeight: 25, color: colors.white },
});
