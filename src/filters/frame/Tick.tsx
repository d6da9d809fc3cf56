import { Circle, CircleCheck } from '#/ui/icons';
import { colors } from '#/ui/theme';
import { usePanelKind } from './PanelKind';

type Props = { checked: boolean; color?: string };

/** At the end of a row that can be chosen. */
export function Tick({ checked, color }: Props) {
  const { blue } = usePanelKind();
  return checked ? (
    <CircleCheck size={20} color={colors.white} fill={color ?? blue} />
  ) : (
    <Circle size={20} strokeWidth={1.5} color="#C3C9D3" />
  );
}
