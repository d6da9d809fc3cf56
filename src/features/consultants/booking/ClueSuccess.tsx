/*
 * Tells the student that the booking went through and that the consultant will call. It is a fixed
 * page: it takes no parameters and loads no data of its own, so it can't name the consultant. Its
 * one button leads to the home tab.
 */
import { StyleSheet, View } from 'react-native';
import { openTab } from '#/navigation/openTab';
import { Btn } from '#/ui/buttons/Btn';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Page } from '#/ui/page/Page';
import { Picture } from '#/ui/pictures/Picture';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { artwork } from '../artwork';

export const ClueSuccess = () => (
  <Page title="预约成功">
    <View style={styles.body}>
      <Picture source={artwork('booked')} style={styles.picture} />
      <Text style={styles.title}>预约成功</Text>
      <Text style={styles.hint}>顾问老师将尽快联系您，请保持手机畅通</Text>
      <Btn onPress={() => openTab('home')} style={styles.button}>
        返回首页
      </Btn>
    </View>
    <BottomSafeSpacer />
  </Page>
);

/**
 * The body takes all the free height, which leaves the spacer at the foot of the page.
 */
const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', paddingTop: 80 },
  picture: { width: 128, height: 128 },
  title: { marginTop: 20, fontSize: 20, lineHeight: 28, fontWeight: '600', color: colors.title },
  hint: { marginTop: 8, marginBottom: 40, fontSize: 14, lineHeight: 20, color: colors.faint },
  button: { width: 200, borderRadius: 20, backgroundColor: colors.brand },
});
