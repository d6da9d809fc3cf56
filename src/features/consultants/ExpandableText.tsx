import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { ChevronDown } from '#/ui/icons';
import { MutiRowText } from '#/ui/text/MutiRowText';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';

type Props = Pick<
  ComponentProps<typeof MutiRowText>,
  'numberOfLines' | 'keepWhenFull' | 'whenExpanded'
> & { text?: string | null; fontSize: number };

const LINE = 23;

/** A student's words on a white ground, cut to a few lines. Once unfolded they stay so. */
export const ExpandableText = ({ text, fontSize, ...props }: Props) => (
  <MutiRowText
    {...props}
    onlyExpand
    textStyle={[styles.text, { fontSize }]}
    btnStyle={styles.button}
    button={
      <>
        <Text style={[styles.word, { fontSize }]}> 展开</Text>
        <ChevronDown size={14} color={colors.link} style={styles.arrow} />
      </>
    }
  >
    {text ?? ''}
  </MutiRowText>
);

const styles = StyleSheet.create({
  text: { marginBottom: 0, lineHeight: LINE },
  button: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    justifyContent: 'flex-end',
    width: 96,
    height: LINE,
    marginBottom: 0,
  },
  word: { lineHeight: LINE, color: colors.link },
  /** Or browsers paint the fade over it. */
  arrow: { position: 'relative' },
});
