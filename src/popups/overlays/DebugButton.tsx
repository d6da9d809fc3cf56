/*
 * Draws a draggable bug button over the app. A press opens the debug page, and a long press
 * reports the state of touches and then has the app store clear global modals that may have got
 * stuck.
 */
import { StyleSheet } from 'react-native';
import { stores } from '#/core/state/stores';
import { reportTouchDiagnostics } from '#/core/touchDiagnostics';
import { newRouteTo } from '#/navigation/newRouteTo';
import { Bug } from '#/ui/icons';
import { Draggable } from '#/ui/scroll/Draggable';
import { colors } from '#/ui/theme';
import { stacking } from '../stacking';

function openDebugPage() {
  // The update pop-up is closed first, so that it isn't left over the debug page.
  stores.popupSchedulerStore.close('app-update');
  newRouteTo('debugpage');
}

/** For a screen that no longer answers to touches. */
function recover() {
  // Reported before recovering, so that the report tells of the stuck screen.
  reportTouchDiagnostics('debug_button_press', {
    source: 'initial_debug_button',
    debugButtonZIndex: 20,
  });
  stores.appStore.recoverTransientGlobalModals('debug_button_long_press');
}

/** Testers reach the debug page with it from everywhere. */
export const DebugButton = () => (
  <Draggable
    label="调试"
    positionStyle={{ zIndex: stacking.debugButton }}
    style={styles.disc}
    onPress={openDebugPage}
    onLongPress={recover}
  >
    <Bug size={24} color="black" />
  </Draggable>
);

/**
 * A radius of 23 is just over half of 45, which rounds the square into a disc.
 */
const styles = StyleSheet.create({
  disc: {
    width: 45,
    height: 45,
    borderRadius: 23,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.white,
    boxShadow: '0 2px 8px #00000026',
  },
});
