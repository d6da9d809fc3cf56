import type { usePostAnalysisData } from '#/api/analytics';
import type { PageRequest } from '#/navigation/web/PageRequest';
import type { UploadRequest } from '#/navigation/web/uploadPicture';

/** What the requests of a page can do with the screen that shows it. */
export type PageScreen = {
  /** As it came, for the records. */
  startUrl: string;
  goBack(): void;
  close(): void;
  stopLoading(): void;
  changeBar(wanted: PageRequest): void;
  showTitle(isShown: boolean): void;
  askForPicture(request: UploadRequest): void;
  records: ReturnType<typeof usePostAnalysisData>;
};
