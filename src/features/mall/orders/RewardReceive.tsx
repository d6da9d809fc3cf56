/*
 * Shows a reward and sends the server the address it should go to. The reward comes with the
 * route, the address from useChosenAddress. After a success the server's message stays for a
 * moment and the screen leaves; after a refusal the message is shown and the screen stays.
 */
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { api } from '#/api/catalogue';
import type { Id } from '#/api/catalogue/Id';
import { BaseStyle } from '#/core/device/layout';
import { watchSession } from '#/core/state/inThisSession';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import type { ScreenProps } from '#/navigation/screenProps';
import { SafeBtn } from '#/ui/buttons/SafeBtn';
import { useSubmit } from '#/ui/dialogs/useSubmit';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { Page } from '#/ui/page/Page';
import { useWhenOnTop } from '#/ui/page/useWhenOnTop';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { AddressRow } from './AddressRow';
import { GoodsBlock } from './GoodsBlock';
import { useChosenAddress } from './useChosenAddress';

type Reward = {
  /**
   * Without it, confirming sends nothing.
   */
  id?: Id;
  /** Its picture. */
  reward_url?: string;
  reward_name?: string;
  /** The event that it was won at. */
  replay_name?: string;
  create_time?: string;
};

declare module '#/navigation/screenProps' {
  interface RouteParams {
    gift: Reward;
  }
}

/** In which the server's words can be read. */
const FAREWELL = 600;

/** Asks where a reward is to be sent. */
export const RewardReceive = observer(function RewardReceive({
  route: { params: reward },
}: ScreenProps<'gift'>) {
  // Starts with the default that the store has already, so the row can be used at once. The list
  // that loads later doesn't replace the choice, but updates it or takes it away.
  const shipping = useChosenAddress('known');
  const whenOnTop = useWhenOnTop();

  const { submit: jumpConfirm } = useSubmit(async (leave) => {
    if (!shipping.address?.id) return toast.info('请选择收货地址');
    if (!reward.id) return;
    // Taken before the request goes out, so that a student who signs in meanwhile sees neither the
    // message nor the leave.
    const isSameStudent = watchSession();
    const { code, message } = await api.setGiftAddress(reward.id, shipping.address.id);
    if (!isSameStudent()) return;
    if (code !== 0) return toast.error(message);
    toast.info(message);
    // Awaited inside the submit, which therefore isn't over during the pause, and taps made then
    // send nothing more.
    await clock.sleep(FAREWELL);
    // The student may have gone elsewhere during the pause, so leaving goes through whenOnTop
    // instead of being called outright.
    whenOnTop(leave);
  });

  return (
    <Page header={<HeaderV2 title="确认收货地址" style={BaseStyle.bottomLine} />}>
      <View style={styles.body}>
        <GoodsBlock picture={reward.reward_url} name={reward.reward_name} nameLines={2}>
          <Text numberOfLines={1} style={styles.origin}>
            {reward.replay_name}
          </Text>
          <Text style={styles.origin}>{reward.create_time}</Text>
        </GoodsBlock>
        <AddressRow {...shipping} />
      </View>
      <SafeBtn onPress={() => void jumpConfirm()}>确认领取</SafeBtn>
    </Page>
  );
});

const styles = StyleSheet.create({
  body: { flex: 1, backgroundColor: colors.page },
  origin: { fontSize: 13, lineHeight: 20, color: colors.faint },
});
