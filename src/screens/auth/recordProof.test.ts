import { isProven } from './recordProof';

const holder = {
  patient: {
    masked_mobile_no: { masked: '08x-xxx-x678', md5: '2271d42598bea6a17b56869be8785ea1' },
    masked_email: { masked: 'na****@example.com', md5: '842ee6eb496289a5751b22961850a78b' },
  },
};

test.each([
  ['phone', '0812345678', holder, true],
  ['phone', '0812345679', holder, false],
  ['email', 'Nattaporn@Example.com', holder, true],
  ['email', 'orathai@example.com', holder, false],
  ['phone', '', { patient: { masked_mobile_no: { masked: '08x', md5: '' } } }, false],
  ['phone', '0812345678', undefined, false],
] as const)('%s %s', (type, value, record, proven) => {
  expect(isProven(type, value, record)).toBe(proven);
});
