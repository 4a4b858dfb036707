import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { LoadFailed } from '@/components/LoadFailed';
import { WebPage, type WebPageProps } from '@/platform/webPage';
import { originOf } from '@/platform/webPage/address';
import { Middle } from '@/screens/shared/Content';
import { endsPayment } from './bankBridge';

const styles = StyleSheet.create({ page: { flex: 1 } });

type BankPageProps = Omit<WebPageProps, 'address' | 'onAddress' | 'onFailure' | 'style'> & {
  address?: string | null;
  /** Told when the bank has come to its last page. */
  onEnd?: () => void;
};

/** A page on which the person confirms the payment. */
export const BankPage = ({ address, onEnd, ...page }: BankPageProps) => {
  const [hasFailed, setFailed] = useState(false);
  /** From then on the bank's page matters no more, and to begin again would be wrong. */
  const hasEnded = useRef(false);
  if (!address || !originOf(address) || hasFailed) {
    return (
      <Middle>
        <LoadFailed onRetry={() => setFailed(false)} />
      </Middle>
    );
  }
  return (
    <WebPage
      {...page}
      address={address}
      onAddress={(place) => {
        if (!onEnd || !endsPayment(place)) return;
        hasEnded.current = true;
        onEnd();
      }}
      onFailure={() => setFailed(!hasEnded.current)}
      style={styles.page}
    />
  );
};
