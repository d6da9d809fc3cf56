import { useEffect } from 'react';
import { offerBatchFollow } from './offerBatchFollow';

/** Draws nothing: it asks for the sheet when enough programmes have been read. */
export function BatchFollowModal() {
  useEffect(offerBatchFollow, []);
  return null;
}
