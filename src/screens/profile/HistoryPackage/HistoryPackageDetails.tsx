import { StyleSheet, View } from 'react-native';
import { Header } from '@/components/Header';
import { Notice } from '@/components/modals/Notice';
import { STYLES } from '@/constants/styles';

const styles = StyleSheet.create({
  ground: { flex: 1, backgroundColor: STYLES.WHITE.WHITE },
  content: { flex: 1, justifyContent: 'center', padding: 24 },
});

/** Keeps its route: an order's details are shown by its summary. */
const HistoryPackageDetails = () => (
  <View style={styles.ground}>
    <Header.Default isBack />
    <View style={styles.content}>
      <Notice title="HistoryPackageDetails" description="รายละเอียดประวัติการสั่งซื้อแพ็กเกจ" />
    </View>
  </View>
);

export default HistoryPackageDetails;
