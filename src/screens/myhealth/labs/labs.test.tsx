import { render, screen } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { LabResultsService } from '@/services/LabResultsService';
import type { LabRequest } from '@/services/types/health';
import { store } from '@/store';
import { setCurrentHospital } from '@/store/userHospitals';
import LabResultDetails from './LabResultDetails';

jest.mock('@/utils/navigation', () => ({
  useAppNavigation: () => ({ goBack: jest.fn() }),
  useParams: () => ({ requestKey: 'k1' }),
}));

const NO_EDGES = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 0, left: 0, right: 0, bottom: 0 } };
const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <SafeAreaProvider initialMetrics={NO_EDGES}>{children}</SafeAreaProvider>
  </Provider>
);

test.each([
  ['1:160', 'IU/mL', '1:160\u00a0IU/mL'],
  [0, '%', '0\u00a0%'],
  [7.1, null, '7.1'],
])('a lab value %j in %j reads %j', async (result_value, result_unit_name, shown) => {
  store.dispatch(setCurrentHospital({ key: 'sv1', group: 'sv', patient: { id: 7 } }));
  const results = { lab_name: 'Value', result_value, result_unit_name, normal_result_value: 'any' };
  jest.spyOn(LabResultsService, 'GET_LAB_RESULTS_LIST_DETAILS').mockResolvedValue({
    success: true,
    data: { vn: '1', visit_date: '2025-01-01', lab_results: [{ results }] } as LabRequest,
  });
  render(<LabResultDetails />, { wrapper });
  await screen.findByText(shown);
});
