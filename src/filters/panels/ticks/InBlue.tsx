import type { ReactNode } from 'react';
import { PanelKindContext, usePanelKind } from '#/filters/frame/PanelKind';
import { colors } from '#/ui/theme';

/** Gives the rows, ticks and buttons inside it their blue. */
export const InBlue = ({
  blue = colors.link,
  children,
}: {
  blue?: string;
  children: ReactNode;
}) => <PanelKindContext value={{ ...usePanelKind(), blue }}>{children}</PanelKindContext>;
