/*
 * Draws a footer with a single wide button, and below it a spacer for the bottom safe area. It
 * holds no state: the page passes the label, the action and whether that action is under way.
 */
import { StyleSheet } from 'react-native';
import { FooterBar } from '#/ui/detail/FooterBar';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';

/**
 * `isBusy` dims the label and sets aria-busy; `onPress` is handed on unchanged either way.
 */
type Props = { label: string; isBusy?: boolean; onPress: () => void };

/** The foot of a page that has one thing to do. */
export const WideButtonBar = ({ label, isBusy = false, onPress }: Props) => (
  <>
    <FooterBar>
      <Touchable aria-busy={isBusy} onPress={onPress} style={styles.button}>
        <Text style={[styles.label, isBusy && styles.busy]}>{label}</Text>
      </Touchable>
    </FooterBar>
    <BottomSafeSpacer />
  </>
);

const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: 47,
    justifyContent: 'center',
    borderRadius: radii.m,
    backgroundColor: colors.brand,
  },
  label: { fontSize: 18, fontWeight: '500', textAlign: 'center', color: colors.white },
  busy: { opacity: 0.5 },
});
