import { OpenInstallModule } from './modules';

type InstallParams = { t?: string; uid?: string };

/** What the link that led to the installation carried: a promotion code and who shared it. */
export async function getInstallParams(): Promise<InstallParams> {
  try {
    const { channelBindData } = (await OpenInstallModule.getChannelData()) ?? {};
    const params =
      typeof channelBindData === 'string' ? JSON.parse(channelBindData) : channelBindData;
    return params ?? {};
  } catch {
    return {};
  }
}

let pending: Promise<string> | null = null;

/** Callers at the same time share one request; the code itself is not kept. */
export function getInstallCode(): Promise<string> {
  pending ??= getInstallParams()
    .then(({ t }) => t ?? '')
    .finally(() => {
      pending = null;
    });
  return pending;
}
