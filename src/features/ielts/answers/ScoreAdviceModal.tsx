/*
 * Shows a grading in a sheet, with the scores fixed on top and the advice scrolling below. The
 * grading travels as the layer's value, so whoever opens the layer chooses what is shown.
 */
import { ScrollView } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import type { LayerControl } from '#/ui/layers/useLayer';
import { Sheet } from '../page/Sheet';
import type { Grading } from '../records';
import { AdviceBlocks } from './AdviceBlocks';
import { ScorePanel } from './ScorePanel';

type Props = { layer: LayerControl & { value: Grading | undefined } };

export function ScoreAdviceModal({ layer }: Props) {
  // The value can be undefined; the empty object lets both children read fields without throwing.
  const grading = layer.value ?? {};
  return (
    <Sheet layer={layer} title="评分建议">
      <ScorePanel grading={grading} />
      <ScrollView style={styles.advice}>
        <AdviceBlocks grading={grading} />
      </ScrollView>
    </Sheet>
  );
}

const styles = createAdaptiveStyleSheet({ advice: { height: 300 } });
