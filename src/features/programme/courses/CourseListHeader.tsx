/*
 * Lays the back, share and more buttons over the top of the screen, just under the status bar, and
 * leaves the middle free. It keeps no state: the actions and the badge flag come from the parent.
 * The buttons are positioned absolutely, so they need a parent that spans the screen and must be
 * rendered after the list to lie above it.
 */
import { StyleSheet, View } from 'react-native';
import { adaptW, HEIGHT_STATUSBAR } from '#/core/device/layout';
import { FocusAwareStatusBar } from '#/ui/header/FocusAwareStatusBar';
import { HeaderButton } from '#/ui/header/HeaderButton';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { colors } from '#/ui/theme';

type Props = { onBack: () => void; onShare: () => void; onMore: () => void; showNewBadge: boolean };

/**
 * A plain helper that returns an element, so it is called in braces and not used as a tag.
 * `share_icon1` becomes `orv-app/admission_report/share_icon1.png`.
 */
const icon = (name: string) => (
  <SizedPicture source={`orv-app/admission_report/${name}.png`} width={adaptW(24)} />
);

/** The icons of the header bar. Its ground lies in the list, so that the search box can come between. */
export const CourseListHeader = ({ onBack, onShare, onMore, showNewBadge }: Props) => (
  <>
    <FocusAwareStatusBar barStyle="dark-content" />
    <HeaderButton label="返回" onPress={onBack} style={styles.back}>
      {icon('list-icon-back1')}
    </HeaderButton>
    <View style={styles.actions}>
      <HeaderButton label="分享" onPress={onShare} style={styles.action}>
        {icon('share_icon1')}
      </HeaderButton>
      <HeaderButton label="更多" onPress={onMore} style={styles.action}>
        {icon('more_icon1')}
        {showNewBadge && <View style={styles.dot} />}
      </HeaderButton>
    </View>
  </>
);

/**
 * Two buttons of 32 in a row of 74 leave 10 between them, before scaling. The dot is placed within
 * its button, and its border takes 1 on each side, so 5 of the 7 are coloured.
 */
const styles = StyleSheet.create({
  back: { position: 'absolute', top: HEIGHT_STATUSBAR, left: adaptW(4), width: adaptW(40) },
  actions: {
    position: 'absolute',
    top: HEIGHT_STATUSBAR,
    right: adaptW(12),
    width: adaptW(74),
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  action: { width: adaptW(32) },
  dot: {
    position: 'absolute',
    top: 9,
    right: 2,
    width: 7,
    height: 7,
    borderWidth: 1,
    borderColor: colors.white,
    borderRadius: 4,
    backgroundColor: colors.accent,
  },
});
