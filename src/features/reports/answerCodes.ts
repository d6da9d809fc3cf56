/** The client's own code for a request that never reached the server. */
export const UNREACHED = 400;
