import { StyleSheet } from 'react-native';
import { isSet } from '#/core/values/isSet';
import type { ScreenProps } from '#/navigation/screenProps';
import { Page } from '#/ui/page/Page';
import { useGoBack } from '#/ui/page/useGoBack';
import { SizedPicture } from '#/ui/pictures/SizedPicture';
import { Touchable } from '#/ui/Touchable';
import { PdfView } from './PdfView';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    /** `show`: with a floating button that goes back. */
    docread: { url?: string | null; title?: string | null; show?: unknown };
  }
}

/** A whole document. */
export function DocRead({ route }: ScreenProps<'docread'>) {
  const { url, title, show } = route.params;
  const goBack = useGoBack();
  return (
    <Page title={title ?? ''}>
      <PdfView key={url} url={url} />
      {isSet(show) && (
        <Touchable aria-label="关闭文档" onPress={goBack} style={styles.back}>
          <SizedPicture source="assets/doc_icon.png" width={50} />
        </Touchable>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ back: { position: 'absolute', top: 100, right: 10 } });
