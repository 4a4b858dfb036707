import { createHash } from 'crypto';
import { provenContact } from './recordProof';

const holder = {
  patient: {
    masked_mobile_no: { masked: '08x-xxx-x678', md5: '2271d42598bea6a17b56869be8785ea1' },
    masked_email: { masked: 'na****@example.com', md5: '842ee6eb496289a5751b22961850a78b' },
  },
};

const written = (phone: string) => ({
  patient: { masked_mobile_no: { masked: 'x', md5: createHash('md5').update(phone).digest('hex') } },
});

test.each([
  ['phone', '0812345678', holder, '0812345678'],
  ['phone', '0812345679', holder, undefined],
  ['email', 'Nattaporn@Example.com', holder, 'Nattaporn@Example.com'],
  ['email', 'orathai@example.com', holder, undefined],
  ['phone', '', { patient: { masked_mobile_no: { masked: '08x', md5: '' } } }, undefined],
  ['phone', '0812345678', undefined, undefined],
  ['phone', '0812345678', written('+66812345678'), '+66812345678'],
  ['phone', '+6581234567', written('6581234567'), '6581234567'],
  ['phone', '6581234567', written('+6581234567'), '+6581234567'],
] as const)('%s %s', (type, value, record, proven) => {
  expect(provenContact(type, value, record)).toBe(proven);
});
