import { action, observable } from 'mobx';
import type { ReactNode } from 'react';

export type LayerOptions = {
  /** How the content comes and goes: in the middle, there a little upwards, from the bottom or from the top. */
  motion?: 'fade' | 'float' | 'rise' | 'drop';
  /** Of the way in and out. 0: at once. */
  duration?: number;
  backdropColor?: string;
  /** Lifts it above layers that open later. */
  zIndex?: number;
  /** A tap beside the content. */
  onBackdrop?: () => void;
  /** Without it the back key goes on to what lies below. */
  onBack?: () => void;
  /** Keeps the content above the keyboard. */
  liftForKeyboard?: boolean;
  /** Once for every opening, when the way out has ended or the screen has gone. */
  onHidden?: () => void;
};

export type ShownLayer = { id: string; isOpen: boolean; content: ReactNode; options: LayerOptions };

/** What the host draws, the last on top. A layer stays until its way out has ended. */
export const shownLayers = observable<ShownLayer>([], { deep: false });

/** Opening puts a layer on top. On its way out it keeps the content that it had. */
export const updateLayer = action((next: ShownLayer) => {
  const before = shownLayers.find(({ id }) => id === next.id);
  if (next.isOpen && !before?.isOpen) {
    if (before) shownLayers.remove(before);
    shownLayers.push(next);
  } else if (before) {
    const content = next.isOpen ? next.content : before.content;
    shownLayers[shownLayers.indexOf(before)] = { ...next, content };
  }
});

export const closeLayer = action((id: string) => {
  const layer = shownLayers.find((shown) => shown.id === id);
  if (layer) updateLayer({ ...layer, isOpen: false });
});

/** The way out has ended, unless the layer was opened again meanwhile. */
export const removeLayer = action((id: string) => {
  const layer = shownLayers.find((shown) => shown.id === id);
  if (!layer || layer.isOpen) return;
  shownLayers.remove(layer);
  layer.options.onHidden?.();
});

/** The screens that opened them are gone. */
export const forgetLayers = action(() => shownLayers.clear());
