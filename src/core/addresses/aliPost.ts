import { DEVICE_INFO } from '#/core/settings/globals';
import { formatDate } from '#/core/time/formatDate';

type LogEntry = { key: string; content: string };

/** Completes a click record with what is known of the app and the device. It is sent nowhere. */
export function aliPost(record: LogEntry[]): void {
  const entries = {
    enentime: formatDate('yyyy-M-d H:m:s'),
    channel: '960',
    appKey: 'Orvane留学',
    deviceType: DEVICE_INFO.deviceType,
    deviceId: DEVICE_INFO.deviceId,
    version: DEVICE_INFO.version,
    mobiletype: DEVICE_INFO.mobiletype,
    platform: 'native',
    project: 'patharapp',
    seedtype: 'click',
  };
  for (const [key, content] of Object.entries(entries)) record.push({ key, content });
}
