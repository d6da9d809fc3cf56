/*
 * Follows three breadcrumbs through two reporters, of which only the second can take them.
 */
import { crashReporter } from './crashReporter';

test('breadcrumbs wait for a reporter that takes them, and reach it once', () => {
  const leave = (message: string) => crashReporter.addBreadcrumb({ category: 'app', message });
  const taken: string[] = [];
  const library = { addBreadcrumb: ({ message }: { message: string }) => taken.push(message) };

  leave('started');
  // Attached but without `addBreadcrumb`, so `configured` has to wait as well.
  crashReporter.attach({ captureException() {} });
  leave('configured');
  crashReporter.attach(library);
  leave('shown');
  // The first handover emptied the trail, so nothing is repeated.
  crashReporter.attach(library);
  expect(taken).toEqual(['started', 'configured', 'shown']);
});
