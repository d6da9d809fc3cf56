/*
 * Shows the tuition range on a slider labelled in 万 and sends each new range on as a tap. Scale
 * and current ends come from the further filters.
 */
import { usePanelKind } from '#/filters/frame/PanelKind';
import { RangeSlider } from '#/filters/slider/RangeSlider';
import type { ListFilterQuery } from '#/filters/types';
import { colors } from '#/ui/theme';
import { type FurtherTap, rangeOf, SCALE } from './further';

type Props = { state: ListFilterQuery; onTap: (tap: FurtherTap) => void };

const GREY = 'rgb(200,200,200)';
/**
 * Kept outside the component, so that the slider gets the same object in each render.
 */
const BUBBLE = { color: colors.title };
/** The track begins where the chips above it do. */
const BOX = { paddingHorizontal: 8 };

export function TuitionSlider({ state, onTap }: Props) {
  const { blue } = usePanelKind();
  // `isBroken` only turns the bar grey; both ends are passed on regardless.
  const { min, max, isBroken } = rangeOf(state);
  return (
    <RangeSlider
      {...SCALE}
      styleSize="small"
      barHeight={5}
      knobSize={16}
      initialFromValue={min}
      initialToValue={max}
      labelFormatter={(value) => `${value}万`}
      inRangeBarColor={isBroken ? GREY : blue}
      knobBubbleTextStyle={BUBBLE}
      containerStyle={BOX}
      onChangeValue={(range) => onTap({ range })}
    />
  );
}
