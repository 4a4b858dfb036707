import { screen } from '@testing-library/react-native';
import { renderScreen } from '@/testing/screen';
import { VaccineHistory } from './VaccineHistory';

test('whoever had all vaccines long ago sees them at once, not that there are none', () => {
  const records = [{ source: 'his', used_date: '2010-01-01', vitaro_en: 'Hepatitis B', max_dose: 3 }];
  renderScreen(<VaccineHistory records={records} listQuiz={[]} canEdit />);
  screen.getByText('Hepatitis B');
});
