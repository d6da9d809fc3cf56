import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ClickTypes, PageNames } from '#/api/analytics';
import { CallModal, type CallModalHandle } from '#/ui/contact/CallModal';
import { FooterBar } from '#/ui/detail/FooterBar';
import type { FooterRecord } from '#/ui/detail/footerRecord';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
import { Touchable } from '#/ui/Touchable';
import { Text } from '#/ui/text/Text';
import { colors, radii } from '#/ui/theme';
import { rankOf } from './articleRules';
import { Person } from './Person';
import type { Author } from './records';

type Props = { adviserId: string; t?: string; author?: Author | null; record: FooterRecord };

/** The foot of an article that was opened from its consultant's pages. */
export function ContactFooter({ adviserId, t, author, record }: Props) {
  const modal = useRef<CallModalHandle>(null);
  if (!author?.name) return null;

  const gotoClue = () => {
    record(ClickTypes.GotoClue, { related_id: adviserId });
    void modal.current?.show(adviserId, t, '', '', '', '', '', author);
  };
  return (
    <View>
      <FooterBar>
        <Person author={author} note={rankOf(author)} size={38} />
        <Touchable onPress={gotoClue} style={styles.button}>
          <Text style={styles.label}>
            {author.position === '咨询顾问老师' ? '添加微信立即咨询' : '添加企业微信'}
          </Text>
          <Text style={styles.count}>{`已有${author.talk_num ?? 0}位用户咨询`}</Text>
        </Touchable>
      </FooterBar>
      <BottomSafeSpacer />
      <CallModal ref={modal} pageInfo={{ page: PageNames.Article }} />
    </View>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 170,
    height: 46,
    borderRadius: radii.pill,
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: colors.brand,
  },
  label: { fontSize: 14, lineHeight: 20, fontWeight: '500', color: colors.white },
  count: { fontSize: 10, lineHeight: 14, color: colors.brandSoft },
});
