/*
 * Draws one entry of the plan as a card: logo, school with its rank, programme, a line of facts,
 * and its gear at the right. The same card serves the live list and the poster; whether it reacts
 * to presses depends on the handler alone.
 */
import { observer } from 'mobx-react-lite';
import { Pressable, StyleSheet, View } from 'react-native';
import { createAdaptiveStyleSheet } from '#/core/device/layout';
import { isSet } from '#/core/values/isSet';
import { AwaitedLogo } from '#/ui/share/report/AwaitedPicture';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { GearPosition } from '../GearPosition';
import type { Amount, ChoiceItem } from '../records';
import { SchoolLine } from '../SchoolLine';
import { useIsWhite } from '../useIsWhite';

/**
 * Joins value and unit, so a value of 2 with the unit 年 reads 2年. A missing amount or an unset
 * value gives '/', and a missing unit leaves the bare value.
 */
const amountText = (amount?: Amount | null) =>
  amount && isSet(amount.value) ? `${amount.value}${amount.unit ?? ''}` : '/';

type Props = { data: ChoiceItem; onPress?: (entry: ChoiceItem) => void };

export const SchemeItem = observer(function SchemeItem({ data, onPress }: Props) {
  // Gates the fee together with its divider. The duration is shown either way, and the whole line
  // is left out when the entry has neither amount.
  const showsFee = useIsWhite();
  return (
    <Pressable
      role="button"
      disabled={!onPress}
      onPress={() => onPress?.(data)}
      style={styles.card}
    >
      <AwaitedLogo uri={data.collegg_logo} style={styles.logo} />
      <View style={styles.texts}>
        <SchoolLine name={data.univ_name} qs={data.major_qs} />
        <Text numberOfLines={1} style={styles.programme}>
          {data.major_cname}
        </Text>
        {!!(data.edu_years || data.edu_fee) && (
          <View style={styles.facts}>
            <Text style={styles.fact}>项目时长 {amountText(data.edu_years)}</Text>
            {showsFee && (
              <>
                <View style={styles.divider} />
                <Text numberOfLines={1} style={[styles.fact, styles.fee]}>
                  项目学费 {amountText(data.edu_fee)}
                </Text>
              </>
            )}
          </View>
        )}
      </View>
      <GearPosition data={data} />
    </Pressable>
  );
});

/**
 * flex: 1 gives the card the width that a checkbox beside it leaves over. Inside, the texts take
 * what logo and gear don't use, so long names are cut to one line and don't push the gear out.
 */
const styles = createAdaptiveStyleSheet({
  card: {
    flex: 1,
    height: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 10,
    borderRadius: radii.s,
    backgroundColor: colors.white,
  },
  logo: {
    width: 36,
    height: 36,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.line,
    borderRadius: 2,
  },
  texts: { flex: 1, gap: 1 },
  programme: { fontSize: 12, lineHeight: 17, color: colors.text },
  facts: { flexDirection: 'row', alignItems: 'center' },
  fact: { fontSize: 10, lineHeight: 15, color: '#364164' },
  fee: { flex: 1 },
  divider: { width: 1, height: 9, marginHorizontal: 6, backgroundColor: '#CBCED7' },
});
