import { useState } from 'react';
import { Page } from '#/ui/page/Page';
import { Button } from './parts/Button';

/** A screen that can't be drawn any more once its button is pressed, as no real one may be. */
export function Sample() {
  const [fails, setFails] = useState(false);
  if (fails) throw new Error('sample of a crash');
  return (
    <Page title="崩溃">
      <Button label="出错" onPress={() => setFails(true)} />
    </Page>
  );
}
