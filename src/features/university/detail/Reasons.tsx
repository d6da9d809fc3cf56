/*
 * Shows the HTML of a consultant's reasons in a tinted card, between an opening and a closing
 * quotation mark that are pictures. It has no case for an empty text: sectionsOf mounts it only
 * where there is one.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { PD_14, WIDTH } from '#/core/device/layout';
import { SectionBox } from '#/ui/detail/SectionBox';
import { HtmlView } from '#/ui/text/HtmlView';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

/**
 * `as const` keeps 'justify' a literal type, which a text style asks for in place of a plain
 * string. Both constants stand outside the component, so HtmlView gets the same objects on each
 * render.
 */
const TEXT = { fontSize: 14, lineHeight: 24, textAlign: 'justify', color: colors.title } as const;
const TAGS = { p: { marginTop: 0, marginBottom: 4 } };

/**
 * Takes the name without its ending: 'left-quota' becomes 'orv-app/univ/left-quota.png'.
 */
const picture = (name: string) => contentUrl(`orv-app/univ/${name}.png`);

/** Why a consultant would choose the university. */
export const Reasons = ({ html }: { html: string }) => (
  <SectionBox title="择校理由">
    <View style={styles.card}>
      <View style={styles.head}>
        <Image source={picture('adviser-desc')} style={styles.icon} />
        <Text style={styles.title}>顾问点评</Text>
      </View>
      <Image source={picture('left-quota')} style={styles.quote} />
      <HtmlView html={html} width={WIDTH - 4 * PD_14} baseStyle={TEXT} tagsStyles={TAGS} />
      <Image source={picture('right-quota')} style={[styles.quote, styles.closing]} />
    </View>
  </SectionBox>
);

/**
 * The card's padding accounts for two of the four PD_14 that are taken off the width of the HTML,
 * so the two have to change together.
 */
const styles = StyleSheet.create({
  card: { padding: PD_14, borderRadius: radii.m, backgroundColor: '#F3F7FF' },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6, marginBottom: 8 },
  icon: { width: 20, height: 20 },
  title: { fontSize: 14, lineHeight: 20, fontWeight: '600', color: colors.brand },
  quote: { width: 16, height: 16 },
  closing: { alignSelf: 'flex-end' },
});
