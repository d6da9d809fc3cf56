/*
 * Draws one line of sample text per font family, so that the families can be compared on a device.
 * Each key of SAMPLES is at once the family name given to the style and the React key of its line.
 */
import { StyleSheet } from 'react-native';
import { CustomHeader } from '#/ui/header/CustomHeader';
import { Page } from '#/ui/page/Page';
import { Text } from '#/ui/text/Text';
import { colors, spaces } from '#/ui/theme';

/** Android's own families; elsewhere the system's font stands in. */
const SAMPLES = {
  normal: ' normal 字体样式',
  notoserif: ' notoserif 字体样式',
  'sans-serif': ' sans-serif 字体样式 ',
  'sans-serif-light': ' sans-serif-light 字体样式 ',
  'sans-serif-thin': ' sans-serif-thin 字体样式',
  'sans-serif-condensed': ' sans-serif-condensed 字体样式',
  'sans-serif-medium': ' sans-serif-medium 字体样式',
  serif: ' serif 字体样式',
  Roboto: ' Roboto 字体样式',
  monospace: ' monospace 字体样式',
};

/**
 * The family is merged over the shared line style, so size and line height stay equal. Roboto is
 * also bold and coloured.
 */
export function DemoPuBu() {
  return (
    <Page header={<CustomHeader title="瀑布流" />}>
      {Object.entries(SAMPLES).map(([fontFamily, text]) => (
        <Text
          key={fontFamily}
          style={[styles.line, { fontFamily }, fontFamily === 'Roboto' && styles.marked]}
        >
          {text}
        </Text>
      ))}
    </Page>
  );
}

const styles = StyleSheet.create({
  line: { paddingHorizontal: spaces.l, fontSize: 16, lineHeight: 36, color: colors.title },
  marked: { fontWeight: '700', color: colors.danger },
});
