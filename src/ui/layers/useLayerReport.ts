import { useEffect, useEffectEvent } from 'react';
import { recordTouchDiagnosticsModal } from '#/core/touchDiagnostics';

/**
 * Tells the touch diagnostics when a layer comes and goes, also when it goes with its screen: what they take
 * for visible may keep touches from the page for ever.
 */
export function useLayerReport(name: string, visible: boolean, detail?: Record<string, unknown>) {
  const report = useEffectEvent((layer: string, isVisible: boolean) =>
    recordTouchDiagnosticsModal(layer, isVisible, detail, 'component_state'),
  );

  useEffect(() => {
    if (!visible) return;
    report(name, true);
    return () => report(name, false);
  }, [name, visible]);
}
