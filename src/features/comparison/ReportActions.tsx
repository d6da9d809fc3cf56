/*
 * Joins the button bar, the report's preview and the share card into the foot of a comparison. One
 * address, made from the kind, the ids and the guest id, serves both ways out: its page and scene
 * go to the report, its path to the card. A download is left to the report hook, while a share
 * takes a picture of the card through its ref and hands it to the app store.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useRef } from 'react';
import { ClickTypes } from '#/api/analytics';
import { useAppStore, useUserStore } from '#/core/state/useStores';
import { ShareChannel, type SharePageInfo } from '#/navigation/share/ShareParams';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import type { LoadingStatus } from '#/ui/loading/LoadingView';
import type { PictureHandle } from '#/ui/pictures/PictureHandle';
import { useReport } from '#/ui/share/report/useReport';
import { ComparisonReport } from './ComparisonReport';
import { type ComparisonKind, miniProgramAddress } from './miniProgramAddress';
import { ReportBar } from './ReportBar';
import { type Contender, ShareCard } from './ShareCard';

type Props = {
  kind: ComparisonKind;
  status: LoadingStatus;
  contenders: readonly Contender[];
  /** As the mini-program's page reads them. */
  ids: string;
  pageInfo: SharePageInfo;
  record: (button_id: number) => void;
  /** The report's content. It is drawn only while the preview is up, which `close` ends. */
  content: (close: () => void) => ReactNode;
};

const LINES = {
  programmes: '进入Orvane留学，查看更多专业对比',
  universities: '进入Orvane留学，查看更多学校对比',
};

/** The foot of a comparison, with all that it takes to save and to share it. */
export const ReportActions = observer(function ReportActions({
  kind,
  status,
  contenders,
  ids,
  pageInfo,
  record,
  content,
}: Props) {
  const appStore = useAppStore();
  const { page, scene, path } = miniProgramAddress(kind, ids, useUserStore().info?.id_guest);
  const report = useReport({ page, scene, record });
  const card = useRef<PictureHandle>(null);

  const { submit: shareWx } = useSubmit(async () => {
    // Recorded before the picture is asked for, so the tap counts even when no picture comes of
    // it.
    record(ClickTypes.ShareWx);
    const shareWxMinIcon = await card.current?.getImageUri();
    // The share stops quietly here when the card isn't mounted or gives no picture.
    if (!shareWxMinIcon) return;
    const params = { shareTitle: '对比报告', shareWxMinIcon, shareWXMinPath: path };
    await appStore.share(ShareChannel.miniProgram, params, pageInfo, null);
  });

  // The bar opens only after a successful load with two contenders or more; a single programme
  // leaves both buttons shut.
  return (
    <>
      <ReportBar
        isReady={status === 'success' && contenders.length >= 2}
        onDownload={report.toDownload}
        onShare={shareWx}
      />
      <ComparisonReport report={report} line={LINES[kind]}>
        {content(report.close)}
      </ComparisonReport>
      <ShareCard ref={card} kind={kind} contenders={contenders} />
    </>
  );
});
