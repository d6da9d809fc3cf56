/*
 * Lists the ways to apply for a post as radio rows, for the panel of the internship library. The
 * rows come from `DELIVERY_WAYS`, and a tap hands the row's id to the caller, who keeps the
 * choice.
 */
import { StyleSheet, View } from 'react-native';
import { adaptW, BaseStyle, PD_20 } from '#/core/device/layout';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { BY_MAIL, DELIVERY_WAYS } from './internshipFilter';

/**
 * `chosen` is compared strictly, so it has to be a number like the ids; the string form of an id
 * would mark no row.
 */
type Props = { chosen: number; onChoose: (id: number) => void };

/**
 * The `BY_MAIL` row carries a badge for signed clients, but can be tapped by everybody; the caller
 * deals with those who aren't.
 */
export const DeliveryWays = ({ chosen, onChoose }: Props) => (
  <View role="radiogroup">
    {DELIVERY_WAYS.map(({ id, name }) => (
      <Touchable
        key={id}
        role="radio"
        aria-checked={id === chosen}
        onPress={() => onChoose(id)}
        style={[BaseStyle.row, BaseStyle.bottomLine, styles.row]}
      >
        <Text style={[styles.name, id === chosen && styles.chosen]}>{name}</Text>
        {id === BY_MAIL && (
          <SizedPicture
            source="assets/Internship-exclusive.png"
            alt="签约学员专属"
            width={adaptW(67.5)}
            height={adaptW(17)}
          />
        )}
      </Touchable>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { height: 44, gap: adaptW(8), marginLeft: PD_20 },
  name: { fontSize: 16, lineHeight: 22, color: colors.title },
  chosen: { fontWeight: '500', color: colors.deepBlue },
});
