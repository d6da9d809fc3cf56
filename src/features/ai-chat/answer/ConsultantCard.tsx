/*
 * Shows a consultant's banner that opens a contact link when tapped. The picture gives the card
 * its size, and the pill with the call to action lies over its right side without a handler of its
 * own: the whole card is the target.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { ClickTypes, EventTypes, PageNames, postClick } from '#/api/analytics';
import { adaptW, BaseStyle, WIDTH } from '#/core/device/layout';
import { openContactLink } from '#/ui/detail/openContactLink';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

const CONTACT = 16;
/** As wide as a bubble's content. */
const BREADTH = WIDTH - 28 - adaptW(24);

/**
 * The module name goes into the click event and tells apart the places that show this card.
 */
export function ConsultantCard({ moduleName }: { moduleName: string }) {
  // The click is reported only if the link call answers with something truthy, so a failed attempt
  // isn't counted.
  const contact = () => {
    if (!openContactLink(CONTACT)) return;
    postClick(
      EventTypes.ButtonEvent,
      PageNames.AiPickSchoolList,
      { module_name: moduleName },
      ClickTypes.JoinGropChat,
    );
  };
  // The picture's height is three tenths of its breadth: 300 wide gives 90 high.
  return (
    <Touchable activeOpacity={0.8} onPress={contact}>
      <SizedPicture
        source="orv-app/ai/teacherbg.png"
        alt="金牌留学顾问"
        width={BREADTH}
        height={BREADTH * 0.3}
      />
      <View style={styles.place}>
        <LinearGradient colors={['#3A5BB0', '#17357A']} style={[BaseStyle.center, styles.pill]}>
          <Text style={[BaseStyle.f12, styles.label]}>去添加</Text>
        </LinearGradient>
      </View>
    </Touchable>
  );
}

/**
 * Starting 8 below the top and ending at the bottom, the box centres the pill 4 units below the
 * picture's middle.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', top: 8, right: 12, bottom: 0, justifyContent: 'center' },
  pill: { width: 65, height: 26, borderRadius: radii.pill },
  label: { color: colors.white },
});
