import {
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode as Representation,
  requestCameraPermissionsAsync,
} from 'expo-image-picker';
import { api } from '#/api/catalogue';
import type { LocalFile } from '#/api/catalogue/filePart';
import { uploadForm } from '#/api/catalogue/uploadForm';
import { withNumericCode } from '#/api/client/withNumericCode';
import { errorText } from '#/core/text/errorText';
import { toast } from '#/core/toast/toast';
import type { Reply } from './receiveMessage';

/** What a page wants the picture for, and the way back to it. */
export type UploadRequest = { source?: string; reply: Reply };

export const PICTURE_SOURCES = [
  { id: 'camera', name: '拍照' },
  { id: 'library', name: '选择图片' },
] as const;

export type PictureSource = (typeof PICTURE_SOURCES)[number]['id'];

/** One picture, or nothing when the student thinks better of it. */
async function pickPicture(from: PictureSource): Promise<LocalFile | undefined> {
  const isCamera = from === 'camera';
  if (isCamera && !(await requestCameraPermissionsAsync()).granted) throw new Error('no camera');
  const pick = isCamera ? launchCameraAsync : launchImageLibraryAsync;
  const { assets } = await pick({
    mediaTypes: ['images'],
    quality: 1,
    // An iPhone's own format opens on few other devices.
    preferredAssetRepresentationMode: Representation.Compatible,
  });
  const [picture] = assets ?? [];
  return picture && { uri: picture.uri, name: 'image.png', type: picture.mimeType ?? 'image/png' };
}

/** The address at which the server keeps the picture, if it took it. */
async function upToOrvFileServer(form: FormData): Promise<string | undefined> {
  try {
    const { data: answer } = await api.uploadImg<{ url?: string | null }>(form);
    const { code, data } = withNumericCode(answer);
    return (code === 0 && data?.url) || undefined;
  } catch {
    return undefined;
  }
}

/**
 * Lets the student take or choose a picture and uploads it. The page may have asked again meanwhile, so its
 * request is read when the picture is there.
 */
export async function handleUploadImage(
  from: PictureSource,
  latestRequest: () => UploadRequest,
  now?: () => number,
): Promise<void> {
  let picture: LocalFile | undefined;
  try {
    picture = await pickPicture(from);
  } catch {
    latestRequest().reply('uploadImage-error');
    return;
  }
  const { source = '', reply } = latestRequest();
  if (!picture) {
    reply('uploadImage-cancel');
    return;
  }
  toast.loading('正在上传');
  try {
    const url = await upToOrvFileServer(
      await uploadForm({ file: picture }, { source, type: '1' }, now?.()),
    );
    if (url) reply('uploadImage-success', { url });
    else reply('uploadImage-error');
  } catch (error) {
    toast.error(`图片上传失败：${errorText(error)}`);
  } finally {
    toast.hide();
  }
}
