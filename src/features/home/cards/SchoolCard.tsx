import { StyleSheet } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { Picture } from '#/ui/pictures/Picture';
import { radii } from '#/ui/theme';
import { CARD_WIDTH } from './cardWidth';
import { type CardProps, SubjectCard } from './SubjectCard';
import { SubjectPicture } from './SubjectPicture';

export function SchoolCard({ info, show_type }: CardProps) {
  return (
    <SubjectCard
      kind="school"
      info={info}
      show_type={show_type}
      picture={<SubjectPicture info={info} height={1.08 * CARD_WIDTH} />}
    >
      {Boolean(Number(info.qs)) && (
        <PlainView style={styles.chip}>
          <Picture source={QS} style={styles.logo} />
          <PlainText style={styles.rank}>{`第${info.qs}名`}</PlainText>
        </PlainView>
      )}
    </SubjectCard>
  );
}

const QS = contentUrl('orv-app/univ/QS.png');

const styles = StyleSheet.create({
  chip: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingRight: 6,
    borderRadius: radii.s,
    overflow: 'hidden',
    backgroundColor: '#FFEDDF',
  },
  logo: { width: 27, height: 18 },
  rank: { fontSize: 11, lineHeight: 18, fontWeight: '500', color: '#C85A10' },
});
