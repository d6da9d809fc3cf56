/*
 * Shows a titled row of shortcuts with a close button, and decides at each press whether the
 * student can go straight there. With a token, or for an entry open to guests, the press is
 * recorded, the menu closes and the route opens. Otherwise the menu closes, the login opens with
 * the entry's address as redirectUrl, and a login click is recorded in place of the entry's own.
 */
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { contentUrl } from '#/core/addresses/contentUrl';
import { WIDTH } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { addressTo } from '#/navigation/addressTo';
import { newRouteTo } from '#/navigation/newRouteTo';
import { X } from '../icons';
import { CacheImage } from '../pictures/CacheImage';
import { Touchable } from '../Touchable';
import { Text } from '../text/Text';
import { colors, radii, spaces } from '../theme';
import { UnreadBadge } from './UnreadBadge';

/**
 * isForGuests does two jobs: it lets a press through without a token, and where it is false the
 * tile carries the unread badge. Another entry for logged-in students would therefore show the
 * message count as well.
 */
const entryDatas = [
  {
    id: 0,
    name: '首页',
    icon: '/orv-app/common/iconShouYe.png',
    url: addressTo('home', { tab: 0 }),
    buttonId: ClickTypes.BackHome,
    moduleName: '进入首页',
    isForGuests: true,
  },
  {
    id: 1,
    name: '消息',
    icon: '/orv-app/common/iconXiaoXi.png',
    url: 'msgcenter',
    buttonId: ClickTypes.Message,
    moduleName: '进入消息中心',
    isForGuests: false,
  },
];

type Entry = (typeof entryDatas)[number];

type Props = {
  onClose: () => void;
  /**
   * module_name is optional because the login click goes without one.
   */
  record: (click: { button_id: number; module_name?: string }) => void;
};

/** The upper part of the menus that drop from the top: the way home, and to the messages. */
export function QuickEntries({ onClose, record }: Props) {
  const open = ({ url, buttonId, moduleName, isForGuests }: Entry) => {
    // Read at the moment of the press, so a login since the last render counts although the
    // component is no observer.
    const isOpen = isForGuests || Boolean(stores.userStore.info?.token);
    if (isOpen) record({ button_id: buttonId, module_name: moduleName });
    onClose();
    newRouteTo(isOpen ? url : addressTo('login', { module_tag: 24, redirectUrl: url }));
    if (!isOpen) record({ button_id: ClickTypes.Login });
  };

  return (
    <View>
      <View style={styles.header}>
        <Text style={styles.title}>快捷入口</Text>
        <Touchable aria-label="关闭" onPress={onClose} hitSlop={10}>
          <X size={20} color={colors.text} />
        </Touchable>
      </View>
      <View style={styles.row}>
        {entryDatas.map((entry) => (
          <Touchable key={entry.id} onPress={() => open(entry)} style={styles.tile}>
            <CacheImage
              source={{ uri: contentUrl(entry.icon) }}
              style={styles.icon}
              resizeMode="contain"
            />
            <Text style={styles.name}>{entry.name}</Text>
            {!entry.isForGuests && <UnreadBadge top={-2} />}
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * A tile takes a fifth of what four gaps of 10 leave: with a WIDTH of 393 it is (393 - 28 - 40) /
 * 5 = 65 wide. Two entries thus fill two of five places.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    height: 44,
  },
  title: { fontSize: 16, lineHeight: 22, fontWeight: '600', color: colors.title },
  row: { flexDirection: 'row', gap: 10 },
  tile: {
    width: (WIDTH - 28 - 40) / 5,
    paddingVertical: spaces.s,
    borderRadius: radii.m,
    alignItems: 'center',
    backgroundColor: colors.page,
  },
  icon: { width: 23, height: 22 },
  name: { marginTop: 6, fontSize: 12, lineHeight: 17, color: colors.title },
});
