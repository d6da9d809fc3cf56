/*
 * Lays out a programme as one touchable row, with names, tags and a call to action beside the
 * success rate. Mode 2 gets the raised frame, any other the ruled one.
 */
import { PlainView } from '#/ui/lists/PlainView';
import { Touchable } from '#/ui/Touchable';
import { Action, frames, type ProgrammeCardProps, ProgrammeNames, Tags } from './cardParts';
import { GearPosition } from './GearPosition';

export const MajorItem = ({ data, mode = 1, onClick }: ProgrammeCardProps) => (
  <Touchable
    onPress={() => onClick()}
    style={[frames.row, mode === 2 ? frames.raised : frames.ruled]}
  >
    <PlainView style={frames.grow}>
      <ProgrammeNames data={data} mode={mode} />
      <Tags data={data} />
      <Action>查看申请要求</Action>
    </PlainView>
    <GearPosition data={data} />
  </Touchable>
);
