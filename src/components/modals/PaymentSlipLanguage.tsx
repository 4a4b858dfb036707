import { type ComponentType, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Path, Rect } from 'react-native-svg';
import { Buttons } from '@/components/Buttons';
import { Inputs } from '@/components/Inputs';
import { ROUTER_PATH } from '@/constants/routerPath';
import { STYLES } from '@/constants/styles';
import { useText } from '@/lang';
import { useAppDispatch, useAppSelector } from '@/store';
import { closeModalPaymentSlipLanguage, modalPaymentSlipLanguage } from '@/store/modal';
import { paymentState, setPayment } from '@/store/payment';
import { useAppNavigation } from '@/utils/navigation';
import { textOf } from '@/utils/textOf';
import { BottomSheet } from './BottomSheet';
import { SheetBody, SheetTitle } from './Notice';
import { useFlagSheet } from './useFlagSheet';

const [RED, BLUE, WHITE] = ['#C8102E', '#1F2A5C', '#FFFFFF'];

const ThaiFlag = () => (
  <>
    <Rect width={28} height={28} fill={RED} />
    <Rect y={4.7} width={28} height={18.6} fill={WHITE} />
    <Rect y={9.3} width={28} height={9.4} fill={BLUE} />
  </>
);

const BritishFlag = () => (
  <>
    <Rect width={28} height={28} fill={BLUE} />
    <Path d="M0 0 28 28M28 0 0 28" stroke={WHITE} strokeWidth={5} />
    <Path d="M0 0 28 28M28 0 0 28" stroke={RED} strokeWidth={2} />
    <Path d="M14 0V28M0 14H28" stroke={WHITE} strokeWidth={8} />
    <Path d="M14 0V28M0 14H28" stroke={RED} strokeWidth={4.5} />
  </>
);

export const LANGUAGES = [
  { key: 'th', label_th: 'ภาษาไทย', label_en: 'Thai', Flag: ThaiFlag },
  { key: 'en', label_th: 'English', label_en: 'English', Flag: BritishFlag },
] as const;

const styles = StyleSheet.create({
  rows: { gap: 12 },
  mark: { marginRight: 12 },
  round: { width: 28, height: 28, borderRadius: 14, overflow: 'hidden' },
  ring: { ...StyleSheet.absoluteFill, borderRadius: 14, borderWidth: 1, borderColor: STYLES.GREEN.PERSIAN },
});

/** In which language the hospital prints a receipt. */
export const PaymentSlipLanguage = () => {
  const { sheetRef, onChange } = useFlagSheet(modalPaymentSlipLanguage, closeModalPaymentSlipLanguage);
  const steps = useAppSelector(paymentState);
  const [chosen, setChosen] = useState<(typeof LANGUAGES)[number]['key']>('th');
  const { bottom } = useSafeAreaInsets();
  const { language } = useText();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();

  const confirm = () => {
    dispatch(closeModalPaymentSlipLanguage());
    dispatch(setPayment({ ...steps, step_2: { language: chosen } }));
    navigation.navigate(ROUTER_PATH.MYPROFILE_STACK.PAYMENT_HISTORY.SELECT_REQUEST_BY_ADDRESS);
  };

  return (
    <BottomSheet sheetRef={sheetRef} snapPoints={[bottom ? '35%' : '45%']} onChange={onChange}>
      <SheetBody>
        <SheetTitle title="payment.modalLanguage.title" />
        <View style={styles.rows} role="radiogroup">
          {LANGUAGES.map(({ key, Flag, ...labels }) => {
            const isChosen = key === chosen;
            return (
              <Inputs.CheckBoxImg
                key={key}
                type="radio"
                isLeft
                customStyle={styles.mark}
                value={isChosen}
                onPress={() => setChosen(key)}
                title={textOf(labels, 'label', language)}
                img={<RoundFlag Flag={Flag} />}
                borderColor={isChosen ? STYLES.GREEN.PERSIAN : STYLES.GRAY.GAINSBORO_PASTEL}
                backgroundTab={isChosen ? STYLES.WHITE.AZURE : undefined}
                color={isChosen ? STYLES.BLUE.CERULEAN : undefined}
                fontFamily={isChosen ? STYLES.FAMILY.MEDIUM : undefined}
              />
            );
          })}
        </View>
        <Buttons.DefaultButton title="common.button.confirm" onPress={confirm} />
      </SheetBody>
    </BottomSheet>
  );
};

export const RoundFlag = ({ Flag }: { Flag: ComponentType }) => (
  <View style={styles.round}>
    <Svg width={28} height={28} viewBox="0 0 28 28">
      <Flag />
    </Svg>
    <View style={styles.ring} />
  </View>
);
