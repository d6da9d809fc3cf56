import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { contentUrl, legalPageUrl } from '#/core/addresses/contentUrl';
import { BaseStyle } from '#/core/device/layout';
import { IS_ANDROID } from '#/core/device/platform';
import { DEVICE_INFO } from '#/core/settings/globals';
import { stores } from '#/core/state/stores';
import { useAppStore, useUserStore } from '#/core/state/useStores';
import { newRouteTo } from '#/navigation/newRouteTo';
import { ActionSheet } from '#/ui/dialogs/ActionSheet';
import { CustomHeader } from '#/ui/header/CustomHeader';
import { useLayer } from '#/ui/layers/useLayer';
import { Page } from '#/ui/page/Page';
import { useGoBack } from '#/ui/page/useGoBack';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';
import { SettingMenuCell } from './SettingMenuCell';
import { aboutUrl, sharedListUrl } from './settingLinks';
import { signOut } from './signOut';

type Row = { title: string; icon: string; value?: string; onPress?: () => void };
type Section = { title: string; rows: Row[] };

const LOGOUT = [{ id: 1, name: '退出' }] as const;

const iconUrl = (name: string) => contentUrl(`orv-app/preferenceSettingV2/${name}.png`);

/** The way to everything about the account and the app. */
export const SettingPage = observer(function SettingPage() {
  const isSignedIn = Boolean(useUserStore().info?.token);
  const { html } = useAppStore().config;
  const logoutSheet = useLayer();
  const goBack = useGoBack();
  const openAuthorization = usePressGuard(() => newRouteTo('privacyauthorization'));
  const openSharedList = usePressGuard(() => newRouteTo(sharedListUrl(html)));

  const openProfile = () => {
    if (isSignedIn) newRouteTo('usersetting');
    else void stores.onePassStore.login('usersetting');
  };
  const onLogout = () => {
    signOut();
    newRouteTo('home');
    goBack();
  };

  const sections: (Section | false)[] = [
    {
      title: '账号与安全',
      rows: [
        { title: '个人信息', icon: 'gerenxinxi_icon', onPress: openProfile },
        {
          title: '修改密码',
          icon: 'xiugaimima_icon',
          onPress: () => newRouteTo('modifypasspage'),
        },
      ],
    },
    isSignedIn && {
      title: '通知与偏好',
      rows: [
        { title: '消息设置', icon: 'xiaoxishezhi', onPress: () => newRouteTo('messageset') },
        { title: '偏好设置', icon: 'pianhaoshezhi', onPress: () => newRouteTo('preferencesetv2') },
      ],
    },
    {
      title: '隐私与合规',
      rows: [
        { title: '授权管理', icon: 'shouqunguanli', onPress: openAuthorization },
        ...(IS_ANDROID
          ? [
              { title: '第三方共享信息清单', icon: 'disanfang_icon', onPress: openSharedList },
              {
                title: '隐私政策',
                icon: 'yinsi_icon',
                onPress: () => newRouteTo(legalPageUrl('privacy')),
              },
              {
                title: '用户协议',
                icon: 'yonghuxieyi_icon',
                onPress: () => newRouteTo(legalPageUrl('agreement')),
              },
            ]
          : []),
      ],
    },
    {
      title: '更多信息',
      rows: [
        { title: '关于我们', icon: 'guanyuwomen_icon', onPress: () => newRouteTo(aboutUrl(html)) },
        { title: '当前版本', icon: 'dangqianbanben_icon', value: DEVICE_INFO.version },
        ...(isSignedIn
          ? [
              {
                title: '注销账号',
                icon: 'zhuxiaozhanghao_icon',
                onPress: () => newRouteTo('deregister'),
              },
            ]
          : []),
      ],
    },
  ];

  return (
    <Page header={<CustomHeader title="设置" />}>
      <ScrollView
        showsVerticalScrollIndicator={false}
        style={styles.page}
        contentContainerStyle={styles.content}
      >
        {sections.map(
          (section) =>
            section && (
              <View key={section.title}>
                <Text style={[BaseStyle.f12, styles.heading]}>{section.title}</Text>
                <View style={styles.card}>
                  {section.rows.map(({ icon, ...row }, index) => (
                    <SettingMenuCell
                      key={row.title}
                      {...row}
                      icon={iconUrl(icon)}
                      isShowBottomLine={index < section.rows.length - 1}
                    />
                  ))}
                </View>
              </View>
            ),
        )}
        {isSignedIn && (
          <Touchable onPress={() => logoutSheet.open()} style={styles.logout}>
            <Text style={BaseStyle.f14}>退出登录</Text>
          </Touchable>
        )}
      </ScrollView>
      <ActionSheet
        layer={logoutSheet}
        title="你确定要退出登录吗?"
        action={LOGOUT}
        onSelect={onLogout}
      />
    </Page>
  );
});

const styles = StyleSheet.create({
  page: { backgroundColor: colors.page },
  content: { paddingHorizontal: 14, paddingBottom: 40 },
  heading: { marginTop: 16, marginBottom: 8, marginLeft: 4, color: colors.faint },
  card: { borderRadius: radii.m, overflow: 'hidden', backgroundColor: colors.white },
  logout: {
    height: 55,
    marginTop: 24,
    borderRadius: radii.m,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.white,
  },
});
