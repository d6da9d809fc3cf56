import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DEVICE_INFO } from '#/core/globals';
import { BASE_COLOR } from '#/core/layout';
import { uniqueDeviceId } from '#/core/uniqueDeviceId';
import { useAppStore } from '#/core/useStores';

const PRIVACY = '《隐私政策》';
const AGREEMENT = '《用户协议》';

/** The first start on Android: nothing that collects device data runs before the student agrees. */
export function GuideView() {
  const appStore = useAppStore();
  const [hasDeclined, setDeclined] = useState(false);

  const accept = async () => {
    DEVICE_INFO.deviceId = await uniqueDeviceId();
    await appStore.setDeviceId(DEVICE_INFO.deviceId, true);
  };

  return (
    <View style={styles.veil}>
      <View style={styles.dialog}>
        <Text style={styles.title}>温馨提示</Text>
        {hasDeclined ? (
          <Text style={styles.text}>
            如果您不同意 <Text style={styles.link}>{AGREEMENT}</Text> 和{' '}
            <Text style={styles.link}>{PRIVACY}</Text>
            {'，很遗憾我们将无法为您提供服务。\n您需要同意以上协议后，才能使用Orvane留学。\n'}
            我们将严格按照相关法律法规要求，坚决保障您的个人隐私和信息安全。
          </Text>
        ) : (
          <Text style={styles.text}>
            {'\u2003\u2003'}
            欢迎使用Orvane留学app，我们非常重视您的隐私保护和个人信息保护，请您在使用前仔细阅读
            <Text style={styles.link}>{PRIVACY}</Text>和<Text style={styles.link}>{AGREEMENT}</Text>
            全部条款，同意并接受全部条款后再开始使用我们的服务。我们将在您同意后，为基础网络通信、消息推送、应用统计分析、广告转化归因、在线客服等目的初始化相关第三方
            SDK；其中巨量引擎转化SDK、火山引擎统计SDK可能收集设备信息、AndroidID（Android
            ID）、OAID、IP地址、网络状态、MAC地址及广告交互数据，个推公共库SDK/Gtc可能收集设备标识（含
            GAID）、IP地址、网络类型和应用列表信息。具体目的、方式、范围请见《隐私政策》中的第三方SDK清单和第三方信息共享清单。
          </Text>
        )}
        <View style={styles.buttons}>
          {!hasDeclined && (
            <Pressable role="button" style={styles.button} onPress={() => setDeclined(true)}>
              <Text style={styles.decline}>不同意</Text>
            </Pressable>
          )}
          <Pressable role="button" style={[styles.button, styles.accept]} onPress={accept}>
            <Text style={styles.acceptText}>同意并继续</Text>
          </Pressable>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  veil: {
    ...StyleSheet.absoluteFill,
    backgroundColor: '#00000099',
    justifyContent: 'center',
    alignItems: 'center',
  },
  dialog: { width: 311, padding: 20, borderRadius: 16, backgroundColor: 'white' },
  title: { fontSize: 18, fontWeight: '600', color: '#303030', textAlign: 'center' },
  text: { marginTop: 12, fontSize: 13, lineHeight: 21, color: '#5A5A5A' },
  link: { color: BASE_COLOR },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 20 },
  button: {
    flex: 1,
    height: 44,
    borderRadius: 22,
    backgroundColor: '#F2F4F7',
    justifyContent: 'center',
    alignItems: 'center',
  },
  accept: { backgroundColor: BASE_COLOR },
  decline: { fontSize: 15, color: '#5A5A5A' },
  acceptText: { fontSize: 15, fontWeight: '600', color: 'white' },
});
