import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { BottomBar } from '@/components/BottomBar';
import { Buttons } from '@/components/Buttons';
import { Header } from '@/components/Header';
import { LoadFailed } from '@/components/LoadFailed';
import { STYLES } from '@/constants/styles';
import type { Address } from '@/services/types/profile';
import { AddressSelectWidget, type AddressSelectWidgetProps } from './AddressSelectWidget';

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: STYLES.WHITE.GHOST },
  middle: { flex: 1, justifyContent: 'center' },
});

interface AddressPageProps extends Omit<AddressSelectWidgetProps, 'data'> {
  title?: string;
  addresses: { data?: Address[]; hasFailed: boolean; reload: () => unknown };
  /** Sends something to the chosen address. */
  onSend?: () => unknown;
}

/** The person's addresses as a page of their own. */
export const AddressPage = ({
  title = 'myProfile.addressForm.myAddress',
  addresses: { data, hasFailed, reload },
  onSend,
  ...list
}: AddressPageProps) => (
  <View style={styles.page}>
    <Header.Default isBack title={title} />
    {data ? (
      <AddressSelectWidget {...list} data={data} />
    ) : (
      <View style={styles.middle}>
        {hasFailed ? <LoadFailed onRetry={reload} /> : <ActivityIndicator color={STYLES.BLUE.CERULEAN} />}
      </View>
    )}
    {!!onSend && !!data?.length && (
      <BottomBar>
        <Buttons.DefaultButton title="myhealth.myImage.sentRequest" disabled={!list.SelectAddress} onPress={onSend} />
      </BottomBar>
    )}
  </View>
);
