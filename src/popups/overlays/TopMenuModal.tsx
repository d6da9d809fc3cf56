/*
 * Drops a panel of quick entries from the top edge while the application store's showTopMenu is
 * set. Backdrop, back and the entries all close it through openTopMenu(false), and clicks are
 * recorded against the store's pageInfo. The scheduler's block is lifted later, in onHidden, so
 * that no other popup comes while the panel is still moving out.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { HEIGHT_STATUSBAR, PD_14, WIDTH } from '#/core/device/layout';
import { useAppStore } from '#/core/state/useStores';
import { recordPageClick } from '#/navigation/share/recordPageClick';
import { QuickEntries } from '#/ui/detail/QuickEntries';
import { SystemBar } from '#/ui/header/SystemBar';
import { Layer } from '#/ui/layers/Layer';
import { useLayerReport } from '#/ui/layers/useLayerReport';
import { colors, radii } from '#/ui/theme';
import { usePopupSchedulerStore } from '../usePopupSchedulerStore';

/** Jumps to the home tab and to the messages, from the more button of every header. */
export const TopMenuModal = observer(function TopMenuModal() {
  const appStore = useAppStore();
  const scheduler = usePopupSchedulerStore();
  const { showTopMenu, pageInfo } = appStore;
  useLayerReport('top_menu_view', showTopMenu);

  const close = () => appStore.openTopMenu(false);
  return (
    <Layer
      isOpen={showTopMenu}
      motion="drop"
      onBackdrop={close}
      onBack={close}
      onHidden={() => scheduler.setBlocked('modal:top-menu', false)}
    >
      <View style={styles.panel}>
        <SystemBar barStyle="dark-content" />
        <QuickEntries
          onClose={close}
          record={({ button_id }) => recordPageClick(pageInfo, button_id)}
        />
      </View>
    </Layer>
  );
});

/**
 * The panel begins at the very top of the screen, behind the status bar. The top padding keeps the
 * entries below the bar, whose dark content stands out on the white.
 */
const styles = StyleSheet.create({
  panel: {
    width: WIDTH,
    paddingTop: HEIGHT_STATUSBAR,
    paddingHorizontal: PD_14,
    paddingBottom: PD_14,
    borderBottomLeftRadius: radii.l,
    borderBottomRightRadius: radii.l,
    backgroundColor: colors.white,
  },
});
