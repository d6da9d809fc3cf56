/*
 * Opens the board settings; it takes no arguments, so it serves directly as a press handler.
 */
import { newRouteTo } from '#/navigation/newRouteTo';

export const openBoardSettings = () => newRouteTo('boardsetting');
