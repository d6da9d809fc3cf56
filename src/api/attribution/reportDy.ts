import { AttributionReporter } from './AttributionReporter';

const reporter = new AttributionReporter();

/**
 * Tells the server which installation, ad click and advertising ids belong to this device. Call it
 * whenever one of them may have changed: the same ids go out once. It never fails, and tries again by itself.
 */
export const reportDy = (force = false) => reporter.report(force).catch(() => '' as const);
