import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { adaptW } from '#/core/device/layout';
import { ChevronDown, ChevronUp } from '../icons';
import { Touchable } from '../Touchable';
import { colors } from '../theme';
import { fitLines } from './fitLines';
import { MeasuredText } from './MeasuredText';
import { Text } from './Text';

type Props = {
  children?: string;
  /** Shown while collapsed. */
  numberOfLines?: number;
  viewStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** An absolute position lays the button over the text, with a fade below its words. */
  btnStyle?: StyleProp<ViewStyle>;
  /** 0: words; 1: a white icon; others: words and an icon. */
  btnType?: number;
  /** Once the whole text is shown, it stays. */
  onlyExpand?: boolean;
  btnTextStyle?: StyleProp<TextStyle>;
  /** The same text in runs with styles of their own, drawn in its place. */
  runs?: ReactNode;
  /** Stands in the button in place of its words and icon. */
  button?: ReactNode;
  /** Under the text, once it has been expanded. */
  whenExpanded?: ReactNode;
  /** See `fitLines`. */
  keepWhenFull?: boolean;
};

/** Keeps the end of the whole text clear of a button that lies over it. No line breaks within. */
const ROOM = '\u00A0'.repeat(14);
const FADE = ['#FFFFFF00', colors.white, colors.white] as const;

/** A long plain text, cut to a few lines, with a button to see the rest. */
export function MutiRowText({ children = '', ...props }: Props) {
  // Another text has to be measured anew.
  return <CollapsibleText key={children} {...props} text={children} />;
}

function CollapsibleText({
  text,
  numberOfLines = 6,
  viewStyle,
  textStyle,
  btnStyle,
  btnType = 0,
  onlyExpand = false,
  btnTextStyle,
  runs,
  button,
  whenExpanded,
  keepWhenFull,
}: Omit<Props, 'children'> & { text: string }) {
  const [fit, setFit] = useState({ isCut: false, isMeasured: false });
  const [showAll, setShowAll] = useState(false);

  const hasToggle = fit.isCut && !(onlyExpand && showAll);
  const liesOverText = StyleSheet.flatten(btnStyle)?.position === 'absolute';
  const Icon = showAll ? ChevronUp : ChevronDown;
  const word = showAll ? '收起' : '展开';

  return (
    <View style={viewStyle}>
      <MeasuredText
        numberOfLines={showAll ? 1000 : numberOfLines}
        onLines={(lines) =>
          setFit((before) => fitLines(before, { text, lines, limit: numberOfLines, keepWhenFull }))
        }
        style={[styles.text, textStyle]}
      >
        {runs ?? (showAll && hasToggle && liesOverText ? text + ROOM : text)}
      </MeasuredText>
      {hasToggle && (
        <Touchable
          aria-label={btnType === 1 || button ? word : undefined}
          onPress={() => setShowAll(!showAll)}
          style={[styles.toggle, liesOverText && btnType === 0 && styles.faded, btnStyle]}
        >
          {btnType === 0 && liesOverText && (
            <LinearGradient
              colors={FADE}
              start={{ x: 0, y: 0 }}
              end={{ x: 1, y: 0 }}
              style={StyleSheet.absoluteFill}
            />
          )}
          {button}
          {!button && btnType !== 1 && (
            <Text style={[styles.word, btnTextStyle]}>{btnType === 0 ? word : `${word}全部`}</Text>
          )}
          {!button && btnType !== 0 && (
            <Icon size={20} color={btnType === 1 ? colors.white : colors.link} />
          )}
        </Touchable>
      )}
      {showAll && whenExpanded}
    </View>
  );
}

const styles = StyleSheet.create({
  text: {
    marginBottom: adaptW(15),
    fontSize: adaptW(16),
    lineHeight: adaptW(24),
    textAlign: 'justify',
    color: colors.text,
  },
  toggle: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    marginBottom: adaptW(15),
  },
  faded: { paddingLeft: adaptW(28) },
  word: { fontSize: adaptW(14), lineHeight: adaptW(24), color: colors.link },
});
