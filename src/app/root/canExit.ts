/** The back key asks to leave the app only where the student started. */
export const canExit = (route: string) => route === 'home';
