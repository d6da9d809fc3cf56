import type { ReactNode } from 'react';
import { MarkedHeading } from '#/ui/text/MarkedHeading';

type Props = { title: string; inset?: number; children?: ReactNode };

/** The title of a block, and what stands at its right. */
export const Heading = ({ title, inset = 12, children }: Props) => (
  <MarkedHeading title={title} style={{ marginHorizontal: inset, marginTop: 18, marginBottom: 12 }}>
    {children}
  </MarkedHeading>
);
