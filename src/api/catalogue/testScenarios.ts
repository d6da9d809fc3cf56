import type { ApiResponse } from '#/api/types';

/**
 * Canned answers for trying the start-up pop-ups from the debug page. This app has none, so the
 * scenario is always "off" and every call reaches the server.
 */
export type PopupMockScenario = 'upgrade' | 'new-user' | 'old-user' | 'off';

type Canned = Promise<ApiResponse<never> | null>;

export const getPopupMockAppPopup = async (): Canned => null;
export const getPopupMockAppConfig = async (): Canned => null;
export const getPopupMockFormState = async (): Canned => null;
export const getPopupMockFormStateEvent = async (_action: unknown): Canned => null;

/** Whether the signed-in student is to count as registered for long. */
export const isPopupMockOldUser = () => false;

/** Answers whether the scenario took effect. */
export const setPopupMockScenario = async (_scenario: PopupMockScenario, _userId?: number) => false;
