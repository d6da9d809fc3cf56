/*
 * Lays out the shareable picture of a comparison: a backdrop, a white box with the caller's table
 * fitted to the width, and a band with the report's code and a line of text. The same `report`
 * goes to the preview around it and gives the band its code.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { WIDTH } from '#/core/device/layout';
import { AwaitedPicture } from '#/ui/share/report/AwaitedPicture';
import { CodeBand } from '#/ui/share/report/CodeBand';
import { Fitted } from '#/ui/share/report/Fitted';
import { ReportPreview } from '#/ui/share/report/ReportPreview';
import type { Report } from '#/ui/share/report/useReport';
import { colors, radii } from '#/ui/theme';

type Props = { report: Report; line: string; children: ReactNode };

/** The picture of a comparison, of programmes and of universities alike. */
export const ComparisonReport = ({ report, line, children }: Props) => (
  <ReportPreview report={report} ground="#1D3686">
    <View style={styles.picture}>
      <AwaitedPicture path="/orv-app/major/bg-pk-share-long-2.png" style={styles.backdrop} />
      <View style={styles.box}>
        <Fitted room={WIDTH - 60}>{children}</Fitted>
      </View>
      <CodeBand code={report.code} line={line} />
    </View>
  </ReportPreview>
);

/**
 * At a WIDTH of 375 the backdrop is 335 wide. Less the padding of 8 on both sides that leaves 319,
 * and a fifth of it, 63.8, stays free above the box. The backdrop is out of the flow, so the
 * content sets the height and the overflow is clipped.
 */
const styles = StyleSheet.create({
  picture: { overflow: 'hidden', padding: 8, paddingTop: (WIDTH - 56) / 5 },
  backdrop: { position: 'absolute', top: 0, left: 0, width: WIDTH - 40, height: WIDTH * 2.05 },
  box: {
    paddingTop: 10,
    borderTopLeftRadius: radii.l,
    borderTopRightRadius: radii.l,
    backgroundColor: colors.white,
  },
});
