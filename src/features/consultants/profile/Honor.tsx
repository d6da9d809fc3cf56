/*
 * Shows the honours page of one consultant, loading the profile by the route's `id` and passing it
 * to HonourWall. The same profile supplies the share content, and the foot button opens the
 * contact modal through a ref.
 */
import { useRef } from 'react';
import { ClickTypes, PageNames } from '#/api/analytics';
import type { ScreenProps } from '#/navigation/screenProps';
import { FootButton } from '#/ui/buttons/FootButton';
import { CallModal, type CallModalHandle } from '#/ui/contact/CallModal';
import { HeaderV2 } from '#/ui/header/HeaderV2';
import { LoadingView } from '#/ui/loading/LoadingView';
import { Page } from '#/ui/page/Page';
import { useVisit } from '#/ui/page/useVisit';
import { NIGHT } from '../night';
import { HonourWall } from './HonourWall';
import { honourShare } from './profileTexts';
import { useAdviserInfo } from './useAdviserInfo';

type Params = { id?: string; t?: string };

/**
 * Adds the route to the shared map of parameters, which is what lets `ScreenProps<'adviserhonor'>`
 * type `params`.
 */
declare module '#/navigation/screenProps' {
  interface RouteParams {
    adviserhonor: Params;
  }
}

/** A consultant's honours. */
export function Honor({ route: { params } }: ScreenProps<'adviserhonor'>) {
  // A route without `id` gives an empty string: no profile is requested and the foot button is not
  // drawn.
  const { id = '', t } = params;
  const { state: profile, loadingStatus, refresh } = useAdviserInfo(id);
  const record = useVisit(PageNames.AdviserHonor, { f_related_id: id });
  const contact = useRef<CallModalHandle>(null);

  const gotoClue = () => {
    record(ClickTypes.GotoClue, { related_id: id });
    void contact.current?.show(id, t);
  };
  // Until the profile is there, pressing share does nothing.
  const sharing = profile ? { shareOption: honourShare(id, profile) } : { onPressShare: () => {} };

  return (
    <Page
      header={
        <HeaderV2
          barStyle="light-content"
          style={{ backgroundColor: NIGHT }}
          pageInfo={{ f_related_id: id, page: PageNames.AdviserHonor }}
          {...sharing}
        />
      }
    >
      <LoadingView loadingStatus={loadingStatus} failureTop={140} onRefresh={refresh}>
        {profile && <HonourWall profile={profile} />}
      </LoadingView>
      {id !== '' && <FootButton buttonHeight={47} label="立即咨询" onPress={gotoClue} />}
      <CallModal ref={contact} />
    </Page>
  );
}
