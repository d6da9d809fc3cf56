/*
 * Draws ranks in a chart and, on Android, puts a second view in place of one that fails or isn't
 * ready in time.
 */
import { useEffect, useState } from 'react';
import { IS_ANDROID } from '#/core/device/platform';
import { clock } from '#/core/time/clock';
import { ChartView } from '#/ui/chart/ChartView';
import { rankTrend } from './rankTrend';

const PATIENCE = 1800;

type Props = { datax: readonly string[]; datay: readonly unknown[] };

export function RankTrendChart({ datax, datay }: Props) {
  const options = rankTrend(datax, datay);
  // The key is the options' text: equal data keeps the chart, while changed data mounts a new one
  // with both flags false.
  return <WatchedChart key={JSON.stringify(options)} options={options} />;
}

/** Android's web views sometimes stay blank in a list. A second one usually draws. */
function WatchedChart({ options }: { options: object }) {
  const [isReady, setReady] = useState(false);
  const [isRenewed, setRenewed] = useState(false);

  useEffect(() => {
    // Becoming ready reruns the effect, whose cleanup is what `after` returned.
    if (IS_ANDROID && !isReady) return clock.after(PATIENCE, () => setRenewed(true));
  }, [isReady]);

  return (
    <ChartView
      key={`line-chart-${Number(isRenewed)}`}
      options={options}
      isTouchable={false}
      onReport={({ type }) => type === 'chart_ready' && setReady(true)}
      onError={() => IS_ANDROID && setRenewed(true)}
    />
  );
}
