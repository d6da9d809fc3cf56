/*
 * Draws the footer of a consultant's page, with the portrait, name and grade on the left and the
 * contact button on the right.
 */
import { StyleSheet, View } from 'react-native';
import type { AdviserProfile } from '#/cards/records';
import { ContactButton } from '#/ui/contact/ContactButton';
import { FooterBar } from '#/ui/detail/FooterBar';
import { Portrait } from '#/ui/pictures/Portrait';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { itemStyles } from './itemStyles';
import { gradeOf } from './profileTexts';

/**
 * Both halves share one callback and differ in its argument: true comes from the portrait and
 * name, false from the contact button. Swapping them would still pass the type check.
 */
type Props = { profile: AdviserProfile; onPress: (isPortrait: boolean) => void };

/**
 * The left half has `flex: 1` and takes the width the button leaves, so a long name is cut to one
 * line.
 */
export const ContactBar = ({ profile, onPress }: Props) => (
  <FooterBar>
    <Touchable onPress={() => onPress(true)} style={styles.person}>
      <Portrait uri={profile.ava} size={38} />
      <View style={itemStyles.fill}>
        <Text numberOfLines={1} style={itemStyles.title}>
          {profile.name}
        </Text>
        <Text numberOfLines={1} style={itemStyles.note}>
          {gradeOf(profile)}
        </Text>
      </View>
    </Touchable>
    <ContactButton
      position={profile.position}
      talks={profile.talk_count}
      onPress={() => onPress(false)}
    />
  </FooterBar>
);

const styles = StyleSheet.create({
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
});
