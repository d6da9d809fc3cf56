/*
 * Draws the bar of a web page from its props alone and keeps no state. One switch, isLight, sets
 * the colour of the icon and the texts together with the style of the status bar, so they can't
 * drift apart. Presses are handed straight to the callbacks.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { HEIGHT_NAVBAR, HEIGHT_STATUSBAR } from '#/core/layout';
import { ChevronLeft } from '#/ui/icons';
import { FocusAwareStatusBar } from '#/ui/page/FocusAwareStatusBar';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

type Props = {
  title: string;
  isTitleLeft: boolean;
  /**
   * Speaks of the texts and icons, not of the bar: true makes them white, which needs a dark
   * barColor.
   */
  isLight: boolean;
  barColor: string;
  onBack: () => void;
  /**
   * The button is drawn only if there is a callback; the same holds for onMore.
   */
  onShare?: () => void;
  onMore?: () => void;
};

/** The bar over a web page, in the colours that the page chose. */
export function WebPageBar(props: Props) {
  const { title, isTitleLeft, isLight, barColor, onBack, onShare, onMore } = props;
  const color = isLight ? colors.white : colors.title;
  return (
    <View style={[styles.bar, { backgroundColor: barColor }]}>
      <FocusAwareStatusBar barStyle={isLight ? 'light-content' : 'dark-content'} />
      <TouchableOpacity role="button" aria-label="返回" onPress={onBack} style={styles.back}>
        <ChevronLeft color={color} size={26} />
      </TouchableOpacity>
      <Text
        numberOfLines={1}
        style={[styles.title, { color, textAlign: isTitleLeft ? 'left' : 'center' }]}
      >
        {title}
      </Text>
      {onShare && (
        <TouchableOpacity role="button" onPress={onShare}>
          <Text style={[styles.action, { color }]}>分享</Text>
        </TouchableOpacity>
      )}
      {onMore && (
        <TouchableOpacity role="button" onPress={onMore}>
          <Text style={[styles.action, { color }]}>更多</Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

/**
 * The height of the status bar is in both the height and the top padding, so the row itself keeps
 * exactly HEIGHT_NAVBAR. The title takes the width that the buttons leave, so a centred one stands
 * in the middle of that room and not of the screen.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEIGHT_NAVBAR + HEIGHT_STATUSBAR,
    paddingTop: HEIGHT_STATUSBAR,
    paddingHorizontal: 8,
  },
  back: { padding: 9 },
  title: { flex: 1, fontSize: 18, fontWeight: '600' },
  action: { padding: 8, fontSize: 14 },
});
