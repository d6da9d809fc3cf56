/*
 * Lists the debugging actions in titled groups, below a box for opening routes and a notice with
 * the current API host and app version. The page holds the host shown and the disk cache's state
 * and passes both to debugGroups, which answers with the rows; DebugRow draws each row and runs
 * its action.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PD_20 } from '#/core/device/layout';
import { DEVICE_INFO, globals } from '#/core/settings/globals';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { FormScrollView } from '#/ui/page/FormScrollView';
import { Page } from '#/ui/page/Page';
import { Text } from '#/ui/text/Text';
import { colors, spaces } from '#/ui/theme';
import { DebugRow } from './DebugRow';
import { debugGroups } from './debugGroups';
import { RouteBox } from './RouteBox';
import { useDiskCache } from './useDiskCache';

/** For developers and testers. No menu leads here: only the access word and the floating button. */
export function DebugPage() {
  // The global is read only for the first render. After that the notice follows this state, so a
  // change of host has to go through `setApiHost` to show up on the page.
  const [apiHost, setApiHost] = useState(globals.API_HOST);
  const diskCache = useDiskCache();
  // Built on every render, so the rows get the current host and cache state. Titles serve as React
  // keys, so a row's title must be unique within its group.
  const groups = debugGroups({ apiHost, setApiHost, diskCache });

  return (
    <Page title="debug">
      <FormScrollView style={styles.page}>
        <RouteBox />
        <View style={styles.warning}>
          <Text style={styles.line}>
            1）每次切换域名后，token会自动清除,但是院校和服务页面不会更新。
          </Text>
          <Text style={styles.line}>
            2）当前域名地址：<Text style={styles.red}>{apiHost}</Text>
          </Text>
          <Text style={styles.line}>
            3）当前app版本：<Text style={styles.red}>{DEVICE_INFO.version}</Text>
          </Text>
        </View>
        {Object.entries(groups).map(([title, rows]) => (
          <View key={title}>
            <Text style={styles.group}>{title}</Text>
            {rows.map((row) => (
              <DebugRow key={row.title} {...row} />
            ))}
          </View>
        ))}
        <BottomSafeSpacer />
      </FormScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.page },
  warning: {
    gap: spaces.xs,
    paddingHorizontal: PD_20,
    paddingVertical: spaces.m,
    backgroundColor: '#FFF8E6',
  },
  line: { fontSize: 12, lineHeight: 18, color: colors.text },
  red: { color: colors.danger },
  group: {
    paddingHorizontal: PD_20,
    paddingTop: spaces.l,
    paddingBottom: spaces.s,
    fontSize: 13,
    lineHeight: 18,
    color: colors.faint,
  },
});
