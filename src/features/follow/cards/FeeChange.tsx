/*
 * Tells of a changed tuition fee: always in the update's title, and outside America also as a box
 * with the old and new amounts side by side. One choice of direction sets the arrow, the colour
 * and the sign together, so they can't disagree.
 */
import { StyleSheet, View } from 'react-native';
import type { FeeContent } from '#/account/types';
import { isAmerican } from '#/api/regions';
import { isSet } from '#/core/values/isSet';
import { ArrowDown, ArrowUp, Wallet } from '#/ui/icons';
import { Text } from '#/ui/text/Text';
import { CardLabel } from './CardLabel';
import type { CardProps } from './CardProps';
import { isGiven } from './cardRules';
import { cardStyles, FALL, RISE } from './cardStyles';

/** American fees are told in words only. */
export function FeeChange({ info }: CardProps<FeeContent>) {
  // An update without content falls back to an empty object, so the title still shows.
  const { previousFee, currentFee, money_type, isRise, rise } = info.content ?? {};
  // The sign is put before `rise` as text: a rise of 500 reads +500, a fall of 500 reads -500.
  const [Arrow, color, sign] = isSet(isRise) ? [ArrowUp, RISE, '+'] : [ArrowDown, FALL, '-'];
  // Only the current fee passes a band, the direction's colour with alpha 33, which is 20%; the
  // previous one stays plain.
  const fee = (amount: FeeContent['currentFee'], band?: string) => (
    <View style={styles.fee}>
      <View>
        {band && <View style={[cardStyles.band, { backgroundColor: band }]} />}
        <Text style={cardStyles.figure}>{amount}</Text>
      </View>
      <Text style={cardStyles.note}>{money_type}</Text>
    </View>
  );

  return (
    <View style={cardStyles.body}>
      <CardLabel icon={Wallet}>专业学费信息变更</CardLabel>
      <Text style={cardStyles.text}>{info.title}</Text>
      {!isAmerican(info.country_id) && isGiven(previousFee) && (
        <View style={[cardStyles.box, cardStyles.row]}>
          <View style={cardStyles.column}>
            <Text style={cardStyles.note}>往期学费</Text>
            {fee(previousFee)}
          </View>
          <Arrow size={22} color={color} style={styles.arrow} />
          <View style={cardStyles.column}>
            <Text style={cardStyles.note}>当前学费</Text>
            {fee(currentFee, `${color}33`)}
            <Text style={cardStyles.note}>
              相较往期<Text style={{ color }}>{` ${sign}${rise ?? ''}`}</Text>
            </Text>
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fee: { flexDirection: 'row', alignItems: 'baseline', gap: 2 },
  arrow: { alignSelf: 'center' },
});
