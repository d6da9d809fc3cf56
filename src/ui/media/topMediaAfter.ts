import type { MediaPage, MediaType } from './HandleVideoData';

export type TopMedia = {
  pages: readonly MediaPage[];
  types: readonly MediaType[];
  chip: number;
  /** A video that was started stands still. */
  isHeld: boolean;
  showsMute: boolean;
  /** The album was opened by a drag since the screen last came on top. */
  hasDragged: boolean;
};

type Event =
  | { type: 'start'; page: number }
  | { type: 'chip'; chip: number }
  /** `place` counts in pages, with fractions. */
  | { type: 'rest'; place: number }
  | { type: 'toggle' | 'end' | 'dragged' | 'focus' | 'blur' };

const startOnly = (pages: TopMedia['pages'], started: number | null) =>
  pages.map((page, index) => ({ ...page, paused: index !== started }));

/** What plays at the top of a detail page, and which chip is chosen. */
export function topMediaAfter(state: TopMedia, event: Event): TopMedia {
  switch (event.type) {
    case 'start':
      return {
        ...state,
        pages: startOnly(state.pages, event.page),
        isHeld: false,
        showsMute: true,
      };
    case 'toggle':
      return { ...state, isHeld: !state.isHeld, showsMute: true };
    case 'end':
      return { ...state, isHeld: true };
    case 'chip':
      return { ...state, chip: event.chip, isHeld: true, showsMute: false };
    case 'rest': {
      const page = state.pages[Math.round(event.place)];
      if (!page) return state;
      const chip = state.types.findIndex(({ type }) => String(type) === String(page.type));
      const isOtherType = chip >= 0 && chip !== state.chip;
      return { ...state, showsMute: page.source === 2, ...(isOtherType && { chip, isHeld: true }) };
    }
    case 'dragged':
      return { ...state, hasDragged: true };
    case 'focus':
      return { ...state, hasDragged: false };
    case 'blur':
      return { ...state, pages: startOnly(state.pages, null) };
  }
}

/** So much of the album's tail must show. */
const TAIL_SHOWN = 40;

export const opensAlbumAt = ({ pages, hasDragged }: TopMedia, offset: number, width: number) =>
  !hasDragged && offset > (pages.length - 1) * width + TAIL_SHOWN;

/** A type without pages leads to the first of all. */
export const firstPageOf = ({ pages, types }: TopMedia, chip: number) =>
  Math.max(
    0,
    pages.findIndex(({ type }) => String(type) === String(types[chip]?.type)),
  );
