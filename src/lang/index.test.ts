import { lang, changeLanguage, currentLanguage, translate } from '.';

afterEach(() => changeLanguage('th'));

describe('translate', () => {
  it('takes the current language, else Thai', async () => {
    expect(translate('common.tabBottom.home')).toBe('หน้าหลัก');
    await changeLanguage('en');
    expect(translate('common.tabBottom.home')).toBe('Home');
    expect(translate('myFamily.deleteMemberFailed')).toBe('ลบสมาชิกไม่สำเร็จ');
    await changeLanguage('xx');
    expect(translate('common.tabBottom.home')).toBe('หน้าหลัก');
    expect(currentLanguage()).toBe('en');
  });

  it.each([
    'คลินิก: อายุรกรรม',
    'length must be 3',
    'ns:common.clinic',
    'Dr. Anan.  M.D.:  ',
    'payment.paymentMethods.kplus',
    'myhealth.myImage.deliveryCard.status.cancelled_at_email',
    'common.button',
    'common',
    'constructor',
  ])('shows %j, which is no key, unchanged', (text) => {
    expect(translate(text)).toBe(text);
  });

  it('shows the numbers that servers send where a text belongs', () => {
    expect([7.1, 0].map((value) => translate(value))).toEqual(['7.1', '0']);
  });

  it('fills placeholders with the values as they are', async () => {
    await changeLanguage('en');
    expect(translate('login.forgetPin.verifyWithEmail', { value: '<a&b> {{value}} $t(common.date)' })).toBe(
      'Verify with email <a&b> {{value}} $t(common.date)',
    );
    expect(translate('vaccines.dose', { count: 1, total: 3 })).toBe('Dose 1/3 ');
    expect(translate('myhealth.labCompare.graph.history', { labHeader: 'HbA1c' })).toBe('History');
  });

  it('keeps the language when the new code is absent', async () => {
    await changeLanguage('en');
    await changeLanguage(null);
    expect(currentLanguage()).toBe('en');
  });
});

describe('tables', () => {
  const th: Record<string, string> = lang.th.translation;
  const en: Record<string, string> = lang.en.translation;
  const groupSizes = (table: object) =>
    Object.keys(table).reduce<Record<string, number>>((sizes, key) => {
      const group = key.split('.')[0];
      return { ...sizes, [group]: (sizes[group] ?? 0) + 1 };
    }, {});
  const placeholders = (text: string) => [...new Set(text.match(/{{\w+}}/g))].sort();

  it('hold the same keys but for five', () => {
    expect(Object.keys(th).filter((key) => !(key in en))).toEqual([
      'appointment.chooseDateTimeAgain',
      'myFamily.deleteGiverSuccessful',
      'myFamily.deleteMemberSuccessful',
      'myFamily.deleteMemberFailed',
    ]);
    expect(Object.keys(en).filter((key) => !(key in th))).toEqual([
      'myhealth.myImage.deliveryCard.status.cancelled_at_email',
    ]);
  });

  it('lack none of the texts that the hospitals have written', () => {
    const sizes: Record<string, number> = {
      common: 100,
      home: 32,
      login: 94,
      otp: 8,
      myhealth: 90,
      myProfile: 126,
      appointment: 154,
      contractCompany: 18,
      member: 3,
      myDozEdave: 1,
      smartNavigation: 10,
      vaccines: 61,
      address: 1,
      setting: 7,
      ecommerce: 3,
      healthAssessment: 22,
      myFamily: 72,
      notification: 2,
      healthPackage: 10,
      healthArticles: 5,
      myPackage: 17,
      payment: 98,
      historyPackage: 3,
      announcement: 1,
      qar: 5,
      csat: 16,
    };
    const lacking = (table: object, least: typeof sizes) => {
      const found = groupSizes(table);
      return Object.keys(least).filter((group) => !(found[group] >= least[group]));
    };
    expect(lacking(th, sizes)).toEqual([]);
    expect(lacking(en, { ...sizes, myhealth: 91, appointment: 153, myFamily: 69 })).toEqual([]);
  });

  it('hold the same placeholders but for the lab history', () => {
    const differing = Object.keys(th).filter(
      (key) => key in en && placeholders(th[key]).join() !== placeholders(en[key]).join(),
    );
    expect(differing).toEqual(['myhealth.labCompare.graph.history']);
  });

  // A tab is known by its text, so two tabs of one screen may not share it.
  it.each([
    ['myFamily.membership', 'myFamily.caregiver'],
    ['payment.tabs.pending', 'payment.tabs.history'],
    ['healthPackage.packagesforYou', 'healthPackage.allPackages'],
    ['healthAssessment.assessmentForYou', 'healthAssessment.assessmentHistory'],
    ['appointment.step2HospitalTab.sv', 'appointment.step2HospitalTab.bm'],
    ['appointment.nextComingAppointment', 'appointment.appointmentHistory'],
    ['contractCompany.healthPackage', 'contractCompany.companyProvidesTab'],
    ['vaccines.suggestVaccine', 'vaccines.boughtVaccine', 'vaccines.historyVaccine'],
    ['myhealth.resultDoctor', 'myhealth.vitalSigns', 'myhealth.labResults', 'myhealth.radioEffects'],
    [
      'myProfile.addressForm.province',
      'myProfile.addressForm.amphoe',
      'myProfile.addressForm.tambon',
      'myProfile.addressForm.postcode',
    ],
  ])('tell the tabs apart: %s, %s', (...keys) => {
    for (const table of [th, en]) expect(new Set(keys.map((key) => table[key])).size).toBe(keys.length);
  });
});
