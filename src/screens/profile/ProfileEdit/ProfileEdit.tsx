import { Buttons } from '@/components/Buttons';
import { FormScreen } from '@/screens/shared/forms';
import { GENDERS } from '@/screens/shared/personForm';
import type { ProfileEditType } from '../params';
import { forms } from './forms';
import { useProfileEdit } from './useProfileEdit';

const TITLES: Record<ProfileEditType, string> = {
  fullName: 'myProfile.edit.fullName',
  gender: 'myProfile.edit.gender',
  cid: 'myProfile.edit.cid',
  passport: 'myProfile.edit.passport',
  mobile_no: 'myProfile.edit.mobile_no',
  email: 'myProfile.edit.email',
};

/** Changes one thing about the person. */
const ProfileEdit = () => {
  const { type, ...edit } = useProfileEdit();
  const Form = forms[type];
  const isUnanswered = type === 'gender' && !GENDERS.some((gender) => gender === edit.form.gender);
  return (
    <FormScreen
      title={TITLES[type]}
      footer={
        <Buttons.DefaultButton title="common.button.save" disabled={isUnanswered} onPress={edit.handleFormSubmit} />
      }
    >
      <Form {...edit} />
    </FormScreen>
  );
};

export default ProfileEdit;
