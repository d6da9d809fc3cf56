import type { ComponentProps } from 'react';
import { SelectMajorMore as ListPanel } from '../panels/majors/SelectMajorMore';
import { ReportPanel } from './ReportPanel';

/** The further filters of a report's programmes. */
export const SelectMajorMore = (props: ComponentProps<typeof ListPanel>) => (
  <ReportPanel>
    <ListPanel {...props} />
  </ReportPanel>
);
