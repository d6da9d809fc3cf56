import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { IS_ANDROID, IS_IOS } from '#/core/device/platform';
import { systemAlert } from '#/core/toast/systemAlert';
import { toast } from '#/core/toast/toast';
import type { Area, Photo } from './CropLayer';
import { askForPhotos } from './photoAccess';

/** A side of the finished picture. */
const AVATAR = 300;
/** Sharp on every screen, and small enough for every phone's memory. */
const LONGEST_SIDE = 2000;

const confirmMediaPermission = () =>
  systemAlert({
    title: '相册权限说明',
    message: '需要访问您的相册以选择头像图片',
    ok: '继续',
    cancel: '取消',
  });

/** The address of a photo on this device, if the student chooses one. */
export async function pickPhoto(): Promise<string | undefined> {
  try {
    if (IS_ANDROID && !(await confirmMediaPermission())) return undefined;
    if (!(await askForPhotos())) {
      const refused = '获取权限失败,请去权限管理中打开App的相册权限!';
      toast.error(IS_IOS ? '获取相册权限失败!' : refused);
      return undefined;
    }
    const { assets } = await launchImageLibraryAsync({ mediaTypes: ['images'], quality: 1 });
    return assets?.[0]?.uri;
  } catch {
    return undefined;
  }
}

/** A copy that lies upright: cameras only note how they were held, and not every reader looks there. */
export async function uprightCopy(uri: string): Promise<Photo> {
  const bounds = { maxWidth: LONGEST_SIDE, maxHeight: LONGEST_SIDE };
  const image = await ImageManipulator.manipulate(uri, bounds).renderAsync();
  return image.saveAsync({ format: SaveFormat.JPEG, compress: 0.95 });
}

export async function cutAvatar(photo: Photo, area: Area): Promise<string> {
  const image = await ImageManipulator.manipulate(photo.uri)
    .crop(area)
    .resize({ width: AVATAR, height: AVATAR })
    .renderAsync();
  return (await image.saveAsync({ format: SaveFormat.JPEG, compress: 0.9 })).uri;
}
