import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { EventTypes, PageNames, postClick } from '#/api/analytics';
import type { Id } from '#/api/catalogue/Id';
import type { ScreenProps } from '#/navigation/screenProps';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { Page } from '#/ui/page/Page';
import { useLeadForm } from '../shared/useLeadForm';
import { useSlidingContact } from '../shared/useSlidingContact';
import { EnhancementPoster } from './EnhancementPoster';
import { Serve } from './Serve';

declare module '#/navigation/screenProps' {
  interface RouteParams {
    serviceV2: { tab?: Id };
  }
}

const styles = StyleSheet.create({ header: { backgroundColor: '#254AE8' } });

const BLUE = { barStyle: 'light-content', style: styles.header } as const;

export const ServicePage = () => (
  <Page
    header={<HeaderV2 {...BLUE} title="研究生留学申请服务" pageInfo={{ page: PageNames.Course }} />}
  >
    <Serve />
  </Page>
);

/** Whoever opens it chooses the poster: the service with `tab` 0, background enhancement with any other number. */
export function ServicePageV2({ route }: ScreenProps<'serviceV2'>) {
  const asked = Number(route.params.tab);
  const tab = Number.isFinite(asked) ? asked : 0;
  useEffect(() => {
    void postClick(EventTypes.PageEvent, tab === 0 ? PageNames.Course : PageNames.Research);
  }, [tab]);

  return (
    <Page header={<HeaderV2 {...BLUE} title={tab === 0 ? '留学服务' : '背景提升'} />}>
      {tab === 0 ? <Serve /> : <Enhancement />}
    </Page>
  );
}

function Enhancement() {
  const { phases, button } = useSlidingContact(useLeadForm().jumpToForm);
  return (
    <>
      <ScrollView {...phases}>
        <EnhancementPoster />
      </ScrollView>
      {button}
    </>
  );
}
