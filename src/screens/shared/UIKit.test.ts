import { UIKit } from './UIKit';

const MEMBERS = {
  Progress: 'Bar',
  Buttons: 'OutlineButton DefaultButton CustomButton ContactButton',
  Cards:
    'PackageCard Default NotFound MyProfile Doctor SelectDate SelectTime SelectZone Appointment SmartNavigations ' +
    'QueNavigation Hospital HospitalLogo TrackingRequest Assessment DashLine ClinicTopRank TrackingRequestQAR',
  Tooltip: 'DefaultTooltip',
  Checkbox: 'Default',
  Typography: 'Default LineText',
  Icons: 128,
  Accordion:
    'Default ResultXRay ResultRadiologicalEffects SuggestVaccines SuggestVaccinesChild DetailsSuggestVaccine Allergy',
  Header: 'Default Home Title',
  Modal: 37,
  Inputs: 'InputText CheckBox CheckBoxImg InputTextDropdown',
  Table: 'Default',
  ToggleSwitch: 'QAR Default Circle',
  Images: 'Default SwiperImage UploadProfile QarDoctorCard QarBgHome',
  Graph: 'Default',
  Calendar: 'Default CustomCalendar',
};

test('every view of the kit is there under its name', () => {
  const { DatePickers, ...families } = UIKit;
  expect(DatePickers).toBeInstanceOf(Function);
  expect(Object.keys(UIKit)).toEqual([...Object.keys(MEMBERS), 'DatePickers']);
  for (const [name, expected] of Object.entries(MEMBERS)) {
    const family: object = families[name as keyof typeof families];
    const names = Object.keys(family);
    expect([name, typeof expected === 'number' ? names.length : names.join(' ')]).toEqual([name, expected]);
    // A circle of imports shows as a member without a view.
    expect(Object.entries(family).filter(([, view]) => !view)).toEqual([]);
  }
});
