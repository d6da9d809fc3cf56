/*
 * Shows a school's rank update as a title over a trend chart, which is mounted once the screen has
 * had focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RankContent } from '#/account/types';
import { Text } from '#/ui/text/Text';
import { radii } from '#/ui/theme';
import type { CardProps } from './CardProps';
import { BOX, cardStyles } from './cardStyles';
import { RankTrendChart } from './RankTrendChart';

export function SchoolRankChange({ info: { content }, selectId }: CardProps<RankContent>) {
  // The feed also reloads under other screens, where a chart has no size to be drawn in.
  const isFocused = useIsFocused();
  // Goes from false to true and not back, so a drawn chart stays when the screen loses focus.
  const [wasOnTop, setWasOnTop] = useState(false);
  // Set during rendering; without the second condition it would render endlessly.
  if (isFocused && !wasOnTop) setWasOnTop(true);

  // Keys and values come in the same order, and whole-number keys such as years ascend.
  const ranks = content?.ranks ?? {};
  return (
    <View style={cardStyles.body}>
      <Text style={cardStyles.text}>{content?.title}</Text>
      <View style={styles.chart}>
        {wasOnTop && (
          <RankTrendChart key={selectId} datax={Object.keys(ranks)} datay={Object.values(ranks)} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  chart: { height: 240, borderRadius: radii.m, overflow: 'hidden', backgroundColor: BOX },
});
