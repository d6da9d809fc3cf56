import type { usePostAnalysisData } from '#/api/analytics';
import type { UploadRequest } from './bridge/handleUploadImage';
import type { PageToAppMessage } from './bridge/PageToAppMessage';

/** What the requests of a page can do with the screen that shows it. */
export type PageScreen = {
  /** As it came, for the records. */
  startUrl: string;
  goBack(): void;
  close(): void;
  stopLoading(): void;
  changeBar(wanted: PageToAppMessage): void;
  showTitle(isShown: boolean): void;
  askForPicture(request: UploadRequest): void;
  records: ReturnType<typeof usePostAnalysisData>;
};
