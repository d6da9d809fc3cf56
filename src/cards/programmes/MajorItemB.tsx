import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { showsConsultEntries } from '#/account/showsConsultEntries';
import type { Id } from '#/api/catalogue/Id';
import { contentUrl } from '#/core/addresses/contentUrl';
import { useUserStore } from '#/core/state/useStores';
import { PlainView } from '#/ui/lists/PlainView';
import { Picture } from '#/ui/pictures/Picture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import { ChipLine } from '../ChipLine';
import { texts } from '../texts';
import { classNames } from './classNames';
import type { MajorListRow } from './MajorListRow';
import { ProgrammeNote } from './ProgrammeNote';
import { rowStyles } from './rowStyles';

type Props = { data: MajorListRow; onPress: (id: Id) => void; style?: StyleProp<ViewStyle> };

/** A longer first note leaves no room for the second. */
const SHORT_NOTE = 20;

/** One of a university's own programmes. */
export const MajorItemB = observer(function MajorItemB({ data, onPress, style }: Props) {
  const { edu_years, edu_fee } = data;
  const showsFee = showsConsultEntries(useUserStore().info);
  const chips = classNames(data);
  const first = data.personalization_first_value ?? '';
  const second = first.length > SHORT_NOTE ? '' : (data.personalization_second_value ?? '');

  return (
    <Touchable
      activeOpacity={0.7}
      onPress={() => onPress(data.id)}
      style={[rowStyles.card, styles.card, style]}
    >
      <Text numberOfLines={1} style={[texts.title, styles.strong]}>
        {data.major_cname}
      </Text>
      <Text numberOfLines={1} style={[texts.body, styles.english]}>
        {data.major_ename}
      </Text>
      {Boolean(edu_years || edu_fee) && (
        <PlainView style={rowStyles.line}>
          <Fact icon="time" name="时长" value={edu_years} />
          {showsFee && (
            <>
              <PlainView style={[rowStyles.divider, styles.divider]} />
              <Fact icon="cost" name="学费" value={edu_fee} />
            </>
          )}
        </PlainView>
      )}
      {chips.length > 0 && <ChipLine texts={chips} />}
      {Boolean(first || second) && (
        <PlainView style={rowStyles.line}>
          {first !== '' && <ProgrammeNote icon="case-count" text={first} marksDigits />}
          {Boolean(first && second) && <PlainView style={[rowStyles.divider, styles.divider]} />}
          {second !== '' && <ProgrammeNote icon="status" text={second} />}
        </PlainView>
      )}
    </Touchable>
  );
});

const Fact = ({ icon, name, value }: { icon: string; name: string; value?: string | null }) => (
  <>
    <Picture source={contentUrl(`orv-app/univ/${icon}.png`)} style={styles.icon} />
    <Text numberOfLines={1} style={[texts.body, rowStyles.yields]}>
      {`${name} `}
      <Text style={styles.strong}>{value || '/'}</Text>
    </Text>
  </>
);

const styles = StyleSheet.create({
  card: { gap: 2 },
  strong: { fontWeight: '500', color: colors.title },
  english: { color: colors.faint },
  icon: { width: 18, height: 18, marginRight: -2 },
  divider: { height: 10, marginHorizontal: 3 },
});
