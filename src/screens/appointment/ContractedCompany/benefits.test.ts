import { benefitsOf } from './benefits';

test('benefits stand in the order of the reply, under the way in which they are paid', () => {
  const [blood, xray, doctor] = ['Blood', 'X-ray', 'Doctor'].map((name_en) => ({ name_en }));
  const ultrasound = [{ name: 'Ultrasound', total_price: 1800 }];
  const others = { quota_packages: ultrasound, packages_supplement: [], gifts: ultrasound };
  const standard_packages = [{ xrays: [xray], id: 4, labs: [blood], treatments: [doctor] }, { labs: [doctor] }];

  expect(benefitsOf({ price_limit: 3000, standard_packages, ...others })).toEqual({
    listProgram: [xray, blood, doctor],
    listAdditional: [
      { key: 'quota_packages', typePayment: 'contractCompany.quotaPackages', lists: ultrasound, limit: 3000 },
      { key: 'gifts', lists: ultrasound },
    ],
  });
  for (const nothing of [undefined, null, { price_limit: 1 }, { standard_packages: [] }, { quota_packages: null }]) {
    expect(benefitsOf(nothing)).toEqual({ listProgram: [], listAdditional: [] });
  }
});
