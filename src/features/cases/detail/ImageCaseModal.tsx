/*
 * Covers its parent with a dark picture viewer. The pictures and the starting index come from the
 * shared image store, and the back button and the viewer's own closing both end in the store's
 * closeCaseModal. Nothing here decides whether it is visible: the caller mounts it for as long as
 * it should show.
 */
import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { HEIGHT, HEIGHT_NAVBAR, HEIGHT_STATUSBAR, IS_IOS, PD_20 } from '#/core/device/layout';
import { useImageStore } from '#/popups/overlays/useImageStore';
import { FocusAwareStatusBar } from '#/ui/header/FocusAwareStatusBar';
import { HeaderButton } from '#/ui/header/HeaderButton';
import { ChevronLeft } from '#/ui/icons';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { PictureViewer } from '#/ui/pictures/PictureViewer';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

/** A case's offer in full size, with `children` at its foot. It is no layer, so that the login opens over it. */
export const ImageCaseModal = observer(function ImageCaseModal(props: { children: ReactNode }) {
  // The list is copied with slice() while rendering, so PictureViewer gets an array of its own and
  // not the store's.
  const { urlList, index, closeCaseModal } = useImageStore();

  return (
    <View role="dialog" aria-modal aria-label="Offer展示" style={styles.viewer}>
      <FocusAwareStatusBar barStyle="light-content" />
      <View style={styles.header}>
        <Text style={styles.title}>Offer展示</Text>
        <HeaderButton label="返回" onPress={closeCaseModal} style={styles.back}>
          <ChevronLeft size={30} color={colors.white} />
        </HeaderButton>
      </View>
      <View style={styles.area}>
        <PictureViewer images={urlList.slice()} initialIndex={index} onClose={closeCaseModal} />
      </View>
      <View style={styles.foot}>
        {props.children}
        {IS_IOS && <BottomSafeSpacer backgroundColor="transparent" />}
      </View>
    </View>
  );
});

/**
 * The header's top padding keeps the title and the back button below the status bar. The picture
 * area gives up four navbar heights: with a screen of 800 and a navbar of 44 it is 624 high. The
 * foot lies over whatever is beneath it, and box-none lets touches between its children pass
 * through, so that the picture can still be handled there.
 */
const styles = StyleSheet.create({
  viewer: { position: 'absolute', inset: 0, zIndex: 99, backgroundColor: colors.title },
  header: { paddingTop: HEIGHT_STATUSBAR, backgroundColor: 'black' },
  title: {
    fontSize: 18,
    lineHeight: HEIGHT_NAVBAR,
    fontWeight: '500',
    textAlign: 'center',
    color: colors.white,
  },
  back: { position: 'absolute', left: 0, bottom: 0, paddingHorizontal: PD_20 },
  area: { height: HEIGHT - 4 * HEIGHT_NAVBAR, paddingBottom: 20, overflow: 'hidden' },
  foot: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
});
