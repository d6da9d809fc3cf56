import { clock } from '#/core/time/clock';
import type { AnalyticsEvent } from './AnalyticsEvent';
import { type AnalyticsRecord, buildRecord } from './buildRecord';
import { gated } from './canSendAnalytics';
import { getPreviousPage } from './previousPage';
import { RecordSender } from './RecordSender';

const sender = new RecordSender();
let lastRecord: AnalyticsRecord | null = null;

/** Records what a student did. It never fails, and nobody needs to wait for it. */
export const sendAnylysisData = gated(async (event: AnalyticsEvent): Promise<undefined> => {
  const { kept, sent } = buildRecord(event, lastRecord, getPreviousPage(), clock.now());
  lastRecord = kept;
  await sender.postAnalyticsWithRetry(sent);
});
