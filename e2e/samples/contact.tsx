/*
 * Opens the contact sheet through the ref of CallModal: once with a consultant's details at hand,
 * otherwise with a number alone. A further button switches the A/B group in the shared app store,
 * so each call can be tried in both groups.
 */
import { runInAction } from 'mobx';
import { useRef } from 'react';
import { PageNames } from '#/api/analytics';
import { contentUrl } from '#/core/contentUrl';
import { stores } from '#/core/stores';
import { CallModal, type CallModalHandle } from '#/ui/contact/CallModal';
import { Page } from '#/ui/page/Page';
import { Button } from './parts/Button';
import { Case } from './parts/Case';

/** In group "b" the sheet comes without a request. */
const CONSULTANT = {
  avatar: contentUrl('people/200x200/许知夏.png'),
  name: '许知夏',
  level: '首席',
  position: '咨询顾问老师',
};

/** Consultants as cards and detail pages contact them. */
export function Sample() {
  // Empty until CallModal has mounted, hence the optional calls below.
  const contact = useRef<CallModalHandle>(null);
  const changeGroup = () =>
    runInAction(() => {
      // Anything other than "b", including no value, becomes "b"; the next press gives "a".
      const { abtest } = stores.appStore;
      abtest.custom_acquisition = abtest.custom_acquisition === 'b' ? 'a' : 'b';
    });
  return (
    <Page title="联系顾问">
      <Case name="CallModal">
        <Button label="换A/B组" onPress={changeGroup} />
        <Button
          label="咨询顾问"
          onPress={() => contact.current?.show(1, 1002, '', '', '', '', '', CONSULTANT)}
        />
        <Button label="规划老师" onPress={() => contact.current?.show(2)} />
        <Button label="没有的顾问" onPress={() => contact.current?.show(999)} />
      </Case>
      <CallModal ref={contact} pageInfo={{ page: PageNames.AdviserList }} />
    </Page>
  );
}
