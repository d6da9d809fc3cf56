/*
 * Shows a query's result on a page with loading status, refresh and a link home. The one query
 * object feeds all of it: statusOf turns it into the page's status, and a refresh calls its
 * `refetch`.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useAcodeQuery } from '#/account/phone/useAcodeQuery';
import { PD_20 } from '#/core/device/layout';
import { newRouteTo } from '#/navigation/newRouteTo';
import { statusOf } from '#/ui/loading/statusOf';
import { Page } from '#/ui/page/Page';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, spaces } from '#/ui/theme';
import { usePressGuard } from '#/ui/usePressGuard';

/** The smallest screen that the cache drives. */
export function ExamplePage() {
  // `data` can be undefined before an answer arrives, so the count below falls back to 0.
  const query = useAcodeQuery();
  // The guard wraps the navigation itself, so the link must use `goHome`.
  const goHome = usePressGuard(() => newRouteTo('home'));

  return (
    <Page title="测试" status={statusOf(query)} onRefresh={() => void query.refetch()}>
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={styles.line}>useQuery 查询成功</Text>
        <Text style={styles.line}>地区分组：{query.data?.length ?? 0}</Text>
        {query.isRefetching && <Text style={styles.line}>刷新中...</Text>}
        <Touchable onPress={goHome}>
          <Text style={[styles.line, styles.link]}>跳转首页</Text>
        </Touchable>
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { gap: spaces.m, padding: PD_20 },
  line: { fontSize: 16, lineHeight: 24, color: colors.title },
  link: { color: colors.link },
});
