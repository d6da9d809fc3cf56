import { AwaitedPicture } from '#/ui/share/report/AwaitedPicture';
import type { DialogSynopsis } from '../records';

/** The blue behind the synopsis, which a tip makes taller. */
export const PlanGround = ({
  synopsis: { trips },
  width,
}: {
  synopsis: DialogSynopsis;
  width: number;
}) => (
  <AwaitedPicture
    path={`orv-app/ai/detail_bg${trips ? '' : '_short'}.png`}
    style={{
      position: 'absolute',
      top: 0,
      left: 0,
      width,
      height: (width * (trips ? 267 : 233)) / 375,
    }}
  />
);
