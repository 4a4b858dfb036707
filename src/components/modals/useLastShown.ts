import { useState } from 'react';

/** The payload as it was while open: a closing sheet must not lose its texts on the way down. */
export const useLastShown = <Payload extends { isOpen?: unknown }>(payload: Payload): Payload => {
  const [shown, setShown] = useState(payload);
  if (payload.isOpen && payload !== shown) setShown(payload);
  return payload.isOpen ? payload : shown;
};
