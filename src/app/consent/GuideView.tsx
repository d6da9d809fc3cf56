import { useEffect, useState } from 'react';
import { Image, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { WIDTH } from '#/core/device/layout';
import { uniqueDeviceId } from '#/core/device/uniqueDeviceId';
import { ExitAppModule } from '#/core/native/modules';
import { DEVICE_INFO } from '#/core/settings/globals';
import { useAppStore } from '#/core/state/useStores';
import { appStorage } from '#/core/storage/appStorage';
import { clock } from '#/core/time/clock';
import { toast } from '#/core/toast/toast';
import { useLayer } from '#/ui/layers/useLayer';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';
import { AgreementSheet, type LegalPage } from './AgreementSheet';

/** The system's own question comes when the consent has left the screen. */
const NOTIFICATION_DELAY = 300;

/** The first start on Android: nothing that collects device data runs before the student agrees. */
export function GuideView() {
  const appStore = useAppStore();
  const [hasDeclined, setDeclined] = useState(false);
  const legal = useLayer<LegalPage>();

  useEffect(() => {
    void appStore.hideBootSplashAfterLaunchReady('privacy_guide_visible');
  }, [appStore]);

  const decline = usePressGuard(() => setDeclined(true));
  const accept = usePressGuard(async () => {
    DEVICE_INFO.deviceId = await uniqueDeviceId();
    const stored = await appStore.setDeviceId(DEVICE_INFO.deviceId, true);
    if (stored === false) {
      toast.error('手机存储空间不足，请清理后重试');
      return;
    }
    // By now the root has taken this view away: what follows must not hang on it.
    clock.after(NOTIFICATION_DELAY, appStore.requestNotificationPermissionAfterPrivacyReady);
  });
  const giveUp = usePressGuard(async () => {
    await appStorage.removeItem('version').catch(() => {});
    ExitAppModule.exitApp();
  });

  const privacy = <LegalLink page="privacy" name="《隐私政策》" onPress={legal.open} />;
  const agreement = <LegalLink page="agreement" name="《用户协议》" onPress={legal.open} />;

  return (
    <View
      importantForAccessibility={legal.isOpen ? 'no-hide-descendants' : 'auto'}
      style={StyleSheet.absoluteFill}
    >
      <Image source={require('#/assets/login/launch_screen.png')} style={styles.picture} />
      <View style={styles.veil}>
        <View role="dialog" aria-label="温馨提示" style={styles.dialog}>
          <Text style={styles.title}>温馨提示</Text>
          <ScrollView style={styles.texts}>
            {hasDeclined ? (
              <Text style={styles.text}>
                如果您不同意 {agreement} 和 {privacy}
                {'，很遗憾我们将无法为您提供服务。\n您需要同意以上协议后，才能使用Orvane留学。\n'}
                我们将严格按照相关法律法规要求，坚决保障您的个人隐私和信息安全。
              </Text>
            ) : (
              <Text style={styles.text}>
                {'\u2003\u2003'}
                欢迎使用Orvane留学app，我们非常重视您的隐私保护和个人信息保护，请您在使用前仔细阅读
                {privacy}和{agreement}
                全部条款，同意并接受全部条款后再开始使用我们的服务。我们将在您同意后，为基础网络通信、消息推送、应用统计分析、广告转化归因、在线客服等目的初始化相关第三方
                SDK；其中巨量引擎转化SDK、火山引擎统计SDK可能收集设备信息、AndroidID（Android
                ID）、OAID、IP地址、网络状态、MAC地址及广告交互数据，个推公共库SDK/Gtc可能收集设备标识（含
                GAID）、IP地址、网络类型和应用列表信息。具体目的、方式、范围请见《隐私政策》中的第三方SDK清单和第三方信息共享清单。
              </Text>
            )}
          </ScrollView>
          <View style={styles.buttons}>
            {!hasDeclined && (
              <Pressable role="button" style={styles.button} onPress={decline}>
                <Text style={styles.quiet}>不同意</Text>
              </Pressable>
            )}
            <Pressable role="button" style={[styles.button, styles.accept]} onPress={accept}>
              <Text style={styles.acceptLabel}>同意并继续</Text>
            </Pressable>
          </View>
          {hasDeclined && (
            <Pressable role="button" style={styles.giveUp} onPress={giveUp}>
              <Text style={styles.quiet}>放弃使用</Text>
            </Pressable>
          )}
        </View>
      </View>
      <AgreementSheet layer={legal} />
    </View>
  );
}

type LinkProps = { page: LegalPage; name: string; onPress(page: LegalPage): void };

function LegalLink({ page, name, onPress }: LinkProps) {
  return (
    <Text role="link" style={styles.link} onPress={() => onPress(page)}>
      {name}
    </Text>
  );
}

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  veil: { flex: 1, backgroundColor: '#00000099', justifyContent: 'center', alignItems: 'center' },
  dialog: {
    width: Math.min(311, WIDTH - 40),
    maxHeight: '90%',
    padding: 20,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  title: { fontSize: 18, fontWeight: '600', color: colors.title, textAlign: 'center' },
  texts: { flexGrow: 0, marginTop: 12 },
  text: { fontSize: 13, lineHeight: 21, color: colors.text },
  link: { color: colors.brand },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 20 },
  button: {
    flex: 1,
    height: 44,
    borderRadius: radii.pill,
    backgroundColor: colors.page,
    justifyContent: 'center',
    alignItems: 'center',
  },
  accept: { backgroundColor: colors.brand },
  acceptLabel: { fontSize: 15, fontWeight: '600', color: colors.white },
  quiet: { fontSize: 15, color: colors.text },
  giveUp: { alignSelf: 'center', marginTop: 4, marginBottom: -8, padding: 10 },
});
