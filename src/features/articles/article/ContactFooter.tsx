import { useRef } from 'react';
import { View } from 'react-native';
import { ClickTypes, PageNames } from '#/api/analytics';
import { CallModal, type CallModalHandle } from '#/ui/contact/CallModal';
import { ContactButton } from '#/ui/contact/ContactButton';
import { FooterBar } from '#/ui/detail/FooterBar';
import type { FooterRecord } from '#/ui/detail/footerRecord';
import { BottomSafeSpacer } from '#/ui/page/BottomSafeSpacer';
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
        <ContactButton position={author.position} talks={author.talk_num} onPress={gotoClue} />
      </FooterBar>
      <BottomSafeSpacer />
      <CallModal ref={modal} pageInfo={{ page: PageNames.Article }} />
    </View>
  );
}
