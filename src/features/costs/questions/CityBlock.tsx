/*
 * Shows the chosen country's cities in a wheel with a button to confirm one. It keeps no choice
 * itself: the row and the confirmation come in with `state`, while turns and touches go out
 * through `onChoice`. The button only calls `onConfirm` and disappears when the state comes back
 * confirmed.
 */
import { useRef } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { adaptW, createAdaptiveStyleSheet } from '#/core/device/layout';
import { Wheel } from '#/ui/dialogs/Wheel';
import { GradientOver } from '#/ui/GradientOver';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { palette } from '../palette';
import { WarmButton } from '../WarmButton';
import { QuestionTitle } from './QuestionCard';
import type { Choice, Questionnaire } from './questionnaire';

type Props = {
  state: Questionnaire;
  onChoice: (choice: Choice) => void;
  onConfirm: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
  /** A frame after its first layout. */
  onShown: () => void;
};

export function CityBlock({ state, onChoice, onConfirm, onLayout, onShown }: Props) {
  // Rows are indexes into `country.children`. A city without a name stays in the wheel as an empty
  // row, so that the indexes still fit.
  const { country, cityRow, isCityConfirmed } = state;
  // Layout events come again, for instance when the button goes and the block shrinks. The flag
  // keeps those from scrolling the page a second time; a new mount starts with a fresh one.
  const isShown = useRef(false);
  const layOut = (event: LayoutChangeEvent) => {
    // The position has to be passed on before `onShown`, which scrolls to it.
    onLayout(event);
    if (!isShown.current) requestAnimationFrame(onShown);
    isShown.current = true;
  };

  // Once confirmed, the band gives way to a yellow ground on the middle row. Touching the wheel
  // takes the confirmation back, and band and button return.
  return (
    <View onLayout={layOut} style={styles.block}>
      <QuestionTitle picture="header-title-2" words="想去哪座城市？" />
      <View>
        <Wheel
          options={country?.children?.map(({ name }) => name ?? '') ?? []}
          index={cityRow}
          rowHeight={adaptW(36)}
          onIndex={(row) => onChoice({ kind: 'city', row })}
          onTouch={() => onChoice({ kind: 'touchWheel' })}
          bandStyle={isCityConfirmed ? styles.hidden : styles.band}
          renderRow={(name, row) => (
            <Text
              style={[
                styles.city,
                row === cityRow && [styles.active, isCityConfirmed && styles.confirmed],
              ]}
            >
              {name}
            </Text>
          )}
        />
        <GradientOver colors={['#FFFFFF00', colors.white]} style={styles.fade} />
      </View>
      {!isCityConfirmed && <WarmButton text="确定" onPress={onConfirm} style={styles.button} />}
    </View>
  );
}

/**
 * The line height of `city` matches the wheel's `rowHeight` of 36; change both together.
 */
const styles = createAdaptiveStyleSheet({
  block: { marginTop: 10 },
  band: {
    left: 0,
    right: 0,
    borderWidth: 1,
    borderColor: '#FFC933',
    borderRadius: 10,
    backgroundColor: '#FFDD5526',
  },
  hidden: { display: 'none' },
  city: {
    alignSelf: 'stretch',
    overflow: 'hidden',
    borderRadius: 10,
    fontSize: 12,
    lineHeight: 36,
    color: palette.faint,
    textAlign: 'center',
  },
  active: { fontSize: 14, color: palette.ink },
  confirmed: { fontWeight: '500', backgroundColor: palette.yellow },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 58 },
  button: { alignSelf: 'center', width: 160, marginTop: 6 },
});
