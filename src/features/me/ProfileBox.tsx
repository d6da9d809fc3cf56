/*
 * Shows the avatar, name and points of a signed-in student, or a row that starts the login. The
 * token decides between the two, both for what is drawn and for what a press does. Each press is
 * recorded before it leads on.
 */
import { Image } from 'expo-image';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/account/profile/Avatar';
import { ClickTypes } from '#/api/analytics';
import { IntegralUrlPrefix } from '#/api/clientConfig';
import { TouchableCard } from '#/cards/TouchableCard';
import { contentUrl } from '#/core/addresses/contentUrl';
import { PD_14 } from '#/core/device/layout';
import { stores } from '#/core/state/stores';
import { useUserStore } from '#/core/state/useStores';
import { numberFormat } from '#/core/text/numberFormat';
import { newRouteTo } from '#/navigation/newRouteTo';
import { ChevronRight } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { MeRecord } from './useMeRecord';

const AVATAR = 42;

/** Who is signed in, or the way to do it. */
export const ProfileBox = observer(function ProfileBox({ record }: { record: MeRecord }) {
  const { info, integral } = useUserStore();
  // Serves the signed-out row, the signed-in card and its edit button, so it has to tell both
  // states apart itself.
  const onLogin = () => {
    // User info without a token is treated as signed out and leads to the login.
    if (info?.token) {
      record(ClickTypes.UserSetting);
      newRouteTo('usersetting');
    } else {
      record(ClickTypes.Login);
      // The login runs on by itself. Nothing here waits for it: the box is an observer and is
      // drawn again when the user store changes.
      void stores.onePassStore.login();
    }
  };

  // The return must stay below the store hook, since React needs the same hooks on each render.
  // Past it TypeScript knows that info is there, which the avatar and the name rely on.
  if (!info?.token) {
    return (
      <Touchable onPress={onLogin} style={styles.box}>
        <Avatar size={AVATAR} />
        <Text style={styles.name}>点击登录</Text>
        <ChevronRight size={20} color={colors.title} />
      </Touchable>
    );
  }

  // Opens the points page from its own touchable within the card, with its own click type, so the
  // points and the profile are counted apart. The prefix is asked for at the press, not when the
  // module loads.
  const openPoints = () => {
    record(ClickTypes.Intergral);
    newRouteTo(`${IntegralUrlPrefix()}/`);
  };
  return (
    <TouchableCard onPress={onLogin} style={styles.box}>
      <Avatar uri={info.avatar} size={AVATAR} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {info.nicker}
        </Text>
        <Touchable hitSlop={8} onPress={openPoints} style={styles.points}>
          <Image source={contentUrl('orv-app/h5/mission/gold-coin-2.png')} style={styles.coin} />
          <Text style={styles.pointsText}>{`${numberFormat(integral)}积分`}</Text>
          <ChevronRight size={12} color={colors.text} />
        </Touchable>
      </View>
      <Touchable onPress={onLogin} style={styles.edit}>
        <Text style={styles.editText}>编辑资料</Text>
      </Touchable>
    </TouchableCard>
  );
});

/**
 * The column of texts takes the free width, which keeps the edit button at the right edge and cuts
 * a long name to one line. The ground of the points is white at about 70 percent, so the page's
 * gradient shines through.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: PD_14,
    paddingVertical: 10,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  name: { fontSize: 18, lineHeight: 25, fontWeight: '600', color: colors.title },
  points: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    height: 20,
    paddingHorizontal: 6,
    borderRadius: radii.pill,
    backgroundColor: '#FFFFFFB3',
  },
  coin: { width: 12, height: 12 },
  pointsText: { fontSize: 12, lineHeight: 17, color: colors.text },
  edit: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: colors.brand,
    borderRadius: radii.pill,
  },
  editText: { fontSize: 12, lineHeight: 17, color: colors.brand },
});
