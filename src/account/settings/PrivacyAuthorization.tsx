/*
 * Lists the phone's permissions with their purposes, and links to where they can be changed. The
 * permission rows all open the app's page in the system settings, while the other rows lead to
 * screens of the app itself. The card for closing an account depends on the user store, which
 * `observer` lets the page follow.
 */
import { observer } from 'mobx-react-lite';
import { ScrollView, StyleSheet, View } from 'react-native';
import { usePostAnalysisData } from '#/api/analytics';
import { openAppSystemSettings } from '#/core/native/systemSettings';
import { useUserStore } from '#/core/state/useStores';
import { toast } from '#/core/toast/toast';
import { newRouteTo } from '#/navigation/newRouteTo';
import type { ScreenProps } from '#/navigation/screenProps';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Page } from '#/ui/page/Page';
import { useVisit } from '#/ui/page/useVisit';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';
import { AuthorizationItem } from './AuthorizationItem';

/**
 * Pairs of title and purpose. The title is also the React key, so it must not occur twice. `as
 * const` keeps the pairs as tuples for the destructuring below.
 */
const PERMISSIONS = [
  ['位置', '用于附近机构推荐、定位服务'],
  ['照相机', '用于拍照上传功能'],
  ['相册', '用于选取照片上传'],
  ['麦克风', '用于语音消息、录音功能'],
  ['剪切板', '用于识别口令、分享码、链接，实现快速跳转'],
  ['通知', '用于向您发送留学资讯、活动提醒、客服消息等通知'],
] as const;

/** What the app asks the phone for, why, and the way to take it back. */
export const PrivacyAuthorization = observer(function PrivacyAuthorization({
  route: { params },
}: ScreenProps<'privacyauthorization'>) {
  // A user record without a token counts as signed out.
  const isSignedIn = Boolean(useUserStore().info?.token);
  // One guard serves all the permission rows, since they lead to the same place. A falsy answer
  // means that the settings didn't open, and only then is there a toast.
  const openSystem = usePressGuard(async () => {
    if (!(await openAppSystemSettings())) toast.error('打开系统设置失败，请稍后重试');
  });
  const openRecommendations = usePressGuard(() => newRouteTo('preferenceset'));
  const openDeregister = usePressGuard(() => newRouteTo('deregister'));

  // `params` is read without a check, so the route has to be given some.
  const { postAnalyticsData } = usePostAnalysisData(params.pageId);
  useVisit(postAnalyticsData, { again: params });

  // Recommendations are no permission of the phone, so their row stands apart from the list and,
  // as the last, drops its line. The account row passes an empty `actionText`, because leaving it
  // out would bring back the default wording.
  return (
    <Page title="隐私授权管理">
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Text style={styles.introduction}>
          为保证产品与功能的使用，Orvane留学会在特定场景下向你申请以下权限
        </Text>
        <Text style={styles.heading}>权限管理</Text>
        <View style={styles.card}>
          {PERMISSIONS.map(([title, description]) => (
            <AuthorizationItem
              key={title}
              title={title}
              description={description}
              onPress={openSystem}
            />
          ))}
          <AuthorizationItem
            title="推荐管理"
            description="个性化推荐院校和专业内容"
            isLast
            onPress={openRecommendations}
          />
        </View>
        {isSignedIn && (
          <>
            <Text style={styles.heading}>账户与数据</Text>
            <View style={styles.card}>
              <AuthorizationItem title="注销账户" actionText="" isLast onPress={openDeregister} />
            </View>
          </>
        )}
        <BottomSafeSpacer backgroundColor="transparent" />
      </ScrollView>
    </Page>
  );
});

/**
 * `overflow: 'hidden'` keeps the rows' white background within the round corners.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: colors.page },
  content: { paddingHorizontal: 14, paddingBottom: 24 },
  introduction: { marginTop: 14, fontSize: 13, lineHeight: 19, color: colors.faint },
  heading: {
    marginTop: 20,
    marginBottom: 8,
    fontSize: 15,
    lineHeight: 21,
    fontWeight: '600',
    color: colors.title,
  },
  card: { borderRadius: 6, overflow: 'hidden', backgroundColor: colors.white },
});
