import { screen } from '@testing-library/react-native';
import { LabResultsService } from '@/services/LabResultsService';
import type { LabRequest } from '@/services/types/health';
import { store } from '@/store';
import { setCurrentHospital } from '@/store/userHospitals';
import { renderScreen } from '@/testing/screen';
import LabResultDetails from './LabResultDetails';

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
  renderScreen(<LabResultDetails />, { requestKey: 'k1' });
  await screen.findByText(shown);
});
