/*
 * Stacks the name block, the fees, the introduction and the facts of a university in one box, all
 * fed from the same baseInfo. The name block and the introduction depend on the data here, while
 * FeeRow decides for itself whether it shows.
 */
import { StyleSheet } from 'react-native';
import type { PostRecord } from '#/ui/detail/PostRecord';
import { SectionBox } from '#/ui/detail/SectionBox';
import { MutiRowText } from '#/ui/text/MutiRowText';
import { colors } from '#/ui/theme';
import { Facts } from './Facts';
import { FeeRow } from './FeeRow';
import { NameBlock } from './NameBlock';
import type { UnivBaseInfo } from './UnivBaseInfo';

type Props = { baseInfo: UnivBaseInfo; postAnalyticsData: PostRecord };

/** The first box. Where there are no pictures the card above it has the names. */
export function BasicInformation(props: Props) {
  // An empty picture list counts as no pictures. The ternaries below turn a length of 0 or an
  // empty text into null, since a bare 0 or string outside a Text fails in React Native.
  const { attaches, univ_info } = props.baseInfo;
  return (
    <SectionBox style={styles.box}>
      {attaches?.list?.length ? <NameBlock {...props} /> : null}
      <FeeRow baseInfo={props.baseInfo} />
      {univ_info ? (
        <MutiRowText
          numberOfLines={4}
          onlyExpand
          viewStyle={styles.intro}
          textStyle={styles.text}
          btnStyle={styles.more}
          btnTextStyle={styles.moreLabel}
        >
          {univ_info}
        </MutiRowText>
      ) : null}
      <Facts {...props} />
    </SectionBox>
  );
}

const styles = StyleSheet.create({
  box: { marginTop: -10 },
  intro: { marginBottom: 14 },
  text: { marginBottom: 0, fontSize: 14, lineHeight: 24, color: colors.text },
  more: { position: 'absolute', right: 0, bottom: 0, marginBottom: 0 },
  moreLabel: { fontSize: 14, lineHeight: 24, color: colors.brand },
});
