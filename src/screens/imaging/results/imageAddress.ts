import type { Id } from '@/services/types/core';
import { parseQueryString } from '@/utils/query';

/** A member's images are given out only to whom names the member. The address may ask for something already. */
export const imageAddress = (address: string, memberId?: Id): string => {
  const query = parseQueryString({ member_id: memberId });
  return address + (address.includes('?') ? query.replace('?', '&') : query);
};
