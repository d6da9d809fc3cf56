import type { ComponentProps } from 'react';
import { ReportPanel } from './ReportPanel';
import { SchoolPanel } from './SchoolPanel';

/** The schools of a report. */
export const SelectSchool = (props: ComponentProps<typeof SchoolPanel>) => (
  <ReportPanel>
    <SchoolPanel {...props} />
  </ReportPanel>
);
