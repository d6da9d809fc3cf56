/*
 * Fills an `AdviserCard` for a consultant shown on a tinted ground: a large photo, the name over
 * level and position, two lines of text and a round contact button. It holds no state and handles
 * no taps itself; `AdviserCard` does that with the address and channel passed here.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { contentUrl } from '#/core/addresses/contentUrl';
import { adaptW } from '#/core/device/layout';
import { addressTo } from '#/navigation/addressTo';
import type { FooterPage } from '#/ui/detail/footerRecord';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { AdviserInfo } from '../records';
import { texts } from '../texts';
import { AdviserCard } from './AdviserCard';

type Props = {
  /**
   * Level and position are joined without a space, and a missing one adds nothing instead of the
   * word `null`. The text is `desc`, or `background` where `desc` is empty or missing.
   */
  data: AdviserInfo;
  pageData?: FooterPage;
  /** The lead channels of the consultant's page and of a contact. */
  t1?: string;
  /**
   * Goes to the contact only, while `t1` goes into the page's address. Without `t1` the address
   * keeps an empty parameter: id 2 gives `adviser?id=2&t=`.
   */
  t2?: string;
};

/** A consultant below what they have written. */
export const CardAdviser = ({ data, pageData, t1 = '', t2 = '' }: Props) => (
  <AdviserCard
    data={data}
    pageData={pageData}
    address={addressTo('adviser', { id: data.id, t: t1 })}
    channel={t2}
    photoSize={89}
    head={
      <>
        <Text numberOfLines={1} style={styles.name}>
          {data.name}
        </Text>
        <Text numberOfLines={1} style={texts.note}>
          {`${data.level ?? ''}${data.position ?? ''}`}
        </Text>
      </>
    }
    about={data.desc || data.background}
    aboutLines={2}
    contactIcon={
      <View style={styles.contact}>
        <Image source={contentUrl('mobile/default/contact-adviser.png')} style={styles.icon} />
      </View>
    }
    style={styles.card}
  />
);

/**
 * The contact button is a circle because its radius, 18.5, is half of its 37; change them
 * together.
 */
const styles = StyleSheet.create({
  card: { padding: 12, borderRadius: radii.l, backgroundColor: '#EEF4FF' },
  name: {
    fontSize: adaptW(16),
    lineHeight: adaptW(22.5),
    fontWeight: '500',
    color: colors.title,
  },
  contact: {
    width: 37,
    height: 37,
    borderRadius: 18.5,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.white,
  },
  icon: { width: 20, height: 20 },
});
