/*
 * Renders the accordions and presses their headers or rows, then looks at the texts shown, the
 * expanded state or the recorded navigation. Two helpers, groupTitle and findMasterVaccine, are
 * also called directly. The radiology cases set the current hospital in the store before they
 * render, since the component reads it from there.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { changeLanguage } from '@/lang';
import { store } from '@/store';
import { setCurrentHospital } from '@/store/userHospitals';
import { moves, renderScreen } from '@/testing/screen';
import { DefaultAccordion } from './Default';
import { ResultRadiologicalEffects } from './ResultRadiologicalEffects';
import { findMasterVaccine, SuggestVaccinesChild } from './SuggestVaccinesChild';
import { groupTitle } from './SuggestVaccines';

// Markup renders as nothing here, so the radiology cases look for a heading and not for the text
// of a report.
jest.mock('@/platform/html', () => ({ Html: () => null }));

test('a press unfolds a section, and it stays open when other texts come', () => {
  const { rerender } = renderScreen(
    <DefaultAccordion data={[{ id: 0, title: 'Hematology', body: 'Red and white cells' }]} />,
  );
  const header = screen.getByRole('button', { name: 'Hematology' });
  expect(header).toBeCollapsed();
  expect(screen.queryByText('Red and white cells')).toBeNull();

  fireEvent.press(header);
  // The same id keeps the section's key, so its open state outlives the new body.
  rerender(<DefaultAccordion data={[{ id: 0, title: 'Hematology', body: 'Blood cells' }]} />);
  screen.getByText('Blood cells');
  expect(header).toBeExpanded();

  fireEvent.press(header);
  expect(screen.queryByText('Blood cells')).toBeNull();
});

// The report's own hospital outranks the current one: at svp, a report from sv1 shows the
// conclusion, while at sv1 one from svp hides it. Without a key the current hospital decides.
test.each([
  ['svp', undefined, false],
  ['svp', 'sv1', true],
  ['sv1', 'svp', false],
])('now at %s, a report made at %s tells what the doctor concludes: %s', (current, hospitalKey, isTold) => {
  store.dispatch(setCurrentHospital({ key: current, group: 'sv' }));
  const data = [{ name_en: 'CHEST', result_detail: 'Clear', result_doctor: 'Well' }];
  renderScreen(<ResultRadiologicalEffects data={data} hospitalKey={hospitalKey} />);
  fireEvent.press(screen.getByRole('button', { name: 'CHEST' }));
  expect(screen.queryAllByText('ความเห็นแพทย์')).toHaveLength(isTold ? 1 : 0);
});

// English leaves the place of the Thai word for age empty, hence the two spaces after 2024. A
// child's group shows its name and ignores the date and age.
test.each([
  ['th', undefined, '05 มี.ค. 2567 อายุ 54 ปี'],
  ['en', undefined, '05 Mar 2024  54 years'],
  ['en', 'child', 'At birth'],
] as const)('the title of suggested vaccines in %s for a patient of type %s', (language, type, title) => {
  expect(groupTitle({ date: '2024-03-05', age: 54, name_en: 'At birth' }, language, type)).toBe(title);
});

describe('vaccines of a child', () => {
  const bcg = { short_name: 'BCG', next_dose_no: 1, vaccine_detail: { name_en: 'Tuberculosis vaccine' } };
  const ranges = [
    { id: 0, listRangeTimes: [{ name_en: 'At birth', list: [bcg, { short_name: 'HB' }] }] },
    { id: 1, listRangeTimes: [{ name_en: 'Two months', list: [] }] },
  ];
  const masters = [{ keyMap: 'bcg', vaccine_detail: {} }];

  beforeEach(() => changeLanguage('en'));

  test('only those of the chosen age range show', () => {
    const { rerender } = renderScreen(<SuggestVaccinesChild data={ranges} childRangeMonth={{ id: 1 }} />);
    screen.getByText('Two months');
    expect(screen.queryByText('At birth')).toBeNull();
    // No range has the id 7, so nothing shows, rather than the previous choice.
    rerender(<SuggestVaccinesChild data={ranges} childRangeMonth={{ id: 7 }} />);
    expect(screen.queryByText('Two months')).toBeNull();
  });

  test('a press opens what is known about the vaccine', () => {
    renderScreen(<SuggestVaccinesChild data={ranges} listMasterVaccineChild={masters} childRangeMonth={{ id: 0 }} />);
    fireEvent.press(screen.getByText('Tuberculosis vaccine'));
    // BCG is lowercased before it is compared with the keyMap bcg, so the master entry is passed
    // on.
    expect(moves.at(-1)).toEqual(['navigate', 'VaccinesSuggestDetails', { itemLab: masters[0] }]);
    // No master has the key hb, so the row's own vaccine is passed instead.
    fireEvent.press(screen.getByText('HB - '));
    expect(moves.at(-1)).toEqual(['navigate', 'VaccinesSuggestDetails', { itemLab: { short_name: 'HB' } }]);
  });

  test('a vaccine without a short name has no entry of its own', () => {
    // The missing name and the missing keyMap are both undefined, so a bare comparison of the two
    // would count as a match.
    expect(findMasterVaccine([{}], undefined)).toBeUndefined();
  });
});
