/*
 * Shows a year's application figures for a programme in three columns, each with its change
 * against the year before where one is given. The whole card is one touch target: a tap records
 * the click and then opens the UK figures of the programme.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import type { AdmissionsContent } from '#/account/types';
import { ClickTypes } from '#/api/analytics';
import { openUkFigures, UK_FIGURES_SOURCE } from '#/cards/programmes/ukFigures';
import { TrendingUp } from '#/ui/icons';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { CardLabel } from './CardLabel';
import type { CardProps } from './CardProps';
import { comparisonText, figureText, isGiven } from './cardRules';
import { cardStyles, RISE } from './cardStyles';
import { DetailDesc } from './DetailDesc';

/**
 * Each row holds a key prefix, a label and a unit. `acceptanceRate`, for instance, reads
 * `acceptanceRateNum` and `acceptanceRateCompare` and shows both with %. `as const` keeps the
 * prefixes literal, so the compiler can check the composed keys.
 */
const COLUMNS = [
  ['applicants', '申请人数', ''],
  ['admissions', '录取人数', ''],
  ['acceptanceRate', '录取率', '%'],
] as const;

export function ApplyRankChange({ info, postAnalyticsData }: CardProps<AdmissionsContent>) {
  // An update without content still renders: the title is left out and the columns get undefined
  // figures.
  const content = info.content ?? {};
  const open = () => {
    postAnalyticsData({
      button_id: ClickTypes.ApplyDataDetail,
      related_id: info.id,
      module_name: '消息类型：申录榜单',
    });
    openUkFigures(info.major_id ?? '');
  };

  return (
    <Touchable activeOpacity={0.7} onPress={open} style={cardStyles.body}>
      <CardLabel icon={TrendingUp}>{content.year}年申录榜单更新</CardLabel>
      {Boolean(content.title) && <DetailDesc desc={content.title} num={3} />}
      <View style={[cardStyles.box, cardStyles.row, { paddingHorizontal: 0 }]}>
        {COLUMNS.map(([key, label, unit], index) => {
          // The comparison line is left out when the server gave no change, while the column and
          // its figure stay.
          const change = content[`${key}Compare`];
          return (
            <Fragment key={key}>
              {index > 0 && <View style={cardStyles.rule} />}
              <View style={cardStyles.column}>
                <Text style={cardStyles.note}>{label}</Text>
                <Text style={cardStyles.figure}>{figureText(content[`${key}Num`], unit)}</Text>
                {isGiven(change) && (
                  <Text style={cardStyles.note}>
                    相较去年<Text style={{ color: RISE }}>{comparisonText(change, unit)}</Text>
                  </Text>
                )}
              </View>
            </Fragment>
          );
        })}
      </View>
      <Text style={cardStyles.note}>{UK_FIGURES_SOURCE}</Text>
    </Touchable>
  );
}
