/*
 * Draws one competition in the list: name, state picture, tags and logo above, and a line about
 * enrolment below. The row's status picks the word and the picture, while status, dates and the
 * current time give the line's text and its count of days.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { clock } from '#/core/time/clock';
import { ChevronRight } from '#/ui/icons';
import { PlainText as Text } from '#/ui/lists/PlainText';
import { PlainView as View } from '#/ui/lists/PlainView';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { colors, radii } from '#/ui/theme';
import { cardStyles } from '../frame/libraryLook';
import { cardTags, enrolmentLine, stateOf } from './raceTexts';
import type { RaceListItem } from './records';

/**
 * While the same row object is passed, memo skips rendering, so a mere render of the list does not
 * renew the count of days.
 */
export const RaceCard = memo(function RaceCard({ data }: { data: RaceListItem }) {
  const { word, picture } = stateOf(data);
  // The count is tested against undefined below, not for truthiness, because it can be 0 and is
  // then still shown: a status of 0 with its end 5 hours away gives 0.
  const { text, days, color } = enrolmentLine(data, clock.now());
  return (
    <>
      <View style={styles.top}>
        <View style={styles.lines}>
          <Text numberOfLines={2} style={styles.name}>
            {/* Keeps the name clear of the picture, and says to screen readers what that shows. */}
            <Text style={styles.room}>{`${word}   `}</Text>
            {data.name}
          </Text>
          <SizedPicture
            source={`orv-mp-taro/new-search/race/race_${picture}_report.png`}
            width={56}
            height={18}
            style={styles.state}
          />
          <View style={cardStyles.row}>
            {cardTags(data).map((tag) => (
              <Text key={tag} style={cardStyles.tag}>
                {tag}
              </Text>
            ))}
          </View>
        </View>
        <View style={styles.logo}>
          <SizedPicture source={data.logo_compete} width={72} />
          {Number(data.is_recommend) === 1 && <Text style={styles.recommended}>推荐</Text>}
        </View>
      </View>
      <View style={styles.foot}>
        <Text style={[cardStyles.note, styles.enrolment]}>
          {text}
          {days !== undefined && (
            <>
              <Text style={[styles.days, { color }]}>{` ${days} `}</Text>天
            </>
          )}
        </Text>
        <Text style={styles.look}>立即查看</Text>
        <ChevronRight size={14} color={colors.deepBlue} />
      </View>
    </>
  );
});

/**
 * The state picture lies over the first line of the name: 3 above it, its height of 18 and 3 below
 * fill the line height of 24. The word under it is fully transparent, so it takes room without
 * being seen.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row', gap: 12 },
  lines: { flex: 1, justifyContent: 'space-between' },
  name: { fontSize: 16, lineHeight: 24, fontWeight: '600', color: colors.title },
  room: { fontSize: 14, color: '#FFFFFF00' },
  state: { position: 'absolute', top: 3, left: 0 },
  logo: { borderRadius: radii.m, overflow: 'hidden' },
  recommended: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 5,
    borderBottomLeftRadius: radii.m,
    fontSize: 10,
    lineHeight: 16,
    color: colors.white,
    backgroundColor: '#FF8A4C',
  },
  foot: { flexDirection: 'row', alignItems: 'center', marginTop: 10 },
  enrolment: { flex: 1, lineHeight: 24 },
  days: { fontSize: 18, fontWeight: '600' },
  look: { fontSize: 12, lineHeight: 18, color: colors.deepBlue },
});
