import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/base/Press';
import { Cards } from '@/components/Cards';
import { Images } from '@/components/Images';
import { Typography } from '@/components/Typography';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import type { Member } from '@/services/types/family';
import { useAppDispatch, useAppSelector } from '@/store';
import { getSteps, setSteps } from '@/store/appointment';
import { modalMember, setModalMember, tellFailure } from '@/store/modal';
import { Event } from '@/utils/Event';
import { useAppNavigation } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { BottomSheet } from './BottomSheet';
import { SheetBody, SheetTitle } from './Notice';
import { type SheetHandle } from './sheetTypes';

const PICTURE = 50;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, minHeight: 76, paddingVertical: 12 },
  divided: { borderBottomWidth: 1, borderBottomColor: STYLES.GRAY.GAINSBORO },
  picture: { borderRadius: PICTURE / 2, borderWidth: 1.5, borderColor: STYLES.ORANGE.YELLOW },
  texts: { flex: 1 },
  faint: { opacity: 0.5 },
});

const MemberRow = ({ member, isLast, onPress }: { member: Member; isLast: boolean; onPress: () => void }) => {
  const { language } = useText();
  const { firstname, lastname, profile_picture_uri } = member.member_user?.profile ?? {};
  const { relation, relation_other } = member;
  const consents = member.has_current_family_consent === true;
  return (
    <Press disabled={!consents} onPress={onPress} style={[styles.row, !isLast && styles.divided]}>
      <View style={!consents && styles.faint}>
        <Images.Default
          src={profile_picture_uri}
          srcError={require('@/assets/images/mock/mockUser.png')}
          width={PICTURE}
          height={PICTURE}
          customStyle={styles.picture}
        />
      </View>
      <View style={styles.texts}>
        <Typography.Default
          title={[firstname, lastname].filter(Boolean).join(' ') || '-'}
          size={STYLES.SIZE.S23}
          fontFamily={STYLES.FAMILY.BOLD}
          color={consents ? STYLES.BLACK : STYLES.GRAY.DIM_GRAY}
        />
        <Typography.Default
          title={(relation?.type === 'other' && relation_other) || textOf(relation, 'name', language)}
          size={STYLES.SIZE.S20}
          color={STYLES.GRAY.DIM_GRAY}
        />
        {!consents && (
          <Typography.Default title="myFamily.pleaseAcceptConsent" size={STYLES.SIZE.S18} color={STYLES.RED.ORANGE} />
        )}
      </View>
    </Press>
  );
};

/** For whom of the family an appointment is to be made. */
export const FamilyMember = () => {
  const sheetRef = useRef<SheetHandle>(null);
  const { memberList } = useAppSelector(modalMember);
  const steps = useAppSelector(getSteps);
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const members = memberList || [];

  useEffect(() => {
    const open = () => sheetRef.current?.present();
    const close = () => sheetRef.current?.close();
    Event.on('OPEN_FAMILY_BOTTOMSHEET', open);
    Event.on('CLOSE_FAMILY_BOTTOMSHEET', close);
    return () => {
      Event.off('OPEN_FAMILY_BOTTOMSHEET', open);
      Event.off('CLOSE_FAMILY_BOTTOMSHEET', close);
    };
  }, []);

  const pick = (member: Member) => {
    const hospital = member.patient?.account;
    // The next step would book for whoever was chosen before.
    if (!hospital) {
      dispatch(tellFailure());
      return;
    }
    dispatch(setModalMember({ isOpen: false, memberList, selectMember: member }));
    dispatch(
      setSteps({
        ...steps,
        item_1: 'appointment-family',
        item_2: hospital,
        item_3: 'appointment-hospital',
        item_4: 'SELFPAY',
        selectMember: member,
      }),
    );
    Event.emit('CLOSE_FAMILY_BOTTOMSHEET');
    navigation.navigate(ROUTER_PATH.APPOINTMENT_STACK.STEP_5);
  };

  const onChange = (position: number) => {
    if (position !== -1) return;
    Event.emit('CLOSE_FAMILY_BOTTOMSHEET');
    dispatch(setModalMember({ isOpen: false }));
  };

  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={['55%', '80%']} onChange={onChange}>
      <SheetBody>
        <SheetTitle title="appointment.selectFamilyMember" />
        {members.length ? (
          <View>
            {members.map((member, index) => (
              <MemberRow
                key={member.id}
                member={member}
                isLast={index === members.length - 1}
                onPress={() => pick(member)}
              />
            ))}
          </View>
        ) : (
          <Cards.NotFound textLine2="app.noFamily" />
        )}
      </SheetBody>
    </BottomSheet>
  );
};
