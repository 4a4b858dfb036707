import { Notice } from '@/components/modals/Notice';
import { Page } from '@/screens/shared/Page';

/** Keeps its route: an order's details are shown by its summary. */
const HistoryPackageDetails = () => (
  <Page instead={<Notice title="HistoryPackageDetails" description="รายละเอียดประวัติการสั่งซื้อแพ็กเกจ" />} />
);

export default HistoryPackageDetails;
