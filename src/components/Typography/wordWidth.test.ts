import { wordWidth } from './wordWidth';

// As a browser draws them in our type face, the last two in its bold face.
test.each([
  ['CHOLESTEROL', 103],
  ['LDL-TRIGLYCERIDES (DIRECT)', 108],
  ['Gamma-glutamyltransferase', 139],
  ['MICROALBUMIN/CREATININE RATIO', 117],
  ['1,234,567', 72],
  ['ผล Abnormal', 70],
])('the longest word of "%s" takes %i points', (text, drawn) => {
  const width = wordWidth(text, 16);
  expect(width).toBeGreaterThanOrEqual(drawn);
  expect(width).toBeLessThan(drawn * 1.15);
});
