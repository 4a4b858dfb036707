import { mapAddress } from './mapAddress';

const MAP = 'https://maps.example/embed?pb=1&hl=th';

test.each([
  ['a frame', `<iframe src="${MAP}" width="600" height="450" style="border:0;" allowfullscreen></iframe>`, MAP],
  ['a frame that names its size first', `<p><iframe width='600' height='450'\n src='${MAP}'></iframe></p>`, MAP],
  ['an escaped address', '<iframe src="//maps.example/embed?pb=1&amp;hl=th"></iframe>', MAP],
  ['an address alone', MAP, MAP],
  ['a script', '<iframe src="javascript:alert(1)"></iframe>', undefined],
  ['a frame without an address', '<iframe width="600"></iframe>', undefined],
  ['nothing', null, undefined],
])('the map in %s', (_, fragment, address) => {
  expect(mapAddress(fragment)).toBe(address);
});
