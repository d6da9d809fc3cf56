/** A browser never tells what became of a number, so students are shown it. */
export const canDial = async (_address: string) => false;
