import { UIKit } from './UIKit';

test('every view of the kit is there under its name', () => {
  const views = Object.entries(UIKit).flatMap(([name, family]): [string, unknown][] =>
    typeof family === 'function' ? [[name, family]] : Object.entries(family),
  );
  // A circle of imports shows as a member without a view.
  expect(views.filter(([, view]) => !view)).toEqual([]);
});
