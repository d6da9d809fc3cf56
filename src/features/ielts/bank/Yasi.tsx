/*
 * Shows the entrance page with two buttons, both of which go through `openSignedIn` with the name
 * of a route and a click log of their own. The page keeps no state and loads nothing itself; it
 * reports the visit when it is shown.
 */
import { View } from 'react-native';
import { PageNames } from '#/api/analytics';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { useVisit } from '#/ui/page/useVisit';
import { logClick } from '../clickLog';
import { IeltsPage } from '../page/IeltsPage';
import { openSignedIn } from '../page/openSignedIn';
import { PillButton } from '../page/PillButton';

/** The entrance: to the question bank, or to the mock exam. */
export function Yasi() {
  useVisit(PageNames.Yasi);
  return (
    <IeltsPage
      title="雅思口语题库"
      ground="index-bg2.png"
      share={{ path: '/subpages/yasi/index', onPress: () => logClick('index', 'share') }}
    >
      <View style={styles.buttons}>
        <PillButton
          title="雅思口语题库"
          hint="part1-3 各个击破"
          onPress={() => openSignedIn('yasilist', () => logClick('index', 'experience'))}
        />
        <PillButton
          title="雅思口语模考"
          hint="模拟考试真实流程"
          isOutlined
          onPress={() => openSignedIn('mocktest', () => logClick('mock_exam_login', 'login'))}
        />
      </View>
    </IeltsPage>
  );
}

/**
 * The buttons are pinned to the lower edge, 60 above the bottom, and so do not move with other
 * content of the page.
 */
const styles = createAdaptiveStyleSheet({
  buttons: { position: 'absolute', left: 20, right: 20, bottom: 60, gap: 16 },
});
