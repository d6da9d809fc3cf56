/*
 * Fills an `AdviserCard` for a list: a smaller photo, the name with a chip for level and position
 * on the same line, three lines of text and an icon for contact. Taps, their records and the
 * contact dialog are left to `AdviserCard`.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import type { FooterPage } from '#/ui/detail/footerRecord';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { ChipLine } from '../ChipLine';
import type { AdviserInfo } from '../records';
import { texts } from '../texts';
import { AdviserCard } from './AdviserCard';

type Props = {
  /**
   * The text is the first of `intro`, `desc` and `background` that isn't empty. Level and position
   * share one chip, and a missing one adds nothing to it.
   */
  data: AdviserInfo;
  pageData?: FooterPage;
  /** The lead channel of a contact, and with `isAdviserCase` of the consultant's page as well. */
  t?: string;
  /**
   * Decides whether the page's address carries the channel: id 2 with `t` as 1020 gives
   * `adviser?id=2&t=1020`, and without this flag `adviser?id=2`. The contact gets the channel
   * either way.
   */
  isAdviserCase?: boolean;
};

/** A consultant in a list. */
export const NewCardAdviser = ({ data, pageData, t = '', isAdviserCase = false }: Props) => (
  <AdviserCard
    data={data}
    pageData={pageData}
    address={`adviser?id=${data.id}${isAdviserCase ? `&t=${t}` : ''}`}
    channel={t}
    photoSize={74}
    head={
      <View style={styles.head}>
        <Text numberOfLines={1} style={texts.title}>
          {data.name}
        </Text>
        <ChipLine texts={[`${data.level ?? ''}${data.position ?? ''}`]} style={styles.chips} />
      </View>
    }
    about={data.intro || data.desc || data.background}
    aboutLines={3}
    contactIcon={
      <Image source={contentUrl('orv-app/univ/icon-adviser-ask.png')} style={styles.icon} />
    }
    style={styles.card}
  />
);

/**
 * The height is fixed, so rows stay equal however long the text is: the photo's 74 leave 14 above
 * and below within the 102. The chip's box takes the width that the name leaves.
 */
const styles = StyleSheet.create({
  card: {
    height: 102,
    paddingHorizontal: 12,
    borderRadius: radii.m,
    backgroundColor: colors.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  chips: { flex: 1 },
  icon: { width: 24, height: 24 },
});
