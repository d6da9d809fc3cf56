/*
 * Lists the offers of the case's student, each with logo, title, dates and a stamp on the final
 * choice. A press opens that offer's case through go, except on the offer already being shown,
 * which answers with a toast.
 */
import { StyleSheet, View } from 'react-native';
import { ClickTypes } from '#/api/analytics';
import { toast } from '#/core/toast/toast';
import { isSet } from '#/core/values/isSet';
import { addressTo } from '#/navigation/addressTo';
import { SectionBox } from '#/ui/detail/SectionBox';
import { SmallTag } from '#/ui/detail/SmallTag';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import type { SectionProps } from './SectionProps';

/**
 * An admission date equal to this leaves its half of the line blank; a missing date still shows
 * the label.
 */
const NO_DATE = '0000-00-00';

export const AllOffers = ({ id, detail, go }: SectionProps) => (
  <SectionBox title="该学员全部Offer">
    {detail.all_offer?.map(({ id_news, offer_aply, ...offer }) => {
      // Ids are compared as text, so a numeric 12 matches the page's '12'.
      const isShown = String(id_news) === id;
      // Opening the current case again would only stack the same page, so no navigation or click
      // follows.
      const open = () =>
        isShown
          ? toast.text('已经是当前offer了～')
          : go(addressTo('case', { id: id_news }), {
              button_id: ClickTypes.CaseDetail,
              related_id: id_news,
            });
      return (
        <Touchable key={id_news} onPress={open} style={styles.offer}>
          <View style={styles.row}>
            <SizedPicture source={offer.univ_logo} width={36} contentFit="contain" />
            <Text style={[styles.title, isSet(offer.final_choice) ? styles.besideStamp : null]}>
              {offer.title_news}
            </Text>
            {isShown && <SmallTag text="当前Offer" tone="green" />}
          </View>
          <View style={styles.dates}>
            <Text style={styles.date}>{`申请时间 ${offer.sub_aply ?? ''}`}</Text>
            <Text style={styles.date}>
              {offer_aply === NO_DATE ? '' : `录取时间 ${offer_aply ?? ''}`}
            </Text>
          </View>
          {isSet(offer.final_choice) && (
            <SizedPicture
              source="orv-app/case/final-choice.png"
              alt="最终选择"
              width={46}
              style={[styles.stamp, isShown && styles.beforeTag]}
            />
          )}
        </Touchable>
      );
    })}
  </SectionBox>
);

/**
 * The stamp lies over the row and takes no space in it, so the title keeps 40 free on its right.
 * On the current offer the stamp moves 60 inwards, clear of the tag at the row's end.
 */
const styles = StyleSheet.create({
  offer: { gap: 8, paddingVertical: 7 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1, fontSize: 14, lineHeight: 20, color: colors.title },
  besideStamp: { marginRight: 40 },
  dates: { flexDirection: 'row', padding: 7, borderRadius: radii.s, backgroundColor: colors.page },
  date: { flex: 1, fontSize: 12, lineHeight: 17, color: colors.faint },
  stamp: { position: 'absolute', top: 2, right: 0 },
  beforeTag: { right: 60 },
});
