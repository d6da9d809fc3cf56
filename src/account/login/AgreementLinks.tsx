/*
 * Writes the two agreement names as links that open their legal pages in the web view.
 */
import { legalPageUrl } from '#/core/addresses/contentUrl';
import { BASE_COLOR } from '#/core/device/layout';
import { RootNavigation } from '#/navigation/RootNavigation';
import { Text } from '#/ui/text/Text';

type Props = {
  /** Stands between the two names. */
  between?: string;
  /**
   * Runs before a text opens; the agreement dialog closes itself with it.
   */
  onOpen?: () => void;
};

/** The two texts that a student agrees to, inside a sentence. */
export function AgreementLinks({ between, onOpen }: Props) {
  const jump_protocol = (page: 'agreement' | 'privacy') => {
    // Comes before the navigation, so that a dialog around the links is told to close before the
    // page opens.
    onOpen?.();
    RootNavigation.navigate('webview', { withRightBtn: false, url: legalPageUrl(page) });
  };
  return (
    <>
      <Text role="link" onPress={() => jump_protocol('agreement')} style={{ color: BASE_COLOR }}>
        《Orvane留学用户服务协议》
      </Text>
      {between}
      <Text role="link" onPress={() => jump_protocol('privacy')} style={{ color: BASE_COLOR }}>
        《隐私政策》
      </Text>
    </>
  );
}
