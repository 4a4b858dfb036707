import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import type { Address } from '@/services/types/profile';
import { userService } from '@/services/userService';

/** The person's addresses, anew whenever the screen comes to the front. The last good list stays. */
export const useAddresses = () => {
  const [addresses, setAddresses] = useState<Address[]>();
  const [hasFailed, setFailed] = useState(false);
  const latest = useRef(0);

  const load = useCallback(() => {
    const mine = (latest.current += 1);
    void userService.GET_MY_ADDRESS().then((reply) => {
      if (mine !== latest.current) return;
      setFailed(!reply.success);
      if (reply.success) setAddresses(reply.data ?? []);
    });
  }, []);
  useFocusEffect(load);

  return {
    addresses,
    hasFailed: hasFailed && !addresses,
    retry: () => {
      setFailed(false);
      load();
    },
  };
};
