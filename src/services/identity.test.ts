import { analytics } from '@/platform/analytics';
import { crashReports } from '@/platform/crashReports';
import { pictureCache } from '@/platform/pictureCache';
import { setTrackingHospitalGA } from '@/utils/tracking';
import { identify } from './identity';
import { forgetSession } from './session';

it('leaves nothing of the person in reports and pictures once the session is over', async () => {
  const known: Record<string, unknown> = {};
  const keep = (service: string) => async (name: string, value: string | null) => {
    known[`${service} ${name}`] = value;
    return 'done' as const;
  };
  jest.spyOn(analytics, 'setUserProperty').mockImplementation(keep('analytics'));
  jest.spyOn(analytics, 'setUserId').mockImplementation((id) => keep('analytics')('id', id));
  jest.spyOn(crashReports, 'setAttribute').mockImplementation(keep('crashes'));
  jest.spyOn(crashReports, 'setUserId').mockImplementation((id) => keep('crashes')('id', id));
  const clear = jest.spyOn(pictureCache, 'clear');

  const profile = { gender: 'F', preferred_language: 'th', mobile_no: '0812345678', email: 'somsri@example.com' };
  await identify({ uuid: 'somsri', profile } as Parameters<typeof identify>[0]);
  await setTrackingHospitalGA('sorvana', 'sv1');
  expect(Object.values(known).filter(Boolean)).toHaveLength(8);

  await forgetSession();
  expect(Object.values(known).filter(Boolean)).toEqual([]);
  expect(clear).toHaveBeenCalled();
});
