/** The client's own code for a request that got no reply. It may have reached the server all the same. */
export const NO_REPLY = 400;
