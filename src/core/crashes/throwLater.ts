/**
 * Lets an error reach the crash reporter without stopping the work that it interrupted: for
 * callbacks whose failure must not leave their caller half done.
 */
export function throwLater(error: unknown): void {
  setTimeout(() => {
    throw error;
  });
}
