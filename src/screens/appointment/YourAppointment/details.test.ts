/*
 * Checks the label and value pairs of the appointment slip by turning them into short lines of
 * text. The cases cover an empty record, the rows that depend on payer and status, and the order
 * in which the patient's name is looked for.
 */
import type { Appointment } from '@/services/types/appointment';
import { detailRows } from './details';

/**
 * A row without a label comes out as ': value', which the cancel reasons below rely on.
 */
const rows = (record: Appointment, language: 'th' | 'en' = 'en') =>
  detailRows(record, language).map(([label, value]) => `${label.replace('appointment.', '')}: ${value}`);

test('a record with nothing in it shows every row', () => {
  expect(rows({})).toEqual(
    [
      'hospital',
      'clinic2',
      'medRight',
      'contractCompany',
      'patientName',
      'phone',
      'procedure',
      'instructions',
      'labxray',
    ].map((label) => `${label}: -`),
  );
});

test('who pays, why it was cancelled, and what to do before a test', () => {
  const paid = rows({
    med_right: { key: 'SELFPAY' },
    contract_company: { id: 1, name: 'Siam River' },
    status: { key: 'CANCELLED' },
    logs: [
      { type: 'cancel', change_reason_remark: 'Busy' },
      { type: 'change', change_reason_remark: 'Moved' },
      { type: 'cancel', change_reason_remark: 'Busy again' },
    ],
    appmnt_procedure_remark: { th: '-', en: '' },
    appmnt_remark_memo: { th: 'งดอาหาร', en: 'Nothing to eat' },
  });
  expect(paid).toContain('contractCompany: Siam River');
  expect(paid.join()).not.toContain('medRight');
  // Joined by a comma, the two reasons stand next to each other: the 'change' entry between them
  // is dropped and the order of the logs is kept.
  expect(paid.join()).toContain(': Busy,: Busy again');
  // A dash and an empty text count as no words, so the memo is taken instead of the procedure
  // remark.
  expect(paid).toContain('labxray: Nothing to eat');

  // 'SSO' removes the company row, just as a chosen company removes the row of the medical right
  // above.
  const insured = rows({ med_right: { key: 'SSO', name_en: 'Social security' } });
  expect(insured).toContain('medRight: Social security');
  expect(insured.join()).not.toContain('contractCompany');
});

test.each<[Appointment, string, string]>([
  [{ patient_name_th: 'ณัฐพร', patient_name: 'N.' }, 'ณัฐพร', 'N.'],
  [{ patient_name_th: '-', patient_name_en: 'Nattaporn' }, 'Nattaporn', 'Nattaporn'],
  [
    { patient: { firstname: 'ณัฐพร', lastname: 'ศรี', firstname_en: 'Nattaporn', lastname_en: 'Sri' } },
    'ณัฐพร ศรี',
    'Nattaporn Sri',
  ],
])('the name of the patient in %j', (record, thai, english) => {
  // In the second record the Thai name is a mere dash, so the English one serves both languages.
  expect(rows(record, 'th')).toContain(`patientName: ${thai}`);
  expect(rows(record)).toContain(`patientName: ${english}`);
});
