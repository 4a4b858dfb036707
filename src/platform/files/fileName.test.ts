/*
 * Runs fileName over names a server might send and pins the base it returns: at most 60
 * characters, and "document" when nothing usable is left.
 */
import { fileName } from './fileName';

test.each([
  ['ผลตรวจสุขภาพประจำปี 2567', 'ผลตรวจสุขภาพประจำปี 2567'],
  ['Report.PDF', 'Report'],
  ['../../../databases/app.db', 'databases app.db'],
  ['..\\up/%2e%2e/x', 'up 2e 2e x'],
  ['a\u0000b\r\nc', 'a b c'],
  ['invoice\u202Efdp.exe', 'invoice fdp.exe'],
  ['  . ', 'document'],
  [undefined, 'document'],
  ['ก'.repeat(400), 'ก'.repeat(60)],
])('%j is kept as %j', (name, base) => {
  expect(fileName({ name, type: 'application/pdf' })).toEqual({ base, ending: 'pdf' });
});
