/*
 * Fills a SubjectCard with a programme's picture, its title on a yellow strip, and a line with
 * duration and fee. The picture and the card's behaviour are left to SubjectPicture and
 * SubjectCard, which get the same record.
 */
import { StyleSheet } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { adaptW, WIDTH } from '#/core/device/layout';
import { PlainText } from '#/ui/lists/PlainText';
import { PlainView } from '#/ui/lists/PlainView';
import { Picture } from '#/ui/pictures/Picture';
import { colors } from '#/ui/theme';
import { CARD_WIDTH } from './cardWidth';
import { type CardProps, SubjectCard } from './SubjectCard';
import { SubjectPicture } from './SubjectPicture';

/** A programme. */
export function MajorCard({ info, show_type }: CardProps) {
  // School and programme are joined without a space, and a missing one adds nothing instead of the
  // word 'undefined'. One of duration and fee is enough for the line below, where the other then
  // reads '/'.
  const { school_name, major_cname_abbr, edu_year, fee_text } = info;
  return (
    <SubjectCard
      kind="major"
      info={info}
      show_type={show_type}
      picture={
        <SubjectPicture info={info} height={1.12 * CARD_WIDTH} quality={85}>
          <PlainView style={styles.title}>
            <Picture source={STRIP} contentFit="fill" style={styles.strip} />
            <PlainText numberOfLines={2} style={styles.name}>
              {(school_name ?? '') + (major_cname_abbr ?? '')}
            </PlainText>
          </PlainView>
        </SubjectPicture>
      }
    >
      {Boolean(edu_year || fee_text) && (
        <PlainView style={styles.facts}>
          <PlainText numberOfLines={1} style={styles.fact}>
            {'时长 '}
            <PlainText style={styles.value}>{edu_year || '/'}</PlainText>
          </PlainText>
          <PlainView style={styles.line} />
          <PlainText numberOfLines={1} style={[styles.fact, styles.fee]}>
            {'学费 '}
            <PlainText style={styles.value}>{fee_text || '/'}</PlainText>
          </PlainText>
        </PlainView>
      )}
    </SubjectCard>
  );
}

const STRIP = contentUrl('orv-app/univ/bg-major-yellow.png');
/** On narrower phones 11 would cut the fee within its figure, which then reads as another fee. */
const FACT_SIZE = WIDTH < 360 ? adaptW(11) : 11;

/**
 * The strip is drawn before the name, so it lies behind it, and reaches 5 below the title. In the
 * line of facts the duration keeps its width and the fee alone gives way: its style comes later in
 * the array, so its flexShrink of 1 replaces the 0. The values sit inside their label's text, so
 * they take over its size and change just weight and colour.
 */
const styles = StyleSheet.create({
  title: { marginHorizontal: 10 },
  strip: { position: 'absolute', left: 0, right: 0, bottom: -5, height: 30 },
  name: {
    fontSize: adaptW(18),
    lineHeight: adaptW(25),
    fontWeight: 'bold',
    textAlign: 'center',
    color: colors.white,
    textShadowColor: '#000000B3',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 4,
  },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  fact: { flexShrink: 0, fontSize: FACT_SIZE, lineHeight: 16, color: colors.text },
  fee: { flexShrink: 1 },
  value: { fontWeight: 'bold', color: colors.title },
  line: { width: 1, height: 9, backgroundColor: colors.faint, opacity: 0.5 },
});
