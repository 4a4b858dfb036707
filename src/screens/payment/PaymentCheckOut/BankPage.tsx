import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailed } from '@/components/LoadFailed';
import { WebPage, type WebPageProps } from '@/platform/webPage';
import { originOf } from '@/platform/webPage/address';

const styles = StyleSheet.create({ page: { flex: 1 }, middle: { flex: 1, justifyContent: 'center' } });

type BankPageProps = Omit<WebPageProps, 'address' | 'onFailure' | 'style'> & { address?: string | null };

/** A page on which the person confirms the payment. */
export const BankPage = ({ address, ...page }: BankPageProps) => {
  const [hasFailed, setFailed] = useState(false);
  if (!address || !originOf(address) || hasFailed) {
    return (
      <View style={styles.middle}>
        <LoadFailed onRetry={() => setFailed(false)} />
      </View>
    );
  }
  return <WebPage {...page} address={address} onFailure={() => setFailed(true)} style={styles.page} />;
};
