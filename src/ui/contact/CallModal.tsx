import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ClickTypes, EventTypes, postClick } from '#/api/analytics';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { IS_DEBUG } from '#/core/settings/globals';
import { stores } from '#/core/state/stores';
import { toast } from '#/core/toast/toast';
import { Layer } from '../layers/Layer';
import { useModalLock } from '../layers/useModalLock';
import { useIndicator } from '../loading/useIndicator';
import { type CallCardInfo, ContactCard } from './ContactCard';
import {
  type AdviserAcquisition,
  type AdviserRecord,
  isConsultingAdviser,
  isOwnPartner,
  type PreGuideProfile,
  partnerProfileOf,
  profileOf,
} from './contactRecords';
import { type Invitation, PreGuideModal } from './PreGuideModal';
import { useContactLayer } from './useContactLayer';

export type CallModalHandle = {
  /**
   * Brings the student and a consultant together. Guests log in first and tap again.
   * @param t names the tapped button
   * @param adviserRecord what is known of the consultant: with it the invitation needn't wait for the server
   */
  show: (
    adviser_id: Id,
    t?: Id,
    channel_code?: Id,
    booth_record_id?: Id,
    exclusive_id?: Id,
    click_scene?: string,
    click_scene_id?: Id,
    adviserRecord?: AdviserRecord,
  ) => Promise<void>;
  hide: () => void;
};

type Props = {
  ref?: Ref<CallModalHandle>;
  /** Of the screen, for its records. */
  pageInfo?: { page?: number };
};

/**
 * Every button that contacts a certain consultant opens it. The contact's link opens the messaging service by
 * itself; a card or a sheet comes first where the student has to know something.
 */
export function CallModal({ ref, pageInfo }: Props) {
  const card = useContactLayer<CallCardInfo>('adviser-call-modal');
  const sheet = useContactLayer<Invitation>('adviser-pre-guide-modal');
  /** Only what belongs to the latest tap still acts. */
  const latest = useRef(0);
  const navigation = useNavigation();
  const [isWaiting, setWaiting] = useState(false);
  useIndicator(isWaiting, '加载中...');
  // What the tap opens would lie over a pop-up that came in between.
  useModalLock('adviser-call-waiting', useIsFocused() && isWaiting);

  const record = (clickType: number, module_name: string) =>
    void postClick(EventTypes.ButtonEvent, pageInfo?.page, { module_name }, clickType);

  const show: CallModalHandle['show'] = async (
    adviser_id,
    t,
    channel_code,
    booth_record_id,
    exclusive_id,
    click_scene,
    click_scene_id,
    adviserRecord,
  ) => {
    const { appStore, onePassStore, userStore } = stores;
    if (!userStore.info?.token) {
      void onePassStore.login();
      return;
    }
    latest.current += 1;
    setWaiting(false);
    const ticket = latest.current;
    const isCurrentRequest = () => latest.current === ticket;
    const isInvitedFirst = appStore.abtest.custom_acquisition === 'b';

    const invite = (profile: PreGuideProfile, next: () => void) => {
      record(ClickTypes.ConsultantPop, '打开顾问咨询弹窗');
      sheet.open({ profile, onConfirm: () => isCurrentRequest() && next() });
    };

    const proceed = (contact: AdviserAcquisition, isInvited: boolean) => {
      const url = contact.partner_custom_acquisition_url;
      if (!url) {
        if (IS_DEBUG()) toast.text('当前顾问无获客助手链接');
      } else if (isInvited || isOwnPartner(contact)) appStore.openHiddenWebview(url);
      else card.open({ type: 'success', contact });
    };

    const requestCustomAcquisition = async (isInvited: boolean) => {
      setWaiting(true);
      const { code, data, message } =
        await api.getAdviserCustomAcquisition<AdviserAcquisition | null>(
          adviser_id,
          t,
          channel_code,
          booth_record_id,
          exclusive_id,
          click_scene,
          click_scene_id,
        );
      if (!isCurrentRequest()) return;
      setWaiting(false);
      // The student has gone on: a contact would cover what they opened since.
      if (!navigation.isFocused()) return;
      if (code && code !== 1) toast.text(message);
      else if (!data) return;
      else if (code === 1) card.open({ type: 'error', contact: data });
      else if (isInvitedFirst && !isInvited) {
        invite(partnerProfileOf(data), () => proceed(data, true));
      } else proceed(data, isInvited);
    };

    if (isInvitedFirst && adviserRecord && isConsultingAdviser(adviserRecord)) {
      invite(profileOf(adviserRecord), () => void requestCustomAcquisition(true));
    } else await requestCustomAcquisition(false);
  };

  const hide = () => {
    latest.current += 1;
    setWaiting(false);
    sheet.close();
    card.close();
  };
  useImperativeHandle(ref, () => ({ show, hide }));
  useEffect(
    () => () => {
      latest.current += 1;
    },
    [],
  );

  const handleClose = () => {
    if (card.value?.type === 'error') {
      record(ClickTypes.CloseConsultantPopup, '关闭重复预约弹窗');
    }
    card.close();
  };

  return (
    <>
      <Layer
        isOpen={card.isOpen}
        onBackdrop={handleClose}
        onBack={handleClose}
        onHidden={card.onHidden}
      >
        {card.value && <ContactCard {...card.value} onClose={handleClose} hide={card.close} />}
      </Layer>
      <PreGuideModal layer={sheet} record={record} />
    </>
  );
}
