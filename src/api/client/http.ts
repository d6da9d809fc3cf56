import axios from 'axios';

/** The connection settings of every signed request. Uploads have their own. */
export const http = axios.create({
  timeout: 30_000,
  // Without it a time-out has the same code as a request that the browser broke off.
  transitional: { clarifyTimeoutError: true },
});
