/*
 * Loads the page built from the chart's props into a web view and acts on the messages it posts
 * back. A still chart also sends itself as a picture, which either ends the wait of a report or
 * replaces the web view, depending on `capturesWebViews`. The page's text ties this together: it
 * is the source, what is awaited, and the mark of the chart that a picture belongs to.
 */
import { useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { isRecord } from '#/core/values/isRecord';
import { AwaitedPicture } from '../share/report/AwaitedPicture';
import { useAwaited } from '../share/report/pendingPictures';
import { PlatformWebView } from '../web/PlatformWebView';
import type { PhoneSettings } from '../web/WebViewProps';
import { capturesWebViews } from './capturesWebViews';
import { type Chart, chartPage } from './chartPage';

type ChartReport = Record<string, unknown>;

type Props = Chart & {
  style?: StyleProp<ViewStyle>;
  /** What the page says: "chart_ready", "chart_error", and whatever the script reports. */
  onReport?: (report: ChartReport) => void;
  /** The page didn't load, or has reported "chart_error". */
  onError?: () => void;
};

const PHONE: PhoneSettings = {
  originWhitelist: ['*'],
  textZoom: 100,
  cacheEnabled: true,
  scrollEnabled: false,
  bounces: false,
  nestedScrollEnabled: false,
};

function readReport(text: string): ChartReport | null {
  try {
    const report: unknown = JSON.parse(text);
    return isRecord(report) ? report : null;
  } catch {
    return null;
  }
}

/** A chart in a web view. One that `isStill` can be captured, and a report around it waits for it. */
export function ChartView({ style, onReport, onError, ...chart }: Props) {
  const { height = 240, isTouchable = true, isStill } = chart;
  const html = chartPage(chart);
  // Keeps the same object while the text is the same, so a render of the parent hands the web view
  // no new source.
  const source = useMemo(() => ({ html }), [html]);
  // Kept with the page it was drawn from: once the chart changes, the old picture no longer
  // matches and the web view returns.
  const [picture, setPicture] = useState({ html: '', uri: '' });
  const hasPicture = picture.html === html;
  const done = useAwaited(isStill && !hasPicture ? html : null);

  const fail = () => {
    done();
    onError?.();
  };
  const onMessage = (text: string) => {
    const report = readReport(text);
    if (!report) return;
    // An error reaches both callbacks, `onError` first; only the picture's message is kept from
    // `onReport`.
    if (report.type === 'chart_error') fail();
    if (report.type !== 'chart_picture') onReport?.(report);
    else if (capturesWebViews) done();
    else setPicture({ html, uri: String(report.uri) });
  };

  return (
    <View style={[{ height, pointerEvents: isTouchable ? 'auto' : 'none' }, style]}>
      {hasPicture ? (
        <AwaitedPicture uri={picture.uri} style={[styles.picture, { height }]} />
      ) : (
        <PlatformWebView source={source} phone={PHONE} onMessage={onMessage} onError={fail} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%' } });
