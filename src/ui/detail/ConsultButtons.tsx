import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import type { Id } from '#/api/catalogue/Id';
import { IS_DEBUG } from '#/core/settings/globals';
import { isOnlineCall } from '#/core/settings/isOnlineCall';
import { useAppStore } from '#/core/state/useStores';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii } from '../theme';
import { CountBadge } from './CountBadge';

type Props = {
  /** Of what the page shows. Testers read it before the words of the first button. */
  id?: Id;
  onCall: () => void;
  onChat: () => void;
};

/** The two ways to whoever is on duty: by telephone, or in the chat. Both share the row's width. */
export const ConsultButtons = observer(function ConsultButtons({ id = '', onCall, onChat }: Props) {
  return (
    <>
      <Touchable onPress={onCall} style={[styles.button, styles.call]}>
        <Text
          numberOfLines={1}
          style={[styles.label, styles.callLabel]}
        >{`${IS_DEBUG() ? id : ''}电话咨询`}</Text>
      </Touchable>
      <Touchable onPress={onChat} style={[styles.button, styles.chat]}>
        <Text style={styles.label}>{isOnlineCall() ? '在线咨询' : '预约咨询'}</Text>
        <CountBadge count={useAppStore().chatMessageNum} />
      </Touchable>
    </>
  );
});

const styles = StyleSheet.create({
  button: {
    flex: 1,
    height: 42,
    borderRadius: radii.pill,
    justifyContent: 'center',
    alignItems: 'center',
  },
  call: { backgroundColor: '#FFF1E8' },
  chat: { backgroundColor: colors.brand },
  label: { fontSize: 15, lineHeight: 21, fontWeight: '500', color: colors.white },
  callLabel: { color: colors.accent },
});
