/*
 * Changes the avatar by one of two routes, chosen in a sheet. A picture from the album is picked,
 * copied upright, framed in the crop layer, cut and sent through `saveProfile`; a random one comes
 * from the server and goes straight into the user store. Sheet and crop layer appear only where
 * the screen renders `layers`.
 */
import { useState } from 'react';
import { api } from '#/api/catalogue';
import { IS_IOS } from '#/core/device/platform';
import { inThisSession } from '#/core/state/inThisSession';
import { stores } from '#/core/state/stores';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { ActionSheet } from '#/ui/dialogs/ActionSheet';
import { useLayer } from '#/ui/layers/useLayer';
import { type Area, CropLayer, type Photo } from './CropLayer';
import { cutAvatar, pickPhoto, uprightCopy } from './photos';
import { saveProfile } from './saveProfile';

const SOURCES = [
  { id: 0, name: '从手机相册选取' },
  { id: 1, name: '随机' },
] as const;

/** iPhones open no picker while the sheet is still on its way out. */
const PICKER_DELAY = IS_IOS ? 600 : 0;

/** A new avatar: `ask` opens the choice, which the screen draws as `layers`. */
export function useAvatarChange() {
  const sheet = useLayer();
  const crop = useLayer<Photo>();
  const [isSaving, setSaving] = useState(false);

  // Takes work that has already started. Any rejection becomes the same toast, and `finally` ends
  // the saving state after success and failure alike.
  const orTellFailure = async (work: Promise<void>) => {
    setSaving(true);
    try {
      await work;
    } catch {
      toast.error('上传失败,请重新上传');
    } finally {
      setSaving(false);
    }
  };

  const onChooseImage = async () => {
    await clock.sleep(PICKER_DELAY);
    const uri = await pickPhoto();
    // No address means refused, closed or failed, and `pickPhoto` has said what there is to say.
    // `isSaving` covers the copying but not the time in the picker.
    if (uri) await orTellFailure(uprightCopy(uri).then(crop.open));
  };

  const upload = async (photo: Photo, area: Area) => {
    const uri = await cutAvatar(photo, area);
    const avatar = { uri, name: 'avatar.png', type: 'image/jpeg' };
    const { code, message } = await saveProfile({ avatar });
    // A refusal carries its own message; what throws is told by `orTellFailure`.
    if (code !== 0) toast.error(message);
  };

  const layers = (
    <>
      <ActionSheet
        layer={sheet}
        action={SOURCES}
        onSelect={({ id }) => (id === 0 ? onChooseImage() : onChooseRange())}
      />
      <CropLayer layer={crop} onDone={(photo, area) => orTellFailure(upload(photo, area))} />
    </>
  );
  return { ask: () => sheet.open(), isSaving, layers };
}

async function onChooseRange(): Promise<void> {
  // Reads `userStore.info` when the answer arrives, so fields that changed during the request are
  // kept.
  const take = inThisSession((avatar: string) => {
    const { userStore } = stores;
    if (userStore.info) void userStore.updateUser({ ...userStore.info, avatar }, false);
  });
  const { code, message, data } = await api.avatarRandom<{ img_url?: string | null }>();
  if (code !== 0) toast.error(message);
  else if (data?.img_url) take(data.img_url);
}
