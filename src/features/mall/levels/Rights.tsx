/*
 * Shows the rights of membership in a grid, described for the level selected in the carousel. The
 * whole list is drawn at every level; selecting another one changes the heading, the descriptions
 * and which rights are dimmed.
 */
import { StyleSheet, View } from 'react-native';
import { IntegralUrlPrefix } from '#/api/clientConfig';
import { newRouteTo } from '#/navigation/newRouteTo';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { radii, spaces } from '#/ui/theme';
import type { LevelRight } from './loadLevels';
import type { MemberLevel } from './memberLevels';
import { night } from './night';

/**
 * The count in the heading is the selected level's own num and is not counted from rights.
 */
type Props = { rights: readonly LevelRight[]; selected: MemberLevel };

/** All rights, as they are at one level. */
export function Rights({ rights, selected }: Props) {
  // With level 2 selected, a right that requires 3 is dimmed and one that requires 2 is not; a
  // missing requirement compares as false and stays bright. Dimmed rights can still be pressed.
  // The link takes access less 2, so access "5" opens benefits/3, and desc is indexed by the level
  // number as it is.
  return (
    <>
      <Text style={styles.line}>
        {selected.name}会员享受<Text style={styles.count}>{` ${selected.num}项 `}</Text>等级权益
      </Text>
      <View style={styles.grid}>
        {rights.map(({ access, icon, name, desc, requiredLevel }) => (
          <Touchable
            key={access}
            onPress={() => newRouteTo(`${IntegralUrlPrefix()}/benefits/${Number(access) - 2}`)}
            style={[styles.right, Number(requiredLevel) > selected.level && styles.withheld]}
          >
            <SizedPicture source={icon} width={44} style={styles.icon} />
            <Text style={styles.name}>{name}</Text>
            <Text style={styles.desc}>{desc?.[selected.level]}</Text>
          </Touchable>
        ))}
      </View>
    </>
  );
}

/**
 * A quarter of the width each puts four rights in a row.
 */
const styles = StyleSheet.create({
  line: {
    marginTop: spaces.xl,
    fontSize: 15,
    lineHeight: 21,
    color: night.text,
    textAlign: 'center',
  },
  count: { fontWeight: '700', color: night.gold },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: spaces.l,
    padding: spaces.m,
    paddingVertical: spaces.l,
  },
  right: { width: '25%', alignItems: 'center' },
  withheld: { opacity: 0.48 },
  icon: { borderRadius: radii.pill },
  name: { marginTop: 6, fontSize: 13, lineHeight: 19, color: night.text, textAlign: 'center' },
  desc: { fontSize: 11, lineHeight: 16, color: night.faint, textAlign: 'center' },
});
