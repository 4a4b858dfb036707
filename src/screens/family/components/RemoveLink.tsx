import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Press } from '@/components/base/Press';
import { Typography } from '@/components/Typography';
import { STYLES } from '@/constants/styles';
import { Modal } from '@/screens/shared/modals';
import { useAppDispatch } from '@/store';
import { type DeleteMemberModal, setModalDeleteMember } from '@/store/modal';

const styles = StyleSheet.create({
  link: { alignSelf: 'center', justifyContent: 'center', minHeight: 44, paddingHorizontal: 24 },
  text: { textDecorationLine: 'underline' },
});

interface RemoveLinkProps {
  title: string;
  of: Pick<DeleteMemberModal, 'memberId' | 'giverId'>;
}

/** Asks to let somebody go. A sheet asks once more. */
export const RemoveLink = ({ title, of }: RemoveLinkProps) => {
  const dispatch = useAppDispatch();
  const [question, setQuestion] = useState<DeleteMemberModal>();

  const ask = () => {
    const next = { isOpen: true, isSuccess: false, ...of };
    setQuestion(next);
    dispatch(setModalDeleteMember(next));
  };

  return (
    <>
      <Press role="link" onPress={ask} style={styles.link}>
        <Typography.Default
          title={title}
          size={STYLES.SIZE.S21}
          color={STYLES.RED.ORANGE}
          textAlign="center"
          customStyle={styles.text}
        />
      </Press>
      {!!question && <Modal.DeleteMember question={question} />}
    </>
  );
};
