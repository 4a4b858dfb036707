import { useState } from 'react';
import { ROUTER_PATH } from '@/constants/routerPath';
import { useRequest } from '@/hooks/useRequest';
import { usePinFirst } from '@/screens/shared/pin/usePinFirst';
import { familyService } from '@/services/familyService';
import type { ApiFailure } from '@/services/types/core';
import { useAppNavigation, useParams } from '@/utils/navigation';
import { type CaregiverForm, type Identity, invitationOf, isComplete } from '../invitation';

const { ADD_RELATIONS, QR_CODE_INVITE_CAREGIVER } = ROUTER_PATH.MYPROFILE_STACK.MY_FAMILY;

const NO_RECORD: ApiFailure = { success: false };

export const useAddCaregiver = () => {
  const { selectHospital: hospital } = useParams<'AddCaregiver'>();
  const { navigate } = useAppNavigation();
  const request = useRequest();
  // The records wait behind the PIN, and whoever is invited sees them without it.
  const askFirst = usePinFirst();
  const [form, setForm] = useState<CaregiverForm>({ firstname: '', lastname: '', identity: 'cid', number: '' });
  const change = (changes: Partial<CaregiverForm>) => setForm((current) => ({ ...current, ...changes }));

  const createMyGiver = async () => {
    const patient = hospital?.patient;
    const reply = await request(
      async () => (patient ? familyService.CREATE_MY_GIVER(patient.id, invitationOf(form)) : NO_RECORD),
      {
        title: 'myFamily.failToCreate',
        errors: { '031_MAX_ACCEPTED_PENDING_GIVER': 'myFamily.maxCreateInvite' },
        unsure: 'app.unsure.invited',
        done: { title: 'app.done.invited' },
      },
    );
    if (reply?.success) navigate(QR_CODE_INVITE_CAREGIVER, { data: reply.data, hospital });
  };

  return {
    form,
    change,
    setIdentity: (identity: Identity) => identity !== form.identity && change({ identity, number: '' }),
    openRelations: () =>
      navigate(ADD_RELATIONS, {
        codeInvite: null,
        formAddCaregiver: true,
        selectRelation: form.relation ?? null,
        setSelectRelation: (relation) => change({ relation }),
      }),
    canGoOn: isComplete(form),
    createMyGiver: () => askFirst(createMyGiver),
  };
};
