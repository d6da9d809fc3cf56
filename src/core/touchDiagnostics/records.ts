import { clock } from '#/core/time/clock';
import { RingBuffer } from '#/core/values/RingBuffer';

type FlagWrite = {
  at: number;
  value: boolean;
  routeName: string;
  source: string;
  lockNames: string[];
};

type ModalChange = {
  at: number;
  name: string;
  visible: boolean;
  routeName: string;
  source: string;
  detail?: Record<string, unknown>;
};

type RouteEntry = {
  at: number;
  routeName: string;
  routeKey: string;
  rootRouteName: string;
  pageId: unknown;
  params?: { id: unknown; pageId: unknown; wxPath: unknown };
};

/** All that the diagnostics remember while the process lives. A time of 0 is never. */
export const records = {
  /** On the navigator's root view. */
  pageTouches: { at: 0, count: 0 },
  /** On the outermost view, which hears every touch. */
  appTouches: { at: 0, count: 0 },
  /** App touches in a row that reached no page. */
  lostTouches: { at: 0, count: 0 },
  /** Page touches while `SHOW_MODAL` was true. */
  lockedTouches: { at: 0, count: 0 },
  recoveredAt: 0,

  flag: { installed: false, changedAt: 0, writes: new RingBuffer<FlagWrite>(12) },
  /** Store signals and what components said of themselves. */
  visibility: new Map<string, boolean>(),
  modals: new RingBuffer<ModalChange>(20),
  routes: new RingBuffer<RouteEntry>(8),

  appState: 'active',
  activeSince: clock.now(),
  appStates: new RingBuffer<{ at: number; previousState: string; state: string }>(8),

  loop: {
    nextBeatAt: 0,
    lastBeatAt: 0,
    lastLag: 0,
    maxLag: 0,
    longTaskCount: 0,
    lastLongTaskAt: 0,
    reportedAt: 0,
  },
};
