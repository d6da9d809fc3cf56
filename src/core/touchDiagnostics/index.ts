export { CLOSE_GLOBAL_MODAL_EVENT } from './closeGlobalModalEvent';
export { getTouchDiagnosticsSnapshot } from './getTouchDiagnosticsSnapshot';
export { recordTouchDiagnosticsAppState } from './recordTouchDiagnosticsAppState';
export { recordTouchDiagnosticsModal } from './recordTouchDiagnosticsModal';
export { recordTouchDiagnosticsNavigationState } from './recordTouchDiagnosticsNavigationState';
export { hasTouchedPage, recordAppRootTouch, recordRootTouch } from './recordTouches';
export { reportTouchDiagnostics } from './reportTouchDiagnostics';
export { startTouchDiagnosticsRuntime } from './startTouchDiagnosticsRuntime';
