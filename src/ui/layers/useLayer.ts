import { useCallback, useEffect, useState } from 'react';
import { events } from '#/core/state/events';
import { CLOSE_GLOBAL_MODAL_EVENT } from '#/core/touchDiagnostics';

/** What opens and closes a layer. A store's flag and action make one as well. */
export type LayerControl = { isOpen: boolean; close: () => void };

type State<Value> = { isOpen: boolean; value: Value | undefined };

/**
 * A layer that its screen opens on demand: `const ask = useLayer<Question>()`, `ask.open(question)`. The
 * value outlives `close`, so that the layer still shows it on its way out. It closes with all others when the
 * app clears the screen, which also takes the locks away.
 */
export function useLayer<Value = void>() {
  const [state, setState] = useState<State<Value>>({ isOpen: false, value: undefined });
  const open = useCallback((value: Value) => setState({ isOpen: true, value }), []);
  const close = useCallback(() => setState(({ value }) => ({ isOpen: false, value })), []);
  const { isOpen } = state;
  useEffect(
    () => (isOpen ? events.on(CLOSE_GLOBAL_MODAL_EVENT, close) : undefined),
    [isOpen, close],
  );
  return { ...state, open, close };
}
