/*
 * Lays out a consultant's photo, heading and text on a pressable card, with a contact button
 * beside the heading. A tap on the card is recorded and then opens `address`; a tap on the button
 * is recorded and then opens the `CallModal` through its ref. The callers supply the parts that
 * differ: sizes, heading, text, icon and addresses.
 */
import { type ReactNode, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { newRouteTo } from '#/navigation/newRouteTo';
import { CallModal, type CallModalHandle } from '#/ui/contact/CallModal';
import { type FooterPage, footerRecord } from '#/ui/detail/footerRecord';
import { CacheImage } from '#/ui/pictures/CacheImage';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors } from '#/ui/theme';
import type { AdviserInfo } from '../records';
import { TouchableCard } from '../TouchableCard';
import { texts } from '../texts';

type Props = {
  data: AdviserInfo;
  /** Without its `pageId` no tap is recorded. */
  pageData?: FooterPage;
  /** Of the consultant's page. */
  address: string;
  /** The lead channel of a contact that begins here. */
  channel: string;
  /**
   * Width and height of the photo, half of it the radius that makes it round. It is also the least
   * height of the texts beside it, so a short text doesn't shrink that column.
   */
  photoSize: number;
  /** Name, level and position. */
  head: ReactNode;
  about?: string | null;
  /**
   * Text beyond this many lines is cut off.
   */
  aboutLines: number;
  /** The face of the button that contacts the consultant. */
  contactIcon: ReactNode;
  style: StyleProp<ViewStyle>;
};

/** What all cards of consultants have in common: they open the consultant's page, and a button contacts them. */
export function AdviserCard({
  data,
  pageData,
  address,
  channel,
  photoSize,
  head,
  about,
  aboutLines,
  contactIcon,
  style,
}: Props) {
  const callModal = useRef<CallModalHandle>(null);
  const { id, ava, avatar } = data;
  // `||` passes over an empty string as well as a missing value, so an empty `ava` falls back to
  // `avatar`. The result is also the image's key: another photo mounts a new image instead of
  // reusing the old one.
  const photo = ava || avatar;
  // `footerRecord` takes the page first and the button after it; both taps name the consultant as
  // `related_id`.
  const record = (button: number) => footerRecord(pageData)(button, { related_id: id });

  const openPage = () => {
    record(ClickTypes.Adviser);
    newRouteTo(address);
  };
  const gotoClue = () => {
    record(ClickTypes.GotoClue);
    // The arguments count by position: the channel comes second and the whole record last, and the
    // empty strings hold the places between. Before the modal has mounted the ref is null and the
    // tap shows nothing.
    callModal.current?.show(id, channel, '', '', '', '', '', data);
  };

  // The fragment keeps the modal beside the card, not within it, so it takes no part in the card's
  // row layout.
  return (
    <>
      <TouchableCard onPress={openPage} style={[styles.card, style]}>
        <CacheImage
          key={photo}
          source={{ uri: photo }}
          style={{
            width: photoSize,
            height: photoSize,
            borderRadius: photoSize / 2,
            backgroundColor: colors.white,
          }}
        />
        <View style={[styles.texts, { minHeight: photoSize }]}>
          <View style={styles.head}>
            <View style={styles.name}>{head}</View>
            <Touchable aria-label="咨询顾问" hitSlop={10} onPress={gotoClue}>
              {contactIcon}
            </Touchable>
          </View>
          <Text numberOfLines={aboutLines} style={texts.body}>
            {about}
          </Text>
        </View>
      </TouchableCard>
      <CallModal ref={callModal} pageInfo={{ page: pageData?.pageId }} />
    </>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  texts: { flex: 1, gap: 4 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
});
